/*
 * Paints a landscape behind other content. Small helpers place clouds, trees and stars on a field
 * of 900 × 600, the scenes are built from them once when the module loads, and the component picks
 * one by name. Within a scene the order is depth: sky first, nearest ground last, so a shape moved
 * up in the list may vanish behind a hill.
 */
import type { ReactNode, SVGProps } from 'react';

/**
 * The shape is 98 wide with its flat base at y 40. Scaling applies before the shift, so `x` and
 * `y` stay in scene units whatever the size: `cloud(180, 90, 1.5)` spans x 180 to 327 and has its
 * base at 90 + 60 = 150.
 */
const cloud = (x: number, y: number, size: number, fill = '#fff') => (
  <path
    key={`${x} ${y}`}
    d="M0 40q0-18 20-18q6-22 30-20q20 0 26 18q22-2 22 20z"
    transform={`translate(${x} ${y}) scale(${size})`}
    fill={fill}
  />
);

/**
 * The origin is the top of the trunk, not its foot: `tree(250, 430, 1.2)` stands at about y 471
 * and its crown reaches up to about 389. The crown comes after the trunk to cover its upper end.
 */
const tree = (x: number, y: number, size: number) => (
  <g key={`${x} ${y}`} transform={`translate(${x} ${y}) scale(${size})`}>
    <path d="M-4 0h8v34h-8z" fill="#a46b3a" />
    <circle cy="-10" r="24" fill="#2d9150" />
    <circle cx="-6" cy="-16" r="13" fill="#4dbb6b" />
  </g>
);

/**
 * The key is needed because the night sky maps over a list; two stars at the same point would
 * share one.
 */
const star = (x: number, y: number, r: number) => <circle key={`${x} ${y}`} cx={x} cy={y} r={r} fill="#fff" />;

/** Landscapes in which the middle tells enough when the sides or the top are cut off. */
const scenes = {
  meadow: (
    <>
      <path d="M0 0h900v600H0z" fill="#bfeafa" />
      <circle cx="545" cy="255" r="46" fill="#ffe08a" />
      <circle cx="545" cy="255" r="33" fill="#ffc233" />
      {cloud(180, 90, 1.5)}
      {cloud(330, 215, 1)}
      {cloud(690, 220, 1.3)}
      <path d="M0 400q140-110 320-40t300-30t280 40v230H0z" fill="#a5e0b3" />
      <path d="M0 470q200-90 420-20t480-30v180H0z" fill="#74cc8b" />
      {tree(250, 430, 1.2)}
      {tree(655, 425, 1)}
      {tree(720, 440, 1.4)}
      <path d="M0 540q240-60 470-20t430-20v100H0z" fill="#4dbb6b" />
    </>
  ),
  sea: (
    <>
      <path d="M0 0h900v600H0z" fill="#c9effb" />
      <circle cx="350" cy="250" r="36" fill="#ffe08a" />
      {cloud(420, 90, 1.4)}
      {cloud(130, 230, 1)}
      {cloud(690, 215, 1.2)}
      {cloud(450, 225, 0.7)}
      <path d="M540 390q20-70 80-80q70 10 90 80z" fill="#4dbb6b" />
      <path d="M0 380h900v220H0z" fill="#5fd0fa" />
      <path
        d="M380 330v70M384 334l46 52h-46zM376 346l-34 40h34z"
        fill="#fff"
        stroke="#a46b3a"
        strokeWidth="3"
        strokeLinejoin="round"
      />
      <path d="M330 396h110l-18 30h-74z" fill="#ff7a59" />
      <path d="M0 440q38-22 75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0v160H0z" fill="#1fb6ee" />
      <path d="M-40 500q38-22 75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0t75 0v110H-40z" fill="#0694cf" />
    </>
  ),
  night: (
    <>
      <path d="M0 0h900v600H0z" fill="#173a6b" />
      <path d="M0 190h900v410H0z" fill="#21528c" />
      <circle cx="540" cy="260" r="40" fill="#ffe9a8" />
      <circle cx="558" cy="248" r="35" fill="#21528c" />
      {[
        [120, 80, 3],
        [230, 170, 4],
        [330, 70, 3],
        [420, 150, 5],
        [500, 60, 3],
        [700, 90, 4],
        [780, 190, 3],
        [660, 230, 3],
        [300, 250, 3],
        [380, 290, 4],
        [450, 215, 3],
        [180, 300, 3],
        [820, 280, 4],
        [60, 220, 4],
      ].map(([x = 0, y = 0, r = 0]) => star(x, y, r))}
      <path d="M0 430q160-100 340-40t320-30t240 40v200H0z" fill="#1b4477" />
      <path d="M0 520q240-80 470-20t430-30v130H0z" fill="#123560" />
    </>
  ),
  /** Quiet: for lists and forms. */
  plain: (
    <>
      <path d="M0 0h900v600H0z" fill="#e9f8fe" />
      {cloud(120, 70, 1.6, '#f6fcff')}
      {cloud(560, 120, 2, '#f6fcff')}
      {cloud(300, 330, 1.8, '#f6fcff')}
      <path d="M0 540q240-60 470-20t430-20v100H0z" fill="#d5f2fa" />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * Follows the keys of `scenes`, which `satisfies` keeps exact, so a new scene extends this type by
 * itself.
 */
export type BackdropScene = keyof typeof scenes;

/** Fills its box, whatever its shape, without distortion: give it `position: absolute; inset: 0` and full size. */
export function Backdrop({ scene, ...props }: { scene: BackdropScene } & SVGProps<SVGSVGElement>) {
  // `slice` scales by the larger ratio, and `xMidYMax` cuts the rest evenly from both sides or
  // from the top alone. A box of 400 × 600 shows x 250 to 650; one of 900 × 300 shows y 300 to
  // 600, so the ground stays.
  return (
    <svg viewBox="0 0 900 600" preserveAspectRatio="xMidYMax slice" aria-hidden="true" width="100%" height="100%" {...props}>
      {scenes[scene]}
    </svg>
  );
}
