/** The widest angle at which a card stands: as far as it is wide, seen from half its width. */
const widest = Math.atan(2);

export interface CardPose {
  shift: number;
  /** About the upright axis, in radians. */
  angle: number;
  /** Back onto the side that it turns on. */
  correction: number;
}

/** How card `index` stands while the row is scrolled by `offset`: flat at its own place, turned away to both sides of it. */
export function poseOf(offset: number, index: number, width: number, closeness = 1): CardPose {
  const distance = Math.max(-1, Math.min(1, offset / width - index));
  const angle = -distance * widest;
  const lean = (width / 2) * (1 - Math.sin(widest - Math.abs(angle)) / Math.sin(widest));
  return { shift: (-distance * width) / closeness, angle, correction: angle > 0 ? lean : -lean };
}

export const transformOf = ({ shift, angle, correction }: CardPose, width: number): string =>
  `perspective(${width}px) translateX(${shift}px) rotateY(${angle}rad) translateX(${correction}px)`;
