/** Hangs at the bus stop of the town. */
export const timetable = [
  { to: 'Beach', bus: 4, first: '5:30', last: '18:00' },
  { to: 'Zoo', bus: 7, first: '7:15', last: '17:45' },
  { to: 'Museum', bus: 9, first: '8:00', last: '16:30' },
];
