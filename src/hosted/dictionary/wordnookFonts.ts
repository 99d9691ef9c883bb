import upright from '@fontsource-variable/roboto/wght.css?inline';
import italic from '@fontsource-variable/roboto/wght-italic.css?inline';
import { makeFaces } from '@/hosted/kit';

// biome-ignore format: a row for each kind of style
export const wordnookFonts = makeFaces('Roboto', { upright, italic }, [
  'Thin', 'ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black',
  'ThinItalic', 'LightItalic', 'Italic', 'MediumItalic', 'BoldItalic', 'BlackItalic',
]);
