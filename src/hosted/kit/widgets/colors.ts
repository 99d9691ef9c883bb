/** The palette of the course and of the practice tests. */
export const colors = {
  whiteBackground: '#F4FBFF',
  greenLight: '#6BE520',
  greenDark: '#23B129',
  blueLight: '#2692FF',
  grey: '#BDBDBC',
  greyDark: '#343434',
  redDark: '#F82A19',
  darkGrey: '#7A7A7A',
  headerDarkBlue: '#0A51B2',
  backgroundPlaceholderImage: '#CCCCCC',
  tabViewBackground: '#F2FAFF',
  redLight: '#E93E33',
  practiceTest: { background: '#F2FAFF' },
  eLearningBackground: '#F2FAFF',
} as const;
