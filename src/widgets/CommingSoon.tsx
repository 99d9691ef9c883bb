import { NavigationService, UIStrings, useLanguage } from '@/core';
import { NoticePage } from './NoticePage';

/** Stands in for a screen that is still to come. */
export function CommingSoon() {
  const canLeave = NavigationService.getStackIndex() > 0;
  return (
    <NoticePage
      picture="read"
      text={UIStrings.CommingSoon[useLanguage()]}
      onLeave={canLeave ? () => NavigationService.pop() : undefined}
    />
  );
}
