/** What a user can feel about an app. The reasons for each come from the server. English, Vietnamese. */
export const RatingReactions = [
  {
    IdReaction: 0,
    name: ['I like it', 'Thích'],
    prompt: ['Please tell us how you like this app!', 'Hãy nói cho chúng tôi biết\nvì sao bạn thích nội dung này nhé!'],
    chosen: { background: '#EDFFEE', border: '#009E0F' },
  },
  {
    IdReaction: 1,
    name: ["I don't like it", 'Không thích'],
    prompt: [
      "We're sorry that you had a bad experience with our app. Let us know what you don't like, so we can improve the quality of the app more and more.",
      'Rất tiếc khi bạn có trải nghiệm không tốt với nội dung của chúng tôi. Hãy cho chúng tôi biết điều mà bạn không thích, để chúng tôi ngày càng cải thiện chất lượng của nội dung.',
    ],
    chosen: { background: '#FFF5ED', border: '#EA6C36' },
  },
] as const;

export type Reaction = (typeof RatingReactions)[number];
