/*
 * Lays out the guide's nested data as headings and paragraphs, each English text directly above
 * its Vietnamese one. The `lang` marks tell browsers and screen readers which language they meet.
 * Titles serve as React keys and must differ among their neighbours; a part without one gets an
 * empty key, so a block can have one such part at most.
 */
import { Section, useDictionary } from '@/hosted/dictionary';
import { PageFrame } from '../PageFrame';
import { guide } from './guide';
import styles from './Help.module.css';

/** The user guide, in both languages whichever the app speaks. */
export function Help() {
  // Needed for the name of the page alone, which follows the app's language; the guide's own texts
  // never pass through it.
  const t = useDictionary().I18n.useTexts();
  return (
    <PageFrame discoName={t('help')} isStill>
      <div className={styles.guide}>
        {guide.map(({ title, blocks }) => (
          <section key={title}>
            <h2>{title}</h2>
            {blocks.map((block) => (
              <div key={block.title} className={styles.block}>
                <Section title={block.title} isPlain>
                  {block.parts.map(({ title: heading, isIndented, texts }) => (
                    <div key={heading ?? ''} className={isIndented ? styles.left16 : undefined}>
                      {heading && <h4>{heading}</h4>}
                      {texts.map(([eng, vn], place) => (
                        // biome-ignore lint/suspicious/noArrayIndexKey: the guide never changes
                        <div key={place}>
                          <p lang="en">{eng}</p>
                          <p lang="vi">{vn}</p>
                        </div>
                      ))}
                    </div>
                  ))}
                </Section>
              </div>
            ))}
          </section>
        ))}
      </div>
    </PageFrame>
  );
}
