/*
 * Turns a table of course units into records with an id, two titles and a picture address.
 * Position decides id and name, so a row put in the middle renumbers those after it: "Our Pets" at
 * index 3 gets id 4 but the name "Unit 3".
 */
import type { Thing } from '../../media/things.ts';

const rows: [title: string, vietnamese: string, picture: Thing][] = [
  ['Back to School', 'Trở lại trường', 'bag'],
  ['A Day in Town', 'Một ngày trên phố', 'bus'],
  ['On the Farm', 'Ở nông trại', 'buffalo'],
  ['Our Pets', 'Thú cưng của em', 'dog'],
  ['In the Garden', 'Trong vườn', 'flower'],
  ['By the Lake', 'Bên hồ', 'lotus'],
  ['The Night Sky', 'Bầu trời đêm', 'owl'],
  ['Sun and Rain', 'Nắng và mưa', 'sun'],
  ['The Science Room', 'Phòng thí nghiệm', 'flask'],
  ['Music and Films', 'Âm nhạc và phim', 'drum'],
  ['Fruit for Everyone', 'Trái cây cho cả nhà', 'mango'],
];

/** The first one is for starters, and has no name. */
export const units = rows.map(([title, title_vi, picture], index) => ({
  id: index + 1,
  name: index === 0 ? '' : `Unit ${index}`,
  title,
  title_vi,
  image_url: `/units/${picture}.svg`,
}));
