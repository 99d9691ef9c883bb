/*
 * Holds the topics for the speaking part: each is a picture composed by `scene`, with two
 * questions and a model answer to each. The scenes are built once, when the module is loaded,
 * which is why `scene` is imported as a value and `Scene` only as a type. Picture and text are
 * tied by content alone: the pond has two entries for a duck because the answer speaks of two
 * ducks, so a change to a scene calls for a look at the first question and its answer.
 */
import { type Scene, scene } from '../../media/scenes.ts';
import type { Spoken } from './kit.ts';

/**
 * The pair is a tuple, so a topic with one question or three does not compile. Its order carries
 * meaning: the first question can be answered from the picture, the second cannot. A model answer
 * names its speaker before the text, and in each topic the two answers come from different
 * speakers.
 */
interface Topic {
  /**
   * Differs from one topic to the next, which the background of the scene does not: "classroom"
   * and "meal" both use "room", and "garden" is set on "hills". Tell topics apart by this name.
   */
  name: string;
  /**
   * The first argument of `scene` is the background, and each list after it puts one thing on it.
   * The same thing may come twice, as the flowers in "garden" do. A single entry can also carry
   * the whole picture, as "lunch" does in "meal".
   */
  scene: Scene;
  /** Each question with what somebody might answer. */
  questions: [{ ask: string; model: Spoken }, { ask: string; model: Spoken }];
}

/** Pictures to talk about: first about what they show, then about oneself. */
export const topics: Topic[] = [
  {
    name: 'market',
    scene: scene('market', ['grandma', 28, 73, 54], ['mai', 58, 76, 48], ['basket', 85, 82, 32]),
    questions: [
      {
        ask: 'Who is in the picture, and where are they?',
        model: ['mai', "A girl and her grandmother are at the market. They've got a big basket for the fruit."],
      },
      {
        ask: 'Do you like going to the market? Why?',
        model: ['nam', 'Yes, I do. I like the smell of fresh fruit, and my grandmother always buys me a mango.'],
      },
    ],
  },
  {
    name: 'beach',
    scene: scene('beach', ['nam', 25, 74, 52], ['dog', 58, 76, 38], ['ball', 84, 82, 24], ['kite', 44, 22, 34]),
    questions: [
      {
        ask: 'What can you see on the beach?',
        model: ['nam', 'I can see a boy and his dog. Next to the dog there is a ball, and a kite is flying over the sea.'],
      },
      {
        ask: 'What do you like doing on a sunny day?',
        model: ['mai', "I like swimming with my cousins. When we're tired, we sit under a tree and eat ice cream."],
      },
    ],
  },
  {
    name: 'classroom',
    scene: scene('room', ['board', 52, 46, 68], ['teacher', 82, 72, 56], ['lan', 18, 77, 46]),
    questions: [
      {
        ask: 'Where are these people? What are they doing?',
        model: ['lan', "They're in a classroom. The teacher is standing in front of the board, and the girl is listening."],
      },
      {
        ask: 'Which lesson do you like best, and why?',
        model: ['nam', "I like science best, because we often try things out. Last week we made a small boat that can't sink."],
      },
    ],
  },
  {
    name: 'street',
    scene: scene('street', ['bus', 66, 62, 54], ['mai', 20, 75, 50]),
    questions: [
      {
        ask: 'Where is the girl? How will she travel?',
        model: ['mai', "She's in the street, in front of some tall houses. I think she's going to take the yellow bus."],
      },
      {
        ask: 'How do you go to school? How long does it take?',
        model: ['nam', "I go on foot with my sister. It takes fifteen minutes, or twenty if we're talking."],
      },
    ],
  },
  {
    name: 'pond',
    scene: scene('pond', ['duck', 30, 70, 26], ['duck', 52, 74, 22], ['frog', 76, 82, 24], ['tree', 88, 44, 44]),
    questions: [
      {
        ask: 'Which animals can you see? Where are they?',
        model: ['lan', 'I can see two ducks and a frog. The ducks are swimming on the pond.'],
      },
      {
        ask: 'Would you like to have a pet? Which one?',
        model: ['mai', "Yes, I'd love to have a dog. I could walk in the park with it every morning."],
      },
    ],
  },
  {
    name: 'garden',
    scene: scene('hills', ['farmer', 25, 74, 52], ['can', 54, 78, 32], ['flower', 76, 76, 36], ['flower', 92, 80, 30]),
    questions: [
      {
        ask: 'What is the man going to do?',
        model: ['nam', "He's going to water the pink flowers. He's wearing a hat, because it's sunny."],
      },
      {
        ask: 'How do you help at home?',
        model: ['lan', 'I wash the dishes after dinner, and at the weekend I cook rice with my dad.'],
      },
    ],
  },
  {
    name: 'meal',
    scene: scene('room', ['lunch', 50, 57, 92]),
    questions: [
      {
        ask: 'What are the girl and her grandmother doing?',
        model: ['lan', "They're having lunch together. On the table I can see rice, a fish and a mango."],
      },
      {
        ask: 'What is your favourite food? Who cooks it?',
        model: ['nam', 'My favourite food is noodle soup. My father cooks it on Sundays, and I help him.'],
      },
    ],
  },
];
