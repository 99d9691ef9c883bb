/*
 * Gives each weight and slant of two variable fonts a family name of its own. The tables below are
 * crossed into one list of faces; from it come both the names that code looks up and a style
 * sheet, added to the page when this module is first loaded.
 */
import montserrat from '@fontsource-variable/montserrat/wght.css?inline';
import montserratItalic from '@fontsource-variable/montserrat/wght-italic.css?inline';
import roboto from '@fontsource-variable/roboto/wght.css?inline';
import robotoItalic from '@fontsource-variable/roboto/wght-italic.css?inline';

const weights = {
  Thin: 100,
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

type Weight = keyof typeof weights;
type MontserratStyle = Weight | 'Italic' | `${Exclude<Weight, 'Regular' | 'ExtraBold'>}Italic`;
type RobotoStyle = Weight | 'Italic' | `${Exclude<Weight, 'Regular' | 'ExtraLight' | 'SemiBold'>}Italic`;
type FontKey = `Montserrat${MontserratStyle}` | `Roboto${RobotoStyle}`;

/**
 * Keys that get no face. They have to agree with the `Exclude` types above: `FontFamilies` is cast
 * to a record of every `FontKey`, so the compiler wouldn't notice a key without a family.
 */
const missing = [
  'MontserratRegularItalic',
  'MontserratExtraBoldItalic',
  'RobotoRegularItalic',
  'RobotoExtraLightItalic',
  'RobotoSemiBoldItalic',
];

const families = [
  { name: 'Montserrat', upright: montserrat, italic: montserratItalic },
  { name: 'Roboto', upright: roboto, italic: robotoItalic },
];

/** Every style of both families, as a name of its own and the rules that draw it from the one variable font. */
const faces = families.flatMap(({ name, upright, italic }) =>
  Object.entries(weights).flatMap(([weight, value]) =>
    [
      { style: weight, rules: upright },
      { style: `${weight}Italic`, rules: italic },
    ]
      .map(({ style, rules }) => ({ style: style === 'RegularItalic' ? 'Italic' : style, rules }))
      .filter(({ style }) => !missing.includes(name + style))
      .map(({ style, rules }) => ({ key: name + style, family: `${name}-${style}`, rules, value })),
  ),
);

/** Font families by key, for sizes and styles that code sets: `fontFamily: FontFamilies.MontserratBold`. */
export const FontFamilies = Object.fromEntries(faces.map(({ key, family }) => [key, family])) as Record<FontKey, string>;

// Without a document, as in a test outside a browser, the names still work and only the rules are
// left out.
if (typeof document !== 'undefined') {
  const sheet = document.createElement('style');
  // Each face repeats its font's rules under its own family and one fixed weight: `MontserratBold`
  // becomes the family "Montserrat-Bold" with weight 700.
  sheet.textContent = faces
    .map(({ family, rules, value }) =>
      rules.replaceAll(/font-family:[^;]+/g, `font-family:"${family}"`).replaceAll(/font-weight:[^;]+/g, `font-weight:${value}`),
    )
    .join('\n');
  document.head.append(sheet);
}
