import { UIStrings, useLanguage } from '@/core';
import { NoticePage } from '@/widgets';

/** Stands in the store's place when its servers have never answered. */
export const NoAnswer = ({ onTryAgain }: { onTryAgain(): void }) => (
  <NoticePage picture="oops" text={UIStrings.Check_Network[useLanguage()]} button="TryAgain" onLeave={onTryAgain} />
);
