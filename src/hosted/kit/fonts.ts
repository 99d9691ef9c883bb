import montserrat from '@fontsource-variable/montserrat/wght.css?inline';
import montserratItalic from '@fontsource-variable/montserrat/wght-italic.css?inline';
import openSans from '@fontsource-variable/open-sans/wght.css?inline';
import openSansItalic from '@fontsource-variable/open-sans/wght-italic.css?inline';
import roboto from '@fontsource-variable/roboto/wght.css?inline';
import robotoItalic from '@fontsource-variable/roboto/wght-italic.css?inline';

const weights: Record<string, number> = {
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

// biome-ignore format: a row for each kind of style
const families = {
  Montserrat: {
    upright: montserrat,
    italic: montserratItalic,
    styles: [
      'Thin', 'ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black',
      'ThinItalic', 'ExtraLightItalic', 'LightItalic', 'Italic', 'MediumItalic', 'SemiBoldItalic', 'BoldItalic', 'BlackItalic',
    ],
  },
  Roboto: {
    upright: roboto,
    italic: robotoItalic,
    styles: [
      'Thin', 'ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black',
      'ThinItalic', 'LightItalic', 'Italic', 'MediumItalic', 'BoldItalic', 'BlackItalic',
    ],
  },
  OpenSans: {
    upright: openSans,
    italic: openSansItalic,
    styles: ['Light', 'Regular', 'SemiBold', 'Bold', 'LightItalic', 'Italic', 'SemiBoldItalic'],
  },
} as const;

type Families = typeof families;
type Style<Name extends keyof Families> = Families[Name]['styles'][number];

const faces = Object.entries(families).flatMap(([family, { styles, upright, italic }]) =>
  styles.map((style) => ({
    name: `${family}-${style}`,
    weight: weights[style.replace('Italic', '') || 'Regular'],
    rules: style.endsWith('Italic') ? italic : upright,
  })),
);

/** The faces of one family by style, for `fontFamily`: `Fonts.Bold` is "Montserrat-Bold". */
export const facesOf = <Name extends keyof Families>(family: Name): { [S in Style<Name>]: `${Name}-${S}` } =>
  Object.fromEntries(families[family].styles.map((style) => [style, `${family}-${style}`])) as {
    [S in Style<Name>]: `${Name}-${S}`;
  };

export const Fonts = facesOf('Montserrat');

/** Each style becomes a family of its own, drawn from the one variable font at the style's weight. */
const toRules = ({ name, weight, rules }: (typeof faces)[number]) =>
  rules.replaceAll(/font-family:[^;]+/g, `font-family:"${name}"`).replaceAll(/font-weight:[^;]+/g, `font-weight:${weight}`);

if (typeof document !== 'undefined') {
  const sheet = document.createElement('style');
  sheet.textContent = faces.map(toRules).join('\n');
  document.head.append(sheet);
}
