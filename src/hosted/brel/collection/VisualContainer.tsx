import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function VisualContainer() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('visual_vocabulary_builder')} canBackPelorin />;
}
