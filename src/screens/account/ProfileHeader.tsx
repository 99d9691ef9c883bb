/*
 * Draws the card at the top of the profile menu: picture, name, phone and email of the user, or a
 * sign-in button when there is no profile. Without one, the placeholder picture also counts taps,
 * and enough of them in a short time show the version facts.
 */
import { Mail, Phone } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { type GeneralInfo, UIStrings, useLanguage } from '@/core';
import { noAvatar } from '@/img';
import { RenderWave, ScaleButton } from '@/widgets';
import { AvatarPicker } from './AvatarPicker';
import styles from './ProfileHeader.module.css';
import { isWide } from './sizes';
import { showVersion } from './versionFacts';

interface Props {
  profile: GeneralInfo | null;
  /** Of the whole page. */
  height: number;
  /**
   * Space kept free at the top; it is added to the card's height, so the content loses nothing to
   * it.
   */
  inset: number;
  onSignIn(): void;
}

const tapsWithin = 2000;
/**
 * Has to be exceeded: ten taps do nothing, eleven are enough.
 */
const enoughTaps = 10;

/** Calls `act` when more than ten taps came within two seconds of the first. */
function useManyTaps(act: () => void): () => void {
  // Refs, because a count must outlast redraws without causing any.
  const count = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    count.current += 1;
    // Only the first tap starts the timer; later ones just count. So `act` runs when the two
    // seconds are over, not at the eleventh tap, and the count then starts from 0 whether it was
    // enough or not.
    if (count.current > 1) return;
    timer.current = setTimeout(() => {
      if (count.current > enoughTaps) act();
      count.current = 0;
    }, tapsWithin);
  };
}

/** Who is signed in, or the way to sign in. */
export function ProfileHeader({ profile, height, inset, onSignIn }: Props) {
  const language = useLanguage();
  const countTap = useManyTaps(() => showVersion('IdDevice: '));
  // For a height of 800 and an inset of 40 the card is 0.2 * 800 + 40 = 200 high, or 260 on a wide
  // device, with 40 of it as padding.
  const size = { height: (isWide ? 0.275 : 0.2) * height + inset, paddingTop: inset };
  return (
    <header className={styles.card} style={size}>
      {profile ? (
        <>
          <AvatarPicker />
          <div className={styles.facts}>
            <h1>{profile.FullName || 'No Name'}</h1>
            <p>
              <Phone />
              <span>{profile.Phone}</span>
            </p>
            <p>
              <Mail />
              <span>{profile.Email}</span>
            </p>
          </div>
        </>
      ) : (
        <>
          {/* Only the support knows that it can be tapped. */}
          <button type="button" className={styles.nobody} tabIndex={-1} aria-hidden="true" onClick={countTap}>
            <img src={noAvatar} alt="" />
          </button>
          <ScaleButton className={styles.signIn} onPress={onSignIn}>
            {UIStrings.Login[language]}
          </ScaleButton>
        </>
      )}
      <RenderWave className={styles.wave} />
    </header>
  );
}
