/** Names of buttons and pictures for those who have the screen read to them. English, Vietnamese. */
export const words = {
  back: ['Back', 'Quay lại'],
  copyLink: ['Copy the link', 'Sao chép đường liên kết'],
  stars: ['stars', 'sao'],
} as const;
