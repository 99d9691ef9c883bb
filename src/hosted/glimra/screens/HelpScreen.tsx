/*
 * Shows the help as one picture; its home button leads to the list of books, from which the help
 * is opened, and not to the home screen.
 */
import { glimra, t } from '../glimra';
import { images } from '../images';
import { IconButton } from '../widgets/Buttons';
import { Corner } from '../widgets/Corner';
import { Picture } from '../widgets/Picture';
import styles from './pages.module.css';

export const HelpScreen = () => (
  <>
    <Picture source={images.img_help} text={t('help')} className={styles.help} />
    <Corner>
      <IconButton
        icon={images.ic_home}
        label={t('home')}
        onPress={() => glimra.OrvoRootNavigation.navigate('DictionaryScreen')}
      />
    </Corner>
  </>
);
