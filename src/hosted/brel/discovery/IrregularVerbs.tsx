/*
 * Sets the shared verb table in an appendix frame, without tabs and marked as still.
 */
import { useDictionary, VerbTable } from '@/hosted/dictionary';
import { DiscoveryFrame } from './DiscoveryFrame';

export function IrregularVerbs() {
  const t = useDictionary().I18n.useTexts();
  return (
    <DiscoveryFrame discoName={t('extra_title_irregular_verb')} isStill>
      <VerbTable />
    </DiscoveryFrame>
  );
}
