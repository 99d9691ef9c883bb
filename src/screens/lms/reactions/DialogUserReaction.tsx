/*
 * Shows a sheet of the people behind a set of reaction tallies. While it is mounted, the dialog
 * stands in the screen registry, where ReactionCounter finds it and calls show with tallies that
 * are already counted and sorted. Those go into the state, hide sets them back to null, and the
 * list is drawn between the two. The list keeps the chosen tab for itself and works on the tallies
 * it was handed.
 */
import { Component, useState } from 'react';
import { AppGlobals, leaveRegistry, UIStrings, useLanguage } from '@/core';
import { Avatar } from '../Avatar';
import { CourseSheet, useLateClose } from '../CourseSheet';
import styles from './DialogUserReaction.module.css';
import { kindName, type ReactionTally } from './tally';

/**
 * The entry may be missing or null while no dialog is mounted, which is why callers reach it with
 * `?.`.
 */
declare module '@/core/Ref' {
  interface ScreenRegistry {
    DialogUserReaction?: DialogUserReaction | null;
  }
}

interface State {
  tallies: readonly ReactionTally[] | null;
  /** Counts the showings: each begins anew. */
  showing: number;
}

/** Lists who reacted to a post or a comment, by kinds. */
export class DialogUserReaction extends Component<object, State> {
  override state: State = { tallies: null, showing: 0 };

  override componentDidMount(): void {
    AppGlobals.Ref.DialogUserReaction = this;
  }

  override componentWillUnmount(): void {
    leaveRegistry('DialogUserReaction', this);
  }

  /** The most used kind first. */
  show = (tallies: readonly ReactionTally[]): void => this.setState(({ showing }) => ({ tallies, showing: showing + 1 }));

  /**
   * The count stays as it is, so the next showing gets a higher number.
   */
  hide = (): void => this.setState({ tallies: null });

  override render() {
    const { tallies, showing } = this.state;
    // The new key makes React mount a fresh list: a show without a hide before it starts at the
    // first tab again, not at a place that the new tallies may lack.
    return tallies && <ReactionList key={showing} tallies={tallies} onClose={this.hide} />;
  }
}

function ReactionList({ tallies, onClose }: { tallies: readonly ReactionTally[]; onClose(): void }) {
  const language = useLanguage();
  const [tab, setTab] = useState(0);
  const total = tallies.reduce((sum, { quantity }) => sum + quantity, 0);
  // One kind alone needs no tab for all.
  const tabs = tallies.length > 1 ? [null, ...tallies] : tallies;
  // The tab for all is null and falls back to the whole list. With 3 loves and 1 like the tabs are
  // [null, love, like], so tab 1 lists the three loves alone.
  const shown = tabs[tab] ? [tabs[tab]] : tallies;
  return (
    <CourseSheet title={UIStrings.People_who_reacted[language]} height={0.7} onClose={useLateClose(onClose)}>
      <div className={styles.tabs} role="tablist">
        {tabs.map((tally, place) => (
          <button
            key={tally?.itemEmotion.Id ?? 'all'}
            type="button"
            role="tab"
            aria-selected={place === tab}
            onClick={() => setTab(place)}
          >
            {tally ? (
              <>
                <img src={tally.itemEmotion.ImageUrl} alt={kindName(tally.itemEmotion, language)} />
                {tally.quantity}
              </>
            ) : (
              `${UIStrings.All[language]} ${total}`
            )}
          </button>
        ))}
      </div>
      <ul className={styles.list}>
        {shown.flatMap(({ itemEmotion, User }) =>
          User.map(({ UserReaction }, place) => (
            <li key={`${itemEmotion.Id} ${UserReaction?.AccountId ?? place}`}>
              <span className={styles.who}>
                <Avatar name={UserReaction?.Name} />
                <img src={itemEmotion.ImageUrl} alt={kindName(itemEmotion, language)} />
              </span>
              {UserReaction?.Name}
            </li>
          )),
        )}
      </ul>
    </CourseSheet>
  );
}
