/*
 * Supplies sample reviews and the reasons offered with a rating. One app has a list of its own,
 * and the other apps share a second list, cut by whether their id is odd or even. Nothing is
 * sorted at run time, so both lists must be kept in date order by hand.
 */
import type { Rating } from '../state/usage.ts';

/**
 * Given out for app 101 as this very array, not a copy, so a caller that changes it changes it for
 * later calls too. A new review belongs where its Created_Date puts it, with the latest on top.
 * Title may be empty.
 */
const sunnyRoadGames: Rating[] = [
  {
    Name: 'Trần Thu Hà',
    Title: 'Con tôi tự giác học mỗi tối',
    Description:
      'Bé nhà tôi học lớp 3, trước đây rất ngại nói tiếng Anh. Từ ngày có các trò chơi này, tối nào bé cũng rủ cả nhà chơi cùng, rồi tự sửa phát âm cho bố mẹ. Hình vẽ đẹp, tiếng đọc rõ, mỗi trò chỉ vài phút nên không mỏi mắt. Mong có thêm thật nhiều bài mới!',
    StarScore: 5,
    Created_Date: '2026-02-14T19:20:00',
  },
  {
    Name: 'Cô Phạm Ngọc Lan',
    Title: 'Rất hợp để khởi động giờ học',
    Description: 'Tôi mở một trò chơi đầu giờ, cả lớp đứng lên trả lời. Các em nhớ từ nhanh hơn hẳn.',
    StarScore: 5,
    Created_Date: '2026-01-30T08:05:00',
  },
  {
    Name: 'Lê Gia Bảo',
    Title: '',
    Description: 'Em thích trò chơi ở bài 2A nhất!',
    StarScore: 4,
    Created_Date: '2026-01-18T16:40:00',
  },
  {
    Name: 'Hoàng Văn Dũng',
    Title: 'Tốt, nhưng tải hơi lâu',
    Description: 'Nội dung hay. Điện thoại cũ của tôi mở lần đầu hơi chậm, những lần sau thì ổn.',
    StarScore: 3,
    Created_Date: '2025-12-22T21:10:00',
  },
  {
    Name: 'Vũ Khánh Linh',
    Title: 'Chưa có bài của sách cũ',
    Description: 'Lớp con tôi vẫn dùng sách cũ nên nhiều bài chưa khớp.',
    StarScore: 1,
    Created_Date: '2025-11-03T12:00:00',
  },
];

/**
 * An even app id gets all three, an odd one skips the first: 108 % 2 is 0 and slice(0) keeps
 * three, while 103 % 2 is 1 and slice(1) leaves two.
 */
const others: Rating[] = [
  {
    Name: 'Đỗ Quang Huy',
    Title: 'Dễ dùng',
    Description: 'Cháu sáu tuổi cũng tự mở được.',
    StarScore: 5,
    Created_Date: '2026-02-02T10:15:00',
  },
  {
    Name: 'Ngô Thị Mai',
    Title: 'Hình ảnh đáng yêu',
    Description: 'Màu sắc dịu mắt, con rất thích.',
    StarScore: 4,
    Created_Date: '2026-01-11T20:30:00',
  },
  { Name: 'Bùi Anh Tuấn', Title: 'Đáng để thử', Description: '', StarScore: 4, Created_Date: '2025-12-09T07:45:00' },
];

/** Reviews that an app came with, the newest first. */
export const reviews = (app: number): Rating[] => (app === 101 ? sunnyRoadGames : others.slice(app % 2));

/** Reasons offered on the rating screen: 0 for liking, 1 for disliking. */
export const reviewTitles = [
  { Id: 1, IdReaction: 0, Title: 'Nội dung thú vị', TitleEn: 'Fun to learn with' },
  { Id: 2, IdReaction: 0, Title: 'Dễ sử dụng', TitleEn: 'Easy to use' },
  { Id: 3, IdReaction: 1, Title: 'Khó sử dụng', TitleEn: 'Hard to use' },
];
