/*
 * Shows one picture, which carries all the content, with the way home in a corner; the scaled
 * width and height reach the stylesheet through the style of the outer element.
 */
import { sizeStyle } from '@/hosted/kit';
import { t } from '../glimra';
import { images } from '../images';
import { scale } from '../sizes';
import { Background } from '../widgets/Background';
import { Corner } from '../widgets/Corner';
import { HomeButton } from '../widgets/HomeButton';
import { Picture } from '../widgets/Picture';
import styles from './pages.module.css';

export const AboutUsScreen = () => (
  <div style={sizeStyle(scale, { width: 962.02, height: 674.55 })}>
    <Background />
    <Picture source={images.img_about_us} text={t('aboutUs')} className={styles.about} />
    <Corner>
      <HomeButton />
    </Corner>
  </div>
);
