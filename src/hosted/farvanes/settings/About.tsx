/*
 * Renders the page about the publisher from the fixed texts in `publisher`, with pictures from
 * `aboutPictures` and outside links from the settings. The publisher's texts stay English in
 * either language, hence the `lang` on the root; the label of the back button goes through `t`.
 * Services and figures are laid out by their position in the list: the first service carries the
 * lead, and the numbers are a 0 with the position behind it, 01 to 05, which suits up to nine.
 * Their titles and texts serve as React keys, so they must differ within a list.
 */
import { ChevronLeft, Film, MessagesSquare } from 'lucide-react';
import type { CSSProperties } from 'react';
import { Backdrop, ColorIcon, type ColorIconName, Mascot } from '@/img';
import { openOutside } from '@/platform';
import { I18n, readSettings } from '../farvanes';
import { useCourse } from '../navigation';
import styles from './About.module.css';
import { PublisherMark, SchoolMap } from './aboutPictures';
import { publisher } from './publisher';

/**
 * Matched by position with `publisher.figures`, five to five. A sixth figure would find no colour
 * here and leave `--from` unset.
 */
const figureColors = ['#FDB62F', '#86DD5E', '#3098FF', '#FDB62F', '#86DD5E'];
/**
 * The names are React keys as well, so an icon can't stand here twice.
 */
const band: ColorIconName[] = ['book', 'game', 'teacher', 'audio'];

/** Who makes the course. */
export function About() {
  const { goBack } = useCourse();
  const t = I18n.useTexts();
  // Either address may be missing or empty; its button is then left out.
  const { publisherPage, publisherFilms } = readSettings();
  // Taken by position: the first text is styled as the lead, the second is strong and the third
  // plain. All are strings, so a changed order in `publisher` would pass the type check and only
  // show on the page.
  const [lead, statement, sentence] = publisher.introduction;
  return (
    <div className={styles.screen} lang="en">
      <button type="button" className={styles.back} aria-label={t('Go_Back')} onClick={goBack}>
        <ChevronLeft />
      </button>
      <div className={styles.page}>
        <PublisherMark className={styles.corner} />
        <header>
          <PublisherMark className={styles.mark} />
          <h1>{publisher.name}</h1>
        </header>
        <section className={styles.introduction}>
          <Mascot pose="read" />
          <p>
            <span className={styles.lead}>{lead}</span>
            <strong>{statement}</strong>
            {sentence}
          </p>
        </section>
        <figure className={styles.banner}>
          <Backdrop scene="sea" />
          <figcaption>{publisher.banner}</figcaption>
        </figure>
        {publisher.services.map(([title, text], index) => (
          <section key={title} className={styles.service} data-number={`0${index + 1}`}>
            {index === 0 && <span className={styles.lead}>{publisher.lead}</span>}
            <h2>{title}</h2>
            <p>{text}</p>
          </section>
        ))}
        <div className={styles.band}>
          {band.map((name) => (
            <ColorIcon key={name} name={name} />
          ))}
        </div>
        <h2 className={styles.heading}>{publisher.mapTitle}</h2>
        <SchoolMap />
        <h2 className={styles.heading}>{publisher.figuresTitle}</h2>
        <dl className={styles.figures}>
          {publisher.figures.map(([figure, text], index) => (
            <div key={text}>
              <dt style={{ '--from': figureColors[index] } as CSSProperties}>{figure}</dt>
              <dd>{text}</dd>
            </div>
          ))}
        </dl>
        <address className={styles.contact}>
          <div>
            <strong>{publisher.name}</strong>
            <span>{publisher.address}</span>
            <span>Hotline: {publisher.hotline}</span>
            <span>Phone: {publisher.phone}</span>
            <span>{publisher.email}</span>
            <div className={styles.links}>
              {publisherPage && (
                <button type="button" aria-label="Our page" onClick={() => openOutside(publisherPage)}>
                  <MessagesSquare />
                </button>
              )}
              {publisherFilms && (
                <button type="button" aria-label="Our films" onClick={() => openOutside(publisherFilms)}>
                  <Film />
                </button>
              )}
              <PublisherMark />
            </div>
          </div>
          <Mascot pose="hello" />
        </address>
      </div>
    </div>
  );
}
