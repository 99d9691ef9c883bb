/** Names of buttons that show only a picture, for those who have the screen read to them. English, Vietnamese. */
export const words = {
  back: ['Back', 'Quay lại'],
  stars: (count: number) => [`${count} / 5 stars`, `${count} / 5 sao`] as const,
} as const;
