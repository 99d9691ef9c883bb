/** What the viewers of page books say, in English and Vietnamese. */
export const words = {
  page: ['Page', 'Trang'],
  notes: ["Teacher's notes", 'Ghi chú cho giáo viên'],
  review: ['Review game', 'Trò chơi ôn tập'],
  workbook: ['Workbook', 'Vở bài tập'],
  contents: ['Contents', 'Mục lục'],
  activities: ['Activities', 'Hoạt động'],
} as const;
