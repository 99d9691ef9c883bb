const thumbnails = import.meta.glob<string>('./thumbnails/*.svg', { eager: true, query: '?url', import: 'default' });
const pictures = import.meta.glob<string>('./vocabBuilderImages/*.svg', { eager: true, query: '?url', import: 'default' });

/** The picture of a subject's card, by the path that its record names. */
export function subjectThumbnail(path = ''): string | undefined {
  const [, name] = /^discovery\/important_word\/thumbnail\/small\/(\w+)\.png$/.exec(path.trim()) ?? [];
  return thumbnails[`./thumbnails/${name}.svg`];
}

/** The pictures of a group of words, such as "V68", in their order. */
export function groupPictures(key: string): string[] {
  const found: string[] = [];
  for (;;) {
    const picture = pictures[`./vocabBuilderImages/${key}_${found.length + 1}.svg`];
    if (!picture) return found;
    found.push(picture);
  }
}
