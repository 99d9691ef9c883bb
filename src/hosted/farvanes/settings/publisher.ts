/** What the page about the publisher says, in English whatever the language is. */
export const publisher = {
  name: 'Farvane House',
  introduction: [
    'Small words, far places',
    'We make books that travel',
    'From our workshop they go to schools in every province.',
  ],
  banner: 'A word learned today is a road walked tomorrow.',
  lead: 'What we do',
  services: [
    [
      'Books for the classroom',
      'Teachers and painters sit at one table here. Each lesson is tried in a real class before it is printed.',
    ],
    ['Learning apps', 'What a book begins, an app can practise: hearing, speaking, and playing a little every day.'],
    ['Training for teachers', 'Each summer we meet teachers in twelve towns, to learn as much as to teach.'],
    ['Libraries on wheels', 'Two blue vans carry stories to schools at the end of the road.'],
    ['Reading aloud', 'On Saturdays our door is open, and somebody always has a story.'],
  ],
  mapTitle: 'Where our books live',
  figuresTitle: 'Our house in figures',
  figures: [
    ['18', 'years of making books'],
    ['240', 'titles on our shelves'],
    ['61', 'teachers who write with us'],
    ['9', 'reading rooms'],
    ['2', 'blue vans'],
  ],
  address: '12 Paper Boat Lane, Lantern Hill',
  hotline: '000 918 000',
  phone: '000 918 001',
  email: 'hello@farvane-house.example',
} as const;
