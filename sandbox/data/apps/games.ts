import { app, playAndLearn } from './kit.ts';

/** Lesson apps, content apps and video lessons. */
export const gameApps = [
  app(101, 'Sunny Road Games', 'Trò chơi Sunny Road', 3, playAndLearn, {
    labels: [1],
    memory: '1.5GB',
    sold: 1280,
    version: 4,
    versionName: '2.1',
    versionNotes:
      'Thêm bài học 2A với ba trò chơi mới về đồ vật trong lớp học.\nGiọng đọc chậm và rõ hơn ở các câu hỏi nghe.\nNút trả lời lớn hơn, dễ chạm trên điện thoại nhỏ.\nSao của em không còn bị mất khi mạng chập chờn.\nSửa lỗi tiếng nhạc vẫn phát sau khi thoát trò chơi.\nCảm ơn các thầy cô đã góp ý!',
    support: ['Students', 'Parents'],
    description: 'Short games for every lesson of Sunny Road: listen, look and choose. Three stars wait at the end of each one.',
    descriptionVi:
      '<p><b>Mỗi bài học một trò chơi nhỏ!</b></p><p>Em nghe, nhìn và chọn đáp án đúng cùng các bạn thú trên con đường đầy nắng. Cuối mỗi trò chơi có ba ngôi sao đang chờ em.</p><ul><li>Từ vựng theo đúng sách giáo khoa lớp 3</li><li>Sao của em được giữ lại sau mỗi lần chơi</li><li>Không có quảng cáo</li></ul>',
    votes: [1, 0, 2, 3, 4],
    average: 4.25,
    previews: [
      { Type: 1, path: 'Content/Previews/101/1.png' },
      { Type: 1, path: 'Content/Previews/101/2.png' },
      { Type: 2, path: 'Content/Previews/101/preview.mp4' },
    ],
    cover: {
      ground: 'road',
      cast: [
        { thing: 'bus', x: 0.62, y: 0.62, size: 0.44 },
        { thing: 'cat', x: 0.25, y: 0.68, size: 0.41 },
        { thing: 'star', x: 0.42, y: 0.3, size: 0.23, turn: -12 },
      ],
    },
  }),
  app(102, 'Word Garden', 'Khu vườn từ vựng', 4, playAndLearn, {
    labels: [2],
    description: 'Plant a word, water it with a game, and watch your garden grow.',
    descriptionVi: '<p>Mỗi từ mới là một hạt giống. Em chơi để tưới nước, và khu vườn sẽ nở hoa!</p>',
    cover: {
      ground: 'garden',
      cast: [
        { thing: 'flower', x: 0.22, y: 0.67, size: 0.46 },
        { thing: 'can', x: 0.76, y: 0.5, size: 0.41, turn: 10 },
        { thing: 'bird', x: 0.52, y: 0.74, size: 0.38 },
      ],
    },
  }),
  app(103, 'Science Clips', 'Phim khoa học ngắn', 11, playAndLearn, {
    description: 'Short films about water and the sky, told in easy English.',
    descriptionVi: '<p>Những đoạn phim ngắn về nước và bầu trời, kể bằng tiếng Anh thật dễ hiểu.</p>',
    cover: {
      ground: 'space',
      cast: [
        { thing: 'rocket', x: 0.32, y: 0.5, size: 0.61, turn: 18 },
        { thing: 'flask', x: 0.72, y: 0.6, size: 0.46 },
      ],
    },
  }),
  app(801, 'Hello Colours', 'Xin chào sắc màu', 3, playAndLearn, {
    position: { IdGrade: 1, IdSubject: 1, IdSeries: 11, IdSupplement: 0 },
    labels: [2],
    description: 'Red, yellow, blue: first words in colour.',
    descriptionVi: '<p>Đỏ, vàng, xanh: những từ đầu tiên đầy màu sắc.</p>',
    cover: {
      ground: 'hills',
      cast: [
        { thing: 'ball', x: 0.28, y: 0.62, size: 0.41 },
        { thing: 'apple', x: 0.58, y: 0.62, size: 0.36 },
        { thing: 'banana', x: 0.84, y: 0.64, size: 0.31 },
      ],
    },
  }),
];
