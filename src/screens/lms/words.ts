/**
 * Holds button texts as pairs, indexed by language: English, then Vietnamese.
 */
export const words = {
  like: ['Like', 'Thích'],
  send: ['Send', 'Gửi'],
} as const;
