import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function Discovery() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('menu_discovery')} canBackPelorin />;
}
