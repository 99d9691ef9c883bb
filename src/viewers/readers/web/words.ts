/**
 * Labels by language: the value of `useLanguage` is the index.
 */
export const words = {
  tools: ['Tools', 'Công cụ'],
  drawing: ['Drawing', 'Vẽ'],
  down: ['To the end', 'Xuống cuối'],
} as const;
