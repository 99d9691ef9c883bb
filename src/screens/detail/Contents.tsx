/*
 * Lays out an app's page from introduction to suggestions, passing each part its piece of the
 * record and handing presses up to the owner. It keeps no state. The owner keys it by the app's
 * Id, so another app gets a fresh scroller that starts at the top, while the same app loading
 * again keeps its place.
 */
import { ArrowRight } from 'lucide-react';
import { type DataApp, type StoreApp, UIStrings, useLanguage } from '@/core';
import { Parts, RichText, ScaleButton } from '@/widgets';
import styles from './AppDetail.module.css';
import { Facts } from './Facts';
import { Introduction } from './Introduction';
import { PreviewStrip } from './PreviewStrip';
import { RatingBox } from './RatingBox';
import { ReviewCard } from './ReviewCard';
import type { Review } from './reviews';
import { Suggestions } from './Suggestions';
import { VersionNotes } from './VersionNotes';
import { words } from './words';

interface Props {
  app: DataApp;
  /**
   * The first in the order chosen in the review list, so sorting there changes the card here;
   * undefined if nobody has written one.
   */
  firstReview: Review | undefined;
  suggestions: readonly StoreApp[];
  /**
   * The index is the item's place in Previews.
   */
  onPreview(index: number): void;
  onAllReviews(): void;
  onReview(review: Review): void;
  onSuggestion(app: StoreApp): void;
}

/** What scrolls between the page's header and its bar; parts that the app lacks are left out. */
export function Contents({ app, firstReview, suggestions, onPreview, onAllReviews, onReview, onSuggestion }: Props) {
  const language = useLanguage();
  // Lists are tested by a condition with null or by comparison, since a length of 0 before &&
  // would be drawn as a 0. An empty text draws nothing, so && is enough there.
  const { Previews, DescriptionVN, Votes, VersionTheme, DescriptionVersion } = app;
  return (
    <div className={styles.scroller}>
      <Parts>
        <Introduction app={app} />
        <Facts app={app} />
        {Previews?.length ? <PreviewStrip items={Previews} onPress={onPreview} /> : null}
        {DescriptionVN && <RichText className={styles.description} html={DescriptionVN} />}
        <section>
          <div className={styles.heading}>
            <h2>{UIStrings.RateAndComment[language]}</h2>
            {Votes?.length ? (
              <ScaleButton className={styles.more} aria-label={words.allReviews[language]} onPress={onAllReviews}>
                <ArrowRight />
              </ScaleButton>
            ) : null}
          </div>
          <RatingBox app={app} />
          {firstReview && <ReviewCard review={firstReview} onPress={onReview} />}
        </section>
        {DescriptionVersion && <VersionNotes version={VersionTheme ?? ''} notes={DescriptionVersion} />}
        {suggestions.length > 0 && <Suggestions apps={suggestions} onPress={onSuggestion} />}
      </Parts>
    </div>
  );
}
