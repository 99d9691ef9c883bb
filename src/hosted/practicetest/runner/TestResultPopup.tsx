/*
 * Shows the points of a finished test, in total and by skill, and offers two ways on: leaving, or
 * looking at the answers. The figures come ready from sumUp and are only laid out here. The
 * picture at the head is drawn inline and hidden from screen readers.
 */
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './endings.module.css';
import type { TestSums } from './sums';

interface TestResultPopupProps {
  /** None until the pupil has handed in his test. */
  sums: TestSums | null;
  onClose(): void;
  onViewAnswer(): void;
}

/**
 * Pairs the name on the card with the key in sums.skills, in the order of display. Being const,
 * the keys stay literal types, so a misspelt one doesn't compile.
 */
const skills = [
  ['Vocabulary', 'vocabulary'],
  ['Speaking', 'speaking'],
  ['Reading', 'reading'],
  ['Writing', 'writing'],
  ['Listening', 'listening'],
] as const;

/**
 * Popup gets no isShown here: the sums themselves are the switch. When the phase leaves the result
 * they become null and the popup is unmounted at once, so unlike the confirmation sheet it keeps
 * no copy of its content.
 */
export const TestResultPopup = ({ sums, onClose, onViewAnswer }: TestResultPopupProps) =>
  sums && (
    <Popup back="stays" aria-labelledby="result-title" ground={styles.blurred} className={styles.result}>
      <div className={styles.card}>
        <Garland />
        <h2 id="result-title">Test Complete</h2>
        <p>Congratulations on completing the test! Here are the results:</p>
        <p className={styles.total}>
          Total: <b>{sums.total.points}</b>/{sums.total.available}
        </p>
        <dl>
          {skills.map(([name, skill]) => (
            <div key={skill}>
              <dt>{name}</dt>
              <dd>
                <b>{sums.skills[skill].points}</b>/{sums.skills[skill].available}
              </dd>
            </div>
          ))}
        </dl>
      </div>
      <div className={styles.buttons}>
        <ScaleButton className={styles.outlined} onPress={onClose}>
          Close
        </ScaleButton>
        <ScaleButton className={styles.blue} onPress={onViewAnswer}>
          View your answers
        </ScaleButton>
      </div>
    </Popup>
  );

/** A cup between paper streamers, at the head of the card. */
const Garland = () => (
  <svg className={styles.garland} viewBox="0 0 340 120" aria-hidden="true">
    <path d="M0 12q85 46 170 0q85 46 170 0" fill="none" stroke="#9cd0f5" strokeWidth="3" />
    {[28, 66, 104, 236, 274, 312].map((x, index) => (
      <path
        key={x}
        d={`M${x - 12} ${index % 3 === 1 ? 33 : 27}h24l-12 26z`}
        fill={['#ffc233', '#ff7d6b', '#2ab58c'][index % 3]}
      />
    ))}
    <path d="M140 32h60v26a30 30 0 0 1-60 0z" fill="#ffc233" />
    <path d="M140 38h-14q0 26 20 28M200 38h14q0 26-20 28" fill="none" stroke="#f0a91c" strokeWidth="6" />
    <path d="M162 86h16v12h-16zM148 98h44v10h-44z" fill="#f0a91c" />
    <path d="m170 40 5 10 11 1-8 8 2 11-10-5-10 5 2-11-8-8 11-1z" fill="#fff" />
  </svg>
);
