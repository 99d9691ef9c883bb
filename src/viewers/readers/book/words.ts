/**
 * Pairs of labels, from which the language's number picks one.
 */
export const words = {
  page: ['Page', 'Trang'],
  tools: ['Tools', 'Công cụ'],
} as const;
