/*
 * Checks how countReactions groups and orders reactions, and how reactionLabel puts them into
 * words. Each case is built from pairs of name and kind, and its first three tallies are labelled,
 * as ReactionCounter does it.
 */
import { expect, it } from 'vitest';
import { countReactions, reactionLabel } from './tally';

const [love, like, haha, yay, unknown] = [2, 4, 5, 6, 99];

/** Names of members, each with a kind. */
const reactions = (...given: [name: string | undefined, kind: number | undefined][]) =>
  given.map(([Name, kind = 0], place) => ({
    IdReaction: kind,
    IdPost: 1,
    UserReaction: { AccountId: Name === 'me' ? 'ABC' : `${place}`, Name },
  }));

// In the case of the fourth kind there are 2 loves and one each of like, haha and yay. The three
// labelled kinds make 4, less the one who is named: 3 others.
it.each([
  { what: 'the user alone', given: reactions(['me', love]), label: 'You', kinds: [love] },
  {
    what: 'the user, whatever the case of his id, among others',
    given: reactions(['An', love], ['me', love], ['Bo', love]),
    label: 'You and 2 others',
    kinds: [love],
  },
  {
    what: 'others only, equal kinds in the order of the table',
    given: reactions(['An', like], ['Bo', love]),
    label: 'Bo and 1 others',
    kinds: [love, like],
  },
  {
    what: 'a fourth kind, which the label doesn’t count',
    given: reactions(['An', yay], ['Bo', love], ['Chi', love], ['Dung', like], ['Em', haha]),
    label: 'Bo and 3 others',
    kinds: [love, like, haha, yay],
  },
  { what: 'a member without a name', given: reactions([undefined, like]), label: 'Unknown', kinds: [like] },
  { what: 'a kind that the app doesn’t know', given: reactions(['An', unknown]), label: undefined, kinds: [] },
])('reactions of $what', ({ given, label, kinds }) => {
  const tallies = countReactions(given);
  expect(tallies.map(({ itemEmotion }) => itemEmotion.Id)).toEqual(kinds);
  // The helper gives 'ABC' as the user's id, so 'You' comes out only if case is ignored.
  if (label) expect(reactionLabel(tallies.slice(0, 3), 'abc', 0)).toBe(label);
});
