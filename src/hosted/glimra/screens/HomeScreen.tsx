/*
 * Offers the books and the games, and governs the music. The wish for music is stored on the
 * device, while whether it plays now is known to the AudioProvider. The effect brings the two
 * together at the start and whenever the app comes to the front or leaves it, and the button
 * changes both at once.
 */
import { type CSSProperties, useEffect, useEffectEvent } from 'react';
import { sizeStyle } from '@/hosted/kit';
import { appState, keyValue } from '@/platform';
import { useAudio } from '../AudioProvider';
import { parseJson } from '../functions';
import { glimra, t } from '../glimra';
import { images } from '../images';
import { scale } from '../sizes';
import { Background } from '../widgets/Background';
import { IconButton, PrimaryButton } from '../widgets/Buttons';
import { Picture } from '../widgets/Picture';
import styles from './HomeScreen.module.css';

/** Whether the music is wanted. At first it is. */
const playSound = {
  // Three answers: null before the first visit, then true or false.
  get: () => parseJson(keyValue.get('playSound')),
  set: (isWanted: boolean) => keyValue.set('playSound', JSON.stringify(isWanted)),
};

const sizes = {
  margin: 30,
  gap: 52.9,
  banner: 156,
  panel: 1000,
  between: 90,
  bookWidth: 318,
  pictures: 252.72,
  gameSide: 248.4,
  label: 45,
};

export function HomeScreen() {
  const { playing, play, stop } = useAudio();
  const { navigate, leave } = glimra.OrvoRootNavigation;

  // An effect event, so that the subscription, made once, still calls the play and stop of the
  // latest render.
  const follow = useEffectEvent((isInFront: boolean) => {
    if (isInFront && playSound.get() === true) play();
    else stop();
  });
  useEffect(() => {
    // Has to come before follow, which plays on true alone: with null the first visit would be
    // silent. A stored false is left as it is.
    if (playSound.get() === null) playSound.set(true);
    follow(true);
    // Also while another screen lies above this one.
    return appState.subscribe((state) => follow(state === 'active'));
  }, []);

  const toggle = () => {
    // Follows what is heard, not the stored wish. If music is wanted but isn't playing, a tap
    // stores true again and starts it, instead of switching the wish off.
    playSound.set(!playing);
    if (playing) stop();
    else play();
  };

  return (
    <>
      <Background />
      <div className={styles.screen} style={sizeStyle(scale, sizes)}>
        <div className={styles.top}>
          <IconButton icon={images.ic_prev} label={t('leave')} onPress={leave} />
          <IconButton
            icon={playing ? images.ic_sound : images.ic_hide_sound}
            label={t('music')}
            isPressed={playing}
            onPress={toggle}
          />
          <Picture source={images.img_having_great} text="Have a great day!" className={styles.banner} />
          <PrimaryButton width={194.77} height={77.41} text={36} onPress={() => navigate('AboutUsScreen')}>
            {t('aboutUs')}
          </PrimaryButton>
        </div>
        <div className={styles.panel} style={{ '--picture': `url("${images.img_bg_home}")` } as CSSProperties}>
          <button type="button" className={styles.choice} onClick={() => navigate('DictionaryScreen')}>
            <Picture source={images.img_book} className={styles.book} />
            {t('dictionary')}
          </button>
          <button type="button" className={styles.choice} onClick={() => navigate('GamesScreen')}>
            <Picture source={images.img_game} className={styles.game} />
            {t('game')}
          </button>
        </div>
      </div>
    </>
  );
}
