import { film, picture, subtitles } from './files.ts';
import { options, placed, question } from './question.ts';

/** A film and nothing else: neither new words nor grammar. */
export const journeyLesson = {
  33: [
    {
      data: [
        question(
          19,
          'Before you watch',
          undefined,
          { imageInstruction: picture('journey') },
          'A little boat has been far away. Now it wants to go home. Who could help it on its way?',
        ),
      ],
      transcript:
        '%cThe Journey Home%c\nThe little boat turns round. The wind is its friend.\nHere is the river, and there is home.',
    },
    { name: 'The Journey Home', subtitle: subtitles('journey'), vocabulary: ['home'] },
    {
      data: [
        question(33, 'Who helps the boat?', options('The wind', 'A train', 'The rain')([1, 0, 2])),
        question(32, 'Right or wrong?', [
          { label: ['Right', 'Wrong'], content: placed(['The boat goes home.', 0], ['The boat stays at sea.', 1]) },
        ]),
      ],
      url: film('journey'),
    },
    { data: [question(0, 'Write two sentences about a journey of yours.', undefined)] },
  ],
};
