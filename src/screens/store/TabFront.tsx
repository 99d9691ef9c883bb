import type { ComponentProps, CSSProperties } from 'react';
import { useHost } from '@/core';
import { RenderWave } from '@/widgets';
import { BannerSlider } from './BannerSlider';
import { Suggestion } from './StoreWidgets/Suggestion';
import styles from './TabFront.module.css';

type Props = ComponentProps<typeof BannerSlider> & ComponentProps<typeof Suggestion>;

/** What stands first in the store and in the library: banners and suggestions on the series' colour. */
export function TabFront({ banners, record, onPress, ListSuggestion, onClickApp }: Props) {
  const { ColorBg } = useHost((state) => state.seriesColors);
  return (
    <div className={styles.front} style={{ '--series': ColorBg } as CSSProperties}>
      {banners.length > 0 && (
        // Other pictures are measured anew.
        <BannerSlider key={banners.map(({ ImageURL }) => ImageURL).join()} banners={banners} record={record} onPress={onPress} />
      )}
      {ListSuggestion.length > 0 && <Suggestion ListSuggestion={ListSuggestion} onClickApp={onClickApp} />}
      <RenderWave className={styles.wave} />
    </div>
  );
}
