/*
 * Lays out the shared pictures and then one for each subject in a grid of four columns, with the
 * name below each.
 */
import { ImageAssets, type Picture, subjectNames, subjectPicture } from '@/hosted/dictionary';

export const title = 'Pictures';

/**
 * The cast only satisfies the compiler: each name needs a real picture, as React can't render
 * undefined as an element.
 */
const subjects = subjectNames.map((name) => [name, subjectPicture(name) as Picture] as const);

/** Of the dictionaries. */
export const Part = () => (
  <section style={{ display: 'grid', gridTemplateColumns: 'repeat(4, 1fr)', gap: 12 }}>
    {[...Object.entries<Picture>(ImageAssets), ...subjects].map(([name, Drawn]) => (
      <figure key={name} style={{ margin: 0, fontSize: 10, textAlign: 'center', overflowWrap: 'anywhere', color: '#0a6df6' }}>
        <Drawn height={36} />
        <figcaption>{name}</figcaption>
      </figure>
    ))}
  </section>
);
