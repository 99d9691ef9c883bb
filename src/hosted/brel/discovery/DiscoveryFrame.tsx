import { useDictionary } from '@/hosted/dictionary';
import { PageFrame, type PageFrameProps } from '../PageFrame';

/** A page of the appendices, whose name stands above all of them. */
export function DiscoveryFrame(props: Omit<PageFrameProps, 'header'>) {
  const t = useDictionary().I18n.useTexts();
  return <PageFrame header={t('menu_discovery')} {...props} />;
}
