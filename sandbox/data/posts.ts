/** One person's reaction: the kind is the app's number for it. */
export interface Reaction {
  /**
   * Id of one of the accounts in people.ts. Nothing checks it, so a mistyped number compiles and
   * points to nobody.
   */
  account: number;
  kind: number;
}

export interface PostComment {
  id: number;
  account: number;
  text: string;
  /** When it was written: days ago in the sample, else a date. */
  written: number | string;
  /**
   * Required here, though optional on a post: a comment without reactions has an empty list, as
   * 7004 does.
   */
  reactions: Reaction[];
}

/**
 * `files` takes its kind from these keys, so a misspelt kind fails to compile instead of giving a
 * file without a type.
 */
const kinds = { document: 1, picture: 2, film: 3, sound: 4 } as const;

interface PostFile {
  /**
   * The post's id with the file's position behind it: the third photo of post 6012 is 60123. There
   * is room for ten files, as an eleventh in post 6011 would get 60110 + 11 = 60121, the first
   * file of 6012.
   */
  id: number;
  /**
   * Follows from the kind given for the whole group, not from the file's extension: `to-mau.png`
   * in post 6009 is a document, type 1.
   */
  type: number;
  /** Below `Content/Lms/` of the mobile API, as the address has it. */
  path: string;
  /**
   * May differ from the end of `path`: the file at `6009/the-bus-song.txt` is named `The bus
   * song.txt`.
   */
  name: string;
  /**
   * Absent when the plan gives none, as for `Bảng từ tuần 5.pdf`, so a reader must be able to do
   * without it.
   */
  title?: string;
}

/**
 * A post here has either `text` or `html`, not both; 6010 is the one with `html`. The type doesn't
 * enforce this, nor that there is any content.
 */
interface Post {
  id: number;
  /**
   * 116 is class 3A and 117 is class 3B, as their welcome posts show.
   */
  class: number;
  /**
   * Counted back from today, with 0 for today, so that the sample doesn't age. The comments count
   * in the same way, so none should have more days than its post: those of 6006, written 8 days
   * ago, have 8 to 6.
   */
  daysAgo: number;
  /** Hours and minutes at which it was written. */
  at: string;
  /**
   * Left out, not set to false, on the posts that don't have it; only 6001 sets it.
   */
  isUnchanged?: boolean;
  /**
   * Line breaks are real `\n` characters, unlike in `html`, where tags divide the paragraphs.
   */
  text?: string;
  /** HTML. As in addresses, "~site/" stands for the main site, and "~files/" for the folder of the files. */
  html?: string;
  /**
   * The two sample addresses differ in form: one begins with `~site/`, the other is a bare host
   * without a scheme. A reader has to cope with both.
   */
  lessons?: { at: string; inDays: number; url: string; text?: string }[];
  files?: PostFile[];
  reactions?: Reaction[];
  comments?: PostComment[];
}

/**
 * The numbers have gaps and don't start at 1, so they can't serve as positions in a list. `as
 * const` keeps each as its literal value.
 */
export const reactionKinds = { Love: 2, Like: 4, Haha: 5, Yay: 6, Wow: 7, Sad: 9, Angry: 10 } as const;
const { Love, Like, Haha, Wow } = reactionKinds;

/**
 * Gives several people the same reaction: `from(Like, 1003, 1006)` becomes two entries, both of
 * kind 4. Mixed reactions are joined by spreading several calls, as in 6006. Repeated accounts
 * aren't filtered out, so name each person once per post.
 */
const from = (kind: number, ...accounts: number[]): Reaction[] => accounts.map((account) => ({ account, kind }));

/** Files of one post, in the order in which they are shown. */
const files = (post: number, kind: keyof typeof kinds, ...given: [path: string, name: string, title?: string][]): PostFile[] =>
  given.map(([path, name, title], index) => ({ id: post * 10 + index + 1, type: kinds[kind], path, name, title }));

/**
 * File names follow from the order of the titles: the second title of post 6004 belongs to
 * `6004/2.png`, file 60042. Moving a title therefore puts it on another picture. The declared
 * tuple type is needed, since a plain array of strings wouldn't fit what `files` takes.
 */
