/*
 * Draws twenty pieces by arithmetic alone, without chance, so a review gets the same wreath at
 * every render.
 */
import { reviewColor } from './reviewColors';

const colors = ['#ffc83d', '#f8685d', '#4fb6e8', '#6cc26a', '#b9a3ec'];

/** Ribbons and dots in a wreath around the middle, each review with its own turn and colour. */
export function Confetti({ reviewNumber }: { reviewNumber: number }) {
  const pieces = Array.from({ length: 20 }, (_, index) => {
    // Twenty steps of 18 degrees close the circle. In review 2, piece 3 stands at 54 + 14 = 68
    // degrees.
    const angle = 18 * index + 7 * reviewNumber;
    // Runs 90, 102, 98, 94 and repeats, so neighbours never lie equally far out.
    const distance = 90 + 4 * ((index * 7) % 4);
    return { angle, distance, color: index % 3 === 0 ? reviewColor(reviewNumber) : colors[index % colors.length], index };
  });
  return (
    <svg viewBox="-116 -114.500 232 229" aria-hidden="true" data-whole>
      {pieces.map(({ angle, distance, color, index }) => (
        <g key={index} transform={`rotate(${angle}) translate(${distance} 0)`}>
          {index % 2 === 0 ? (
            <path d="M-8 0q4-7 8 0t8 0" fill="none" stroke={color} strokeWidth="4" strokeLinecap="round" />
          ) : (
            <circle r={3 + (index % 3)} fill={color} />
          )}
        </g>
      ))}
    </svg>
  );
}
