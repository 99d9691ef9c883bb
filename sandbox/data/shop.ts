/** The shop of the hosted apps' games. Each item has its price twice: screens read one name, the app's balance the other. */
const sold = (id: number, code: string, name: string, description: string, price: number, pointPurchase = 0) => ({
  id,
  code,
  name,
  description,
  price,
  payDiamond: price,
  pointPurchase,
});

export const shopItems = [
  sold(1, 'ticket', 'Golden ticket', 'Opens a game of your choice, and brings 100 points.', 50, 100),
  sold(2, 'trap', 'Bubble trap', 'Holds one wrong answer for you.', 30),
  sold(3, 'point', 'Chest of points', 'Brings 1000 points at once.', 500, 1000),
];

/** What can be unlocked, with its price. */
export const topics = [
  {
    id: 1,
    name: 'Animals',
    diamond: 30,
    lessons: [{ id: 11, name: 'At the farm', diamond: 10 }],
    exams: [{ id: 12, name: 'All animals', diamond: 5, point: 10 }],
  },
];
