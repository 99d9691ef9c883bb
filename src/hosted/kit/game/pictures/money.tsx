/*
 * Draws the two currencies, each alone and both together. The bare shapes are kept apart from
 * their svg, so the pair can place the same drawings by a transform.
 */
import { draw, line, type PictureProps, star } from './shapes';

/**
 * Fits a field of 64 by 64; the darker circle 4 units lower forms the rim.
 */
const coin = (
  <>
    <circle cx="32" cy="34" r="28" fill="#b86b0a" />
    <circle cx="32" cy="30" r="28" fill="#ffc233" />
    <path d="M32 2a28 28 0 0 1 0 56z" fill="#f39a1e" opacity=".35" />
    <circle cx="32" cy="30" r="20" fill="#f39a1e" />
    <path d={star(32, 30, 14)} fill="#fff3c4" />
    <path d="M11 22q4-10 13-14" {...line} stroke="#fff" strokeWidth="4" opacity=".8" />
  </>
);

const diamond = (
  <>
    <path d="M16 6h32l14 18-30 34L2 24z" fill="#00aaec" />
    <path d="M16 6h16v52L2 24z" fill="#6fd3f7" />
    <path d="M2 24h60L32 58z" fill="#0788c0" opacity=".5" />
    <path d="M20 24L32 6l12 18-12 34z" fill="#d5f2fa" opacity=".75" />
    <path d="M9 20l8-10h8" {...line} stroke="#fff" strokeWidth="3" />
  </>
);

/** A point of the game. */
export const Coin = (props: PictureProps) => <svg {...draw(64, 64, props)}>{coin}</svg>;

export const Diamond = (props: PictureProps) => <svg {...draw(64, 64, props)}>{diamond}</svg>;

/**
 * The diamond turns by 8 degrees about 32 32, the middle of its own field, so it tilts in place.
 * The coin comes later and overlaps it.
 */
export const CoinAndDiamond = (props: PictureProps) => (
  <svg {...draw(110, 105, props)}>
    <ellipse cx="55" cy="97" rx="46" ry="6" fill="#1d3b4a" opacity=".1" />
    <g transform="translate(40 6) rotate(8 32 32)">{diamond}</g>
    <g transform="translate(4 32)">{coin}</g>
  </svg>
);
