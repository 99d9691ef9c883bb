import type { Pair, Spoken } from './kit.ts';

/** Dialogues by the names of their recordings. */
export const dialogues: { name: string; lines: Spoken[]; questions: Pair }[] = [
  {
    name: 'museum',
    lines: [
      ['nam', 'Are you going to the museum by bus on Saturday, Mai?'],
      ['mai', "No, the bus is too slow, and Dad needs the car. {1:I'm taking my bike.}"],
      ['nam', 'Good idea. Shall we meet there at nine?'],
      ['mai', "It isn't open at nine. {2:Let's meet at ten.}"],
    ],
    questions: [
      { ask: 'How is Mai going to the museum?', pictures: ['bus', '*bicycle', 'car'] },
      { ask: 'When are they going to meet?', words: ['At nine', 'At half past nine', '*At ten'] },
    ],
  },
  {
    name: 'present',
    lines: [
      ['lan', "Dad, what can we buy for Grandma's birthday? A lamp?"],
      ['father', 'She has two lamps. What about a new hat?'],
      ['lan', '{1:Look at this clock!} {2:The numbers are so big. She can read them without her glasses.}'],
      ['father', "{1:You're right. Let's take it.}"],
    ],
    questions: [
      { ask: 'What are they going to buy?', pictures: ['*clock', 'lamp', 'hat'] },
      {
        ask: 'Why is it a good present?',
        words: ['Grandma has lost hers.', '*Grandma can read it easily.', 'It is not expensive.'],
      },
    ],
  },
  {
    name: 'lost',
    lines: [
      ['nam', "Ms Hoa, I've got my bag and my ball, but {1:I can't find my shoes}."],
      ['teacher', 'Did you leave them at home?'],
      ['nam', 'No, I had them this morning. {2:I put them under my seat on the bus.}'],
      ['teacher', "{2:Then they're still there!} I'll phone the driver."],
    ],
    questions: [
      { ask: 'What has Nam lost?', pictures: ['bag', 'football', '*shoes'] },
      { ask: 'Where are they now?', words: ['At home', '*On the bus', 'In the classroom'] },
    ],
  },
  {
    name: 'lunch',
    lines: [
      ['mai', 'Hello! Is there any noodle soup today?'],
      ['cook', "Sorry, the soup is finished. We've got rice, or spring rolls."],
      ['mai', 'I had rice this morning. {1:Spring rolls, please.}'],
      ['cook', '{2:They take ten minutes.} Is that all right?'],
      ['mai', 'Yes, thank you. My bus leaves in half an hour.'],
    ],
    questions: [
      { ask: 'What is Mai going to eat?', pictures: ['noodleSoup', '*springRolls', 'rice'] },
      { ask: 'How long must she wait for it?', words: ['Five minutes', '*Ten minutes', 'Half an hour'] },
    ],
  },
  {
    name: 'club',
    lines: [
      ['lan', 'Are you in the football club again, Nam?'],
      ['nam', "No, {1:I'm learning the guitar} this year."],
      ['lan', 'Why not the trumpet?'],
      ['nam', "It's too loud for our small flat! Do you want to hear us play on Tuesday?"],
      ['lan', "On Tuesday I've got swimming, but {2:I can come on Thursday}."],
    ],
    questions: [
      { ask: 'What is Nam learning to play?', pictures: ['trumpet', 'football', '*guitar'] },
      { ask: 'When is Lan going to hear them?', words: ['On Tuesday', '*On Thursday', 'On Saturday'] },
    ],
  },
  {
    name: 'pet',
    lines: [
      ['nam', 'Hi, Mai! Have you got your new pet? Is it a cat?'],
      ['mai', 'No, and a dog needs a garden. {1:We chose a turtle!}'],
      ['nam', 'A turtle! What does it eat? Fish?'],
      ['mai', "It never touches fish. It eats leaves, but {2:it likes carrots best}. I'll show you on Sunday."],
    ],
    questions: [
      { ask: 'Which pet has Mai got?', pictures: ['*turtle', 'cat', 'dog'] },
      { ask: 'What is its favourite food?', words: ['Fish', 'Leaves', '*Carrots'] },
    ],
  },
];
