import { Stars } from '@/img';
import { scoreColor } from './reviews';

/** The stars of one review, in the colour of their bar in the rating box. */
export const Score = ({ score }: { score: number }) => (
  <Stars
    value={score}
    of={5}
    color={scoreColor(score)}
    emptyColor="#e8e8e8"
    role="img"
    aria-hidden={false}
    aria-label={`${score} / 5`}
  />
);
