/*
 * Draws the tab that leads to the appendices, one coloured tile for each entry of a fixed table. A
 * press pushes the entry's route, so a new appendix needs an entry here and a screen known under
 * that route.
 */
import { ScreenFrame, type TabProps, useDictionary } from '@/hosted/dictionary';
import styles from './Discovery.module.css';
import { disco_firstname, disco_irregular, disco_phonetic, disco_writing } from './pictures';

/**
 * The titles are keys for the text lookup, not words to show, so their spelling has to match the
 * keys there. The route is also the React key and must be unique. Put into the gradient's template
 * string, the two colours are joined by a comma, as in "#1486a6,#0068b8", which is just what CSS
 * expects.
 */
const tiles = [
  { route: 'Phonetic', title: 'extra_title_ipa', image: disco_phonetic, colors: ['#1486a6', '#0068b8'] },
  { route: 'IrregularVerbs', title: 'extra_title_irregular_verb', image: disco_irregular, colors: ['#c9700a', '#b84a08'] },
  { route: 'WritingTutor', title: 'extra_title_writing_tubor', image: disco_writing, colors: ['#578c1b', '#377317'] },
  { route: 'CommonFirstName', title: 'extra_title_common_first_name', image: disco_firstname, colors: ['#6378e8', '#5548dd'] },
];

/** Leads to the appendices. */
export function Discovery({ paddingBottomView }: TabProps) {
  const { I18n, OrvoRootNavigation } = useDictionary();
  const t = I18n.useTexts();
  return (
    <div className={styles.tab}>
      <ScreenFrame title={t('menu_discovery')} canBackPelorin />
      <main className={styles.tiles} style={{ paddingBottom: paddingBottomView }}>
        {tiles.map(({ route, title, image, colors }) => (
          <button
            key={route}
            type="button"
            className={styles.tile}
            style={{ background: `linear-gradient(90deg, ${colors})` }}
            onClick={() => OrvoRootNavigation.push(route)}
          >
            {image}
            <span>{t(title)}</span>
          </button>
        ))}
      </main>
    </div>
  );
}
