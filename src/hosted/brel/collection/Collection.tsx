import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function Collection() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('menu_collection')} canBackPelorin />;
}
