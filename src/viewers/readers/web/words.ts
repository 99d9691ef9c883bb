export const words = {
  tools: ['Tools', 'Công cụ'],
  drawing: ['Drawing', 'Vẽ'],
  down: ['Further down', 'Xuống cuối'],
} as const;
