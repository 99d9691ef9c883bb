/**
 * Draws a wreath out of one branch and its mirror image, in the colour of the surrounding text.
 */
const leaves = [14, 42, 70, 98, 126];

/**
 * SVG applies the right-hand rotation first: a leaf is tilted by 52 degrees at the foot of the
 * stem, (12, 20.5), then carried round the centre (12, 12) by its angle.
 */
const Branch = () => (
  <>
    <path d="M12 20.5A8.5 8.5 0 0 1 5.8 6.2" fill="none" stroke="currentColor" strokeWidth="1" strokeLinecap="round" />
    {leaves.map((angle) => (
      <ellipse
        key={angle}
        cx="12"
        cy="20.5"
        rx="3"
        ry="1.3"
        fill="currentColor"
        transform={`rotate(${angle} 12 12) rotate(52 12 20.5)`}
      />
    ))}
  </>
);

/** A wreath for who has passed. */
export const Laurel = () => (
  <svg viewBox="0 0 24 24" aria-hidden="true">
    <Branch />
    <g transform="matrix(-1 0 0 1 24 0)">
      <Branch />
    </g>
  </svg>
);
