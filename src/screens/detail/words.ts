/** Texts of this page alone. English, Vietnamese. */
export const words = {
  share: ['Share', 'Chia sẻ'],
  allReviews: ['All reviews', 'Tất cả nhận xét'],
  preview: ['Preview', 'Xem trước'],
} as const;

/** These stand in Vietnamese whatever the language. */
export const fixedWords = {
  more: 'Đọc thêm',
  less: 'Ẩn',
  notAdded: 'Thêm vào ứng dụng của bạn thất bại!',
  shareTitle: 'Ứng dụng Pelorin',
  shareText: 'Ứng dụng học tập Pelorin đã có mặt trên ba nền tảng WEB Application, Window PC và Mobile',
};
