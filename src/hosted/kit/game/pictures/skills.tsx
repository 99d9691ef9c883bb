/*
 * Makes a round badge for each skill from an icon and two colours. Every skill is a pair of
 * components, active and inactive, which differ in their colours alone, so a caller can swap them
 * without a change in layout.
 */
import { BookOpen, Headphones, type LucideIcon, MessageCircleMore, PenLine, Puzzle, SpellCheck } from 'lucide-react';
import { draw, type PictureProps } from './shapes';

/**
 * The icon is set at 16 16 with a side of 32, so its middle falls on 32 32, the centre of the
 * white and coloured circles.
 */
const makeSkill = (Glyph: LucideIcon, light: string, dark: string) => (props: PictureProps) => (
  <svg {...draw(64, 68, props)}>
    <circle cx="32" cy="36" r="31" fill={dark} />
    <circle cx="32" cy="32" r="31" fill="#fff" />
    <circle cx="32" cy="32" r="26" fill={light} />
    <path d="M32 6a26 26 0 0 1 0 52z" fill={dark} opacity=".3" />
    <Glyph x="16" y="16" width="32" height="32" color="#fff" strokeWidth={2.4} />
  </svg>
);

/** The same drawing in its own colours, and in grey for what can't be played yet. */
const inBoth = (Glyph: LucideIcon, light: string, dark: string) => ({
  active: makeSkill(Glyph, light, dark),
  inactive: makeSkill(Glyph, '#95a3ad', '#6d7c87'),
});

export const Vocabulary = inBoth(Puzzle, '#f08a12', '#b35e04');
export const Speaking = inBoth(MessageCircleMore, '#e8553a', '#a93420');
export const Writing = inBoth(PenLine, '#8a63d2', '#5d3fa0');
export const Listening = inBoth(Headphones, '#0788c0', '#055381');
export const Reading = inBoth(BookOpen, '#2f9e55', '#1c6d38');
export const Grammar = inBoth(SpellCheck, '#d04a8c', '#982d61');