const photos = (post: number, ...titles: string[]) =>
  files(
    post,
    'picture',
    ...titles.map((title, index): [string, string, string] => [`${post}/${index + 1}.png`, `${index + 1}.png`, title]),
  );

/**
 * Newest first within class 116, with the one post of class 117 after them, so the list as a whole
 * is not in order of time. It is built while the module loads, which is why the helpers above have
 * to be defined before it.
 */
export const posts: Post[] = [
  {
    id: 6012,
    class: 116,
    daysAgo: 0,
    at: '07:40',
    text: 'Hôm nay lớp mình trồng đậu!\nMỗi bạn một chậu, có dán tên. Các em nhớ tưới nước mỗi sáng và đếm lá bằng tiếng Anh nhé: one leaf, two leaves…',
    files: photos(6012, 'Gieo hạt', 'Hạt nảy mầm', 'Cây của Mai', 'Tưới nước', 'Vườn đậu lớp 3A'),
    reactions: from(Love, 1004, 1005),
  },
  {
    id: 6011,
    class: 116,
    daysAgo: 1,
    at: '16:05',
    text: 'Tuần này lớp mình có hai buổi học trực tuyến. Các em chuẩn bị sách và một cây bút màu.',
    lessons: [
      { inDays: 1, at: '09:30', url: '~site/classroom/3a', text: 'Unit 5: My pets. Ôn từ vựng và hát bài “The frog song”.' },
      { inDays: 3, at: '13:05', url: 'lophoc.example.com/3a', text: 'Đọc truyện “The Little Boat” cùng cô Lan.' },
    ],
    reactions: from(Like, 1006),
  },
  {
    id: 6010,
    class: 116,
    daysAgo: 2,
    at: '19:20',
    html: `<p><b>Dặn dò cho chuyến đi nông trại</b></p>
<ul><li>Mang <span style="color:#d9480f">mũ rộng vành</span> và bình nước</li><li>Đi giày thể thao, <b style="color:#0b7285">không đi dép</b></li><li>Có mặt ở cổng trường lúc <b>7 giờ 15</b></li></ul>
<p>Trên đường đi, lớp mình sẽ qua sông Hương. Các em xem trước ở <a href="~site/links/SongHuong.html">trang này</a> nhé!</p>
<p><img src="~files/6010/1.png" alt="Nông trại" width="600"></p>`,
    reactions: from(Love, 1007, 1008),
  },
  {
    id: 6009,
    class: 116,
    daysAgo: 3,
    at: '10:15',
    text: 'Tài liệu tuần 5 của lớp mình. Các em in bảng từ và dán ở góc học tập nhé.',
    files: files(
      6009,
      'document',
      ['6009/Bảng từ tuần 5.pdf', 'Bảng từ tuần 5.pdf'],
      ['6009/bang-tu.pdf', 'bang-tu.pdf', 'Bảng từ: Ở trường'],
      ['6009/the-bus-song.txt', 'The bus song.txt', 'Lời bài hát'],
      ['6009/thoi-khoa-bieu.pdf', 'Thời khoá biểu.pdf'],
      ['6009/to-mau.png', 'Tranh tô màu.png'],
    ),
  },
  {
    id: 6008,
    class: 116,
    daysAgo: 5,
    at: '18:30',
    text: 'Năm đoạn phim ngắn cho cuối tuần. Xem xong, em kể lại một điều mới bằng tiếng Anh.',
    files: files(
      6008,
      'film',
      ['films/bean.mp4', 'bean.mp4', 'How a bean grows'],
      ['films/rain.mp4', 'rain.mp4', 'Where does the rain come from?'],
      ['films/shadow.mp4', 'shadow.mp4', 'My shadow'],
      ['films/moon.mp4', 'moon.mp4', 'The moon grows'],
      ['films/boats.mp4', 'boats.mp4', 'Why do boats float?'],
    ),
    reactions: [...from(Wow, 1004, 1001), ...from(Like, 1008)],
  },
  {
    id: 6007,
    class: 116,
    daysAgo: 6,
    at: '17:10',
    text: 'Bài nghe của tuần. Em nghe mỗi bài hai lần: lần đầu nhắm mắt, lần sau đọc theo.',
    // One address has a blank, one is encoded already: both come from real teachers.
    files: files(
      6007,
      'sound',
      ['sounds/at the market.mp3', 'at the market.mp3', 'At the market'],
      ['sounds/warm-up.wav', 'warm-up.wav', 'Khởi động'],
      ['sounds/hello%20song.mp3', 'hello song.mp3', 'Hello!'],
      ['sounds/clean-up.wav', 'clean-up.wav', 'Nhạc dọn lớp'],
    ),
  },
  {
    id: 6006,
    class: 116,
    daysAgo: 8,
    at: '09:00',
    text: 'What is your favourite animal? Why?\nCác em trả lời bằng một câu tiếng Anh ở phần bình luận nhé!',
    reactions: [...from(Love, 1001, 1005, 1007), ...from(Like, 1004, 1006), ...from(Haha, 1008), ...from(Wow, 1002)],
    comments: [
      { id: 7001, account: 1004, text: 'I like dogs. They can run fast!', written: 8, reactions: from(Like, 1003, 1006) },
      {
        id: 7002,
        account: 1001,
        text: 'My favourite animal is the cat. My cat is soft.',
        written: 8,
        reactions: from(Love, 1003),
      },
      {
        id: 7003,
        account: 1006,
        text: 'Buffaloes, because they help my grandpa.',
        written: 7,
        reactions: from(Wow, 1001, 1004, 1005),
      },
      { id: 7004, account: 1005, text: 'I like rabbits. They have got long ears.', written: 7, reactions: [] },
      {
        id: 7005,
        account: 1003,
        text: 'Wonderful sentences! Tuần sau mỗi bạn vẽ con vật của mình nhé.',
        written: 6,
        reactions: from(Love, 1001),
      },
    ],
  },
  {
    id: 6005,
    class: 116,
    daysAgo: 10,
    at: '08:20',
    text: 'Bảng từ về con vật cho bài 4.',
    files: files(6005, 'document', ['6005/bang-tu.pdf', 'bang-tu.pdf', 'Bảng từ: Con vật']),
  },
  {
    id: 6004,
    class: 116,
    daysAgo: 12,
    at: '15:45',
    text: 'Giờ đọc sách dưới gốc cây. Cả lớp im phăng phắc!',
    files: photos(6004, 'Góc đọc sách', 'Mai đọc truyện', 'Bạn cú cũng nghe'),
    reactions: from(Love, 1001, 1007),
  },
  {
    id: 6003,
    class: 116,
    daysAgo: 15,
    at: '16:30',
    text: 'Diều của lớp mình bay cao nhất sân trường.',
    files: photos(6003, 'Thả diều', 'Diều của Nam'),
    reactions: from(Like, 1004, 1005, 1006, 1008),
  },
  {
    id: 6002,
    class: 116,
    daysAgo: 20,
    at: '07:05',
    text: 'Good morning! Đoạn phim này kể một buổi sáng đến trường.',
    files: files(6002, 'film', ['films/school-morning.mp4', 'school-morning.mp4', 'A school morning']),
  },
  {
    id: 6001,
    class: 116,
    daysAgo: 30,
    at: '08:00',
    isUnchanged: true,
    text: 'Chào mừng các em đến với lớp 3A! Cô là Lan. Năm nay chúng mình cùng học, cùng chơi và cùng nói tiếng Anh mỗi ngày.',
    files: photos(6001, 'Chào lớp 3A'),
    reactions: from(Love, 1001, 1004, 1005, 1006, 1007, 1008),
  },
  {
    id: 6101,
    class: 117,
    daysAgo: 2,
    at: '08:10',
    text: 'Chào lớp 3B! Thầy Nam sẽ đăng bài đầu tiên vào thứ Hai.',
  },
];
