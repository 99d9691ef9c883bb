/*
 * Gathers the parts of the state into what is kept per owner and what exists once, and builds,
 * types and merges them by walking those two objects. A part added to either needs no change
 * further down. Part names must differ within a group, since a later spread replaces an earlier
 * one without a word.
 */
import { account } from './account.ts';
import { classes } from './classes.ts';
import { glimra } from './glimra.ts';
import type { Kept } from './kept.ts';
import { lessons } from './lessons.ts';
import { library } from './library.ts';
import { notices } from './notices.ts';
import { player } from './player.ts';
import { practiceTests } from './practiceTests.ts';
import { progress } from './progress.ts';
import { usage } from './usage.ts';
import { vocabulary } from './vocabulary.ts';

/** What is remembered of each owner: an account, or a device without one. */
const ofOwner = {
  ...library,
  ...progress,
  ...usage,
  ...notices,
  ...lessons,
  ...vocabulary,
  ...practiceTests,
  ...player,
};

/** What is remembered once for all. */
const ofAll = {
  ...account,
  ...classes,
  ...glimra,
};

type Values<Parts> = { [Name in keyof Parts]: Parts[Name] extends Kept<infer Value> ? Value : never };
type Made<Parts> = { [Name in keyof Parts]: Parts[Name] extends () => infer Value ? Value : never };

export type Owner = Values<typeof ofOwner>;
export type SandboxData = Made<typeof ofAll> & { owners: Record<string, Owner> };

/**
 * The cast restores the names that Object.entries widens to string.
 */
const parts = Object.entries(ofOwner) as [keyof Owner, Kept<unknown>][];

export const newOwner = () => Object.fromEntries(parts.map(([name, part]) => [name, part.fresh()])) as Owner;

/**
 * Sides must not be swapped: the player's join, for one, returns the first and drops the second.
 */
export const joinOwners = (own: Owner, gathered: Owner) =>
  Object.fromEntries(parts.map(([name, part]) => [name, part.join(own[name], gathered[name])])) as Owner;

export const freshData = () =>
  ({ ...Object.fromEntries(Object.entries(ofAll).map(([name, make]) => [name, make()])), owners: {} }) as SandboxData;
