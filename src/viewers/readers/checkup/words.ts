/**
 * Holds the check-up's own texts as pairs, English first and Vietnamese second; the language
 * number is the index.
 */
export const words = {
  allQuestions: ['Please select the answer to all the questions!', 'Vui lòng trả lời tất cả các câu hỏi!'],
  notStored: ['Your answers could not be saved. Please try again!', 'Không lưu được bài làm. Vui lòng thử lại!'],
  again: ['Try again', 'Thử lại'],
  earlier: ['Previous questions', 'Các câu trước'],
  later: ['Next questions', 'Các câu sau'],
} as const;
