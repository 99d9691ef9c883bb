/** What a report is about, and which form its sheet has. */
export const FeedbackUtils = {
  TypesScreen: { feedback: 'feedback', request: 'request' },
  TypesFeedback: { GAME: 1, REQUEST_TOPIC: 2 },

  /** Of a picture that goes with a report: the local time to the second, then what it shows. */
  getFileName(name: string, now = new Date()): string {
    const parts = [now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes(), now.getSeconds()];
    return `${now.getFullYear()}${parts.map((part) => String(part).padStart(2, '0')).join('')}_${name}.png`;
  },
} as const;
