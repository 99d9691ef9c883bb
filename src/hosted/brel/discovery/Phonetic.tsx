import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function Phonetic() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('extra_title_ipa')} canBackPelorin />;
}
