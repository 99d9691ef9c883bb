import { config, type LanguageCode, type LmsMember, type LmsReaction, type LmsReactionKind, UIStrings } from '@/core';

const names: readonly [Id: number, Name: string, vietnamese: string][] = [
  [2, 'Love', 'Yêu thích'],
  [4, 'Like', 'Thích'],
  [5, 'Haha', 'Haha'],
  [6, 'Yay', 'Hoan hô'],
  [7, 'Wow', 'Wow'],
  [9, 'Sad', 'Buồn'],
  [10, 'Angry', 'Giận dữ'],
];

/** What a kind is called by those who read its picture aloud. */
export const kindName = ({ Id, Name }: LmsReactionKind, language: LanguageCode): string =>
  (language === 1 && names.find(([id]) => id === Id)?.[2]) || Name;

/** The kinds by which reactions are counted and drawn. The picker offers what the server has. */
export const LmsReactionKindTable = (): LmsReactionKind[] =>
  names.map(([Id, Name]) => ({ Id, Name, ImageUrl: `${config.BaseUrlPelorin}Content/images/Mobile/reactions/${Name}.png` }));

/** The reactions of one kind. */
export interface ReactionTally {
  itemEmotion: LmsReactionKind;
  User: LmsReaction[];
  quantity: number;
}

export type Reactions = readonly LmsReaction[] | null | undefined;

export const isSameAccount = (one: string | null | undefined, other: string | null | undefined): boolean =>
  Boolean(one) && String(one).toLowerCase() === String(other).toLowerCase();

export const findOwnReaction = (reactions: Reactions, account: string | null): LmsReaction | undefined =>
  reactions?.find(({ UserReaction }) => isSameAccount(UserReaction?.AccountId, account));

/** The most used kind first; reactions of a kind that the table lacks belong to none. */
export function countReactions(reactions: Reactions): ReactionTally[] {
  const tallies = LmsReactionKindTable().map((itemEmotion) => {
    const User = (reactions ?? []).filter(({ IdReaction }) => IdReaction === itemEmotion.Id);
    return { itemEmotion, User, quantity: User.length };
  });
  return tallies.filter(({ quantity }) => quantity > 0).sort((one, other) => other.quantity - one.quantity);
}

/** Who reacted, in words: the user himself or the first one, and how many others by the kinds given. */
export function reactionLabel(tallies: readonly ReactionTally[], account: string | null, language: LanguageCode): string {
  const others = tallies.reduce((sum, { quantity }) => sum + quantity, -1);
  const isOwn = tallies.some(({ User }) => findOwnReaction(User, account));
  const first: LmsMember | undefined = tallies[0]?.User[0]?.UserReaction;
  const name = isOwn ? UIStrings.You[language] : (first?.Name ?? 'Unknown');
  return others > 0 ? `${name} ${UIStrings.and[language]} ${others} ${UIStrings.others[language]}` : name;
}
