/*
 * Draws one group of the category: a row of pictures that can be swiped, a title if the container
 * wants one, and a numbered list of words. Pictures and Word do not open anything themselves. Both
 * hand an image address up to the page, which shows it in the zoom popup, so there is one way to
 * enlarge for both.
 */
import { Image, ZoomIn } from 'lucide-react';
import { useRef, useState } from 'react';
import { type DiscoveryRecord, useDictionary } from '@/hosted/dictionary';
import { useRowDrag } from '@/widgets';
import { ImageZoomPopup } from './ImageZoomPopup';

import styles from './VisualVocabPage.module.css';
import type { VocabPage } from './vocabPages';

/** One group: its pictures, which can be enlarged, its title, and its words. */
export function VisualVocabPage({ data: { images, title, words }, showTitle }: { data: VocabPage; showTitle: boolean }) {
  const { PopupManager } = useDictionary();
  // A group with neither pictures nor words leaves no empty section behind. This return must stay
  // below the hook call, as hooks have to run on every draw.
  if (images.length + words.length === 0) return null;
  // Takes two kinds of address: the URL of a bundled picture from Pictures, or a data address that
  // Word builds from its record.
  const enlarge = (address: string) => PopupManager.showPopup(<ImageZoomPopup image={address} />);
  // With `|| undefined` the attribute is left out when there are no pictures. A plain false would
  // be written as the text "false", and a selector for the bare attribute would still match.
  return (
    <section className={styles.page} data-pictured={images.length > 0 || undefined}>
      {images.length > 0 && <Pictures images={images} title={title} onPress={enlarge} />}
      {showTitle && <h3>{title}</h3>}
      <ol className={styles.words}>
        {words.map((word, index) => (
          <Word key={word.id} data={word} number={index + 1} onPicture={enlarge} />
        ))}
      </ol>
    </section>
  );
}

interface PicturesProps {
  /**
   * Addresses serve as keys for the slides and again for the dots, so they must differ within a
   * group.
   */
  images: readonly string[];
  title: string;
  onPress(image: string): void;
}

/** Pictures side by side, one in view, with a dot for each. */
function Pictures({ images, title, onPress }: PicturesProps) {
  const { inLanguage } = useDictionary().I18n;
  const row = useRef<HTMLDivElement>(null);
  // Index of the slide in view, worked out from the scroll position. In a row 300 wide, a
  // scrollLeft of 170 gives 0.57, rounded to 1, so the dot changes halfway between two slides.
  // This counts on each slide being as wide as the row.
  const [current, setCurrent] = useState(0);
  useRowDrag(row);
  return (
    <div className={styles.pictures}>
      <div
        ref={row}
        className={styles.slides}
        onScroll={({ currentTarget: { scrollLeft, clientWidth } }) => setCurrent(Math.round(scrollLeft / clientWidth))}
      >
        {images.map((image, index) => (
          <button
            key={image}
            type="button"
            aria-label={inLanguage(`Enlarge picture ${index + 1}: ${title}`, `Phóng to hình ${index + 1}: ${title}`)}
            onClick={() => onPress(image)}
          >
            <img src={image} alt="" draggable={false} />
            <ZoomIn className={styles.zoom} />
          </button>
        ))}
      </div>
      {images.length > 1 && (
        <div className={styles.dots} aria-hidden="true">
          {images.map((image, index) => (
            <span key={image} data-current={index === current || undefined} />
          ))}
        </div>
      )}
    </div>
  );
}

interface WordProps {
  data: DiscoveryRecord;
  /**
   * Starts at 1 in each group and follows the order in which vocabPages sorted the words, so
   * another order would put other numbers beside them.
   */
  number: number;
  onPicture(image: string): void;
}

/**
 * English labels come in one string, parted by semicolons: "cat; kitten" becomes two paragraphs,
 * each trimmed. Without that string only the Vietnamese line is left. The picture button appears
 * only if the record has content, which is taken as bare base64 of a PNG and gets its prefix here.
 */
function Word({ data: { description_en, description_vi, content }, number, onPicture }: WordProps) {
  const { inLanguage } = useDictionary().I18n;
  return (
    <li>
      <span className={styles.number}>{number}</span>
      <div className={styles.labels} lang="en">
        {description_en?.split(';').map((label) => (
          <p key={label}>{label.trim()}</p>
        ))}
        <p className={styles.vietnamese} lang="vi">
          {description_vi}
        </p>
      </div>
      {content && (
        <button
          type="button"
          aria-label={inLanguage('Show the picture', 'Xem hình')}
          onClick={() => onPicture(`data:image/png;base64,${content}`)}
        >
          <Image />
        </button>
      )}
    </li>
  );
}
