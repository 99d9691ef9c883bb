import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function Recents() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('menu_recent')} canBackPelorin />;
}
