/*
 * Lists the books of the device's catalogue as numbered buttons and opens the chosen one. The rows
 * come from the local database through useCatalogue, so the list doesn't wait for the server. A
 * tap passes the id, the table and the name to LoadGameScreen, which looks up the page's address
 * itself.
 */
import { sizeStyle } from '@/hosted/kit';
import { baseQuery } from '../data/baseQuery';
import { replaceFirstSpace } from '../functions';
import { glimra, t } from '../glimra';
import { images } from '../images';
import { scale, scaleWidth } from '../sizes';
import { useCatalogue } from '../useCatalogue';
import { IconButton } from '../widgets/Buttons';
import { Corner } from '../widgets/Corner';
import { HomeButton } from '../widgets/HomeButton';
import { Loading } from '../widgets/Loading';
import { Picture } from '../widgets/Picture';
import styles from './DictionaryScreen.module.css';

/**
 * The list's width and side distances go through scaleWidth, the rest through scale. The two
 * groups share no key, so neither overwrites the other.
 */
const look = {
  ...sizeStyle(scaleWidth, { width: 1015.74, left: 181.2, right: 250 }),
  ...sizeStyle(scale, {
    height: 515.97,
    margin: 178.4,
    start: 72.3,
    end: 151.1,
    gap: 56.1,
    badge: 70,
    number: 40,
    text: 43,
    top: 69.5,
    titleWidth: 644,
    titleHeight: 180.57,
  }),
};

/**
 * The badge shows the place in the list, not the Id: book 11 in first place gets a 1. The leading
 * blank of a name is dropped for the label only, and the route gets the name as stored.
 */
export function DictionaryScreen() {
  // Until the rows are there the list is empty, with Loading laid over it.
  const { found: books = [], isAwaited } = useCatalogue(baseQuery.getAllDictionary);
  const { navigate } = glimra.OrvoRootNavigation;
  return (
    <div className={styles.screen} style={look}>
      <ol className={styles.list}>
        {books.map(({ Id, Name }, index) => (
          <li key={Id}>
            <button
              type="button"
              className={styles.book}
              onClick={() => navigate('LoadGameScreen', { id: Id, table: 'Dictionary', name: Name })}
            >
              <span className={styles.badge}>{index + 1}</span>
              {replaceFirstSpace(Name)}
            </button>
          </li>
        ))}
      </ol>
      <Picture source={images.img_dictionary_2} className={styles.frame} />
      <Picture source={images.img_title_dictionary} text={t('dictionary')} className={styles.title} />
      <Corner>
        <HomeButton />
        <IconButton icon={images.ic_help} label={t('help')} onPress={() => navigate('HelpScreen')} />
      </Corner>
      {isAwaited && <Loading />}
    </div>
  );
}
