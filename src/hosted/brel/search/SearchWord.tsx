import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function SearchWord() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('search_title')} canBackPelorin />;
}
