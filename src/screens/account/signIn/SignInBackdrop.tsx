/*
 * Draws the decoration behind the sign-in steps: two pictures, small icons scattered by
 * percentages, and the logo. It holds no state and takes no props.
 */
import { ColorIcon, type ColorIconName, Logo } from '@/img';
import { StoreImages } from '@/img/AppStore';
import { isWide } from '../sizes';
import styles from './SignInBackdrop.module.css';

/** Small things around the name: where each lies, in percent of the band. They come in one after the other. */
const things: [name: ColorIconName, left: number, top: number][] = [
  ['book', 8, 36],
  ['rating', 82, 36],
  ['audio', 26, 19],
  ['bell', 60, 18],
  ['homework', 17, 60],
  ['newApp', 73, 59],
  ['chat', 43, 10],
  ['library', 45, 65],
];

/**
 * The order of `things` is the order of appearance: the first icon starts at 500 ms, the eighth at
 * 500 + 50 * 7 = 850 ms.
 */
export const SignInBackdrop = () => (
  <div className={styles.band}>
    <img className={styles.right} {...StoreImages.pencil} alt="" />
    <img className={styles.left} {...StoreImages.ruler} alt="" />
    {things.map(([name, left, top], index) => (
      <span
        key={name}
        className={styles.thing}
        style={{ left: `${left}%`, top: `${top}%`, animationDelay: `${500 + 50 * index}ms` }}
      >
        <ColorIcon name={name} />
      </span>
    ))}
    <Logo className={styles.logo} style={{ width: isWide ? '44%' : '55%' }} />
  </div>
);
