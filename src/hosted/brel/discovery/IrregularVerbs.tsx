import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function IrregularVerbs() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('extra_title_irregular_verb')} canBackPelorin />;
}
