/** A unit's gradient, by its place in the list. */
export const LINEAR_COLORS_LIST = [
  ['#A5E4F2', '#4FBEDB'],
  ['#A3A2EB', '#4E4CD4'],
  ['#EB96D2', '#C93497'],
  ['#99C5F7', '#3C87E8'],
  ['#F2B28A', '#E07031'],
  ['#A1E5CD', '#44B88F'],
  ['#F5D98B', '#E8B233'],
  ['#ED9691', '#D44942'],
  ['#BFCCDB', '#738498'],
  ['#A3A2EB', '#4E4CD4'],
] as const;

/** Text and ground of the label with its name. */
export const UNIT_COLORS_LIST = [
  { color: '#ffffff', background: '#000000' },
  { color: '#4E4CD4', background: '#F1F0FC' },
  { color: '#C93497', background: '#F9EEF6' },
  { color: '#3C87E8', background: '#EEF5FD' },
  { color: '#E07031', background: '#FCF4EE' },
  { color: '#44B88F', background: '#F2FAF7' },
  { color: '#E8B233', background: '#FDF8EE' },
  { color: '#D44942', background: '#FCF2F2' },
  { color: '#738498', background: '#F6FAFE' },
  { color: '#4E4CD4', background: '#F1F0FC' },
] as const;

/** After the last colours the first ones come again. */
export const colorsAt = <Colors>(list: readonly Colors[], position: number) => list[position % list.length] as Colors;
