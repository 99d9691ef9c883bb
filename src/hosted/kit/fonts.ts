import upright from '@fontsource-variable/montserrat/wght.css?inline';
import italic from '@fontsource-variable/montserrat/wght-italic.css?inline';
import { makeFaces } from './faces';

/** Faces of the courses and practice tests. */
// biome-ignore format: a row for each kind of style
export const Fonts = makeFaces('Montserrat', { upright, italic }, [
  'Thin', 'ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black',
  'ThinItalic', 'ExtraLightItalic', 'LightItalic', 'Italic', 'MediumItalic', 'SemiBoldItalic', 'BoldItalic', 'BlackItalic',
]);
