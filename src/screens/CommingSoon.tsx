import { NavigationService } from '@/app/NavigationService';
import { useLanguage } from '@/app/store';
import { UIStrings } from '@/services/UIStrings';
import { NoticePage } from '@/widgets/NoticePage';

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
