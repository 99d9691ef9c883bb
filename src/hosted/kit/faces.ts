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

/**
 * Makes each style of a family a face of its own, drawn from the one variable font at the style's weight, and answers their
 * names for `fontFamily`: `Bold` is "Montserrat-Bold".
 */
export function makeFaces<Family extends string, Style extends string>(
  family: Family,
  rules: { upright: string; italic: string },
  styles: readonly Style[],
) {
  const toRules = (style: Style) =>
    (style.endsWith('Italic') ? rules.italic : rules.upright)
      .replaceAll(/font-family:[^;]+/g, `font-family:"${family}-${style}"`)
      .replaceAll(/font-weight:[^;]+/g, `font-weight:${weights[style.replace('Italic', '') || 'Regular']}`)
      // Texts ask for an italic face by its name, and Safari gives none that is called italic to a text that isn't.
      .replaceAll(/font-style:[^;]+/g, 'font-style:normal');

  if (typeof document !== 'undefined') {
    const sheet = document.createElement('style');
    sheet.textContent = styles.map(toRules).join('\n');
    document.head.append(sheet);
  }
  return Object.fromEntries(styles.map((style) => [style, `${family}-${style}`])) as { [S in Style]: `${Family}-${S}` };
}
