import { UIStrings, useLanguage } from '@/core';
import { NoticePage } from './NoticePage';

/** Stands in the place of what its servers have not brought. */
export const NoAnswer = ({ onTryAgain }: { onTryAgain(): void }) => (
  <NoticePage picture="oops" text={UIStrings.Check_Network[useLanguage()]} button="TryAgain" onLeave={onTryAgain} />
);
