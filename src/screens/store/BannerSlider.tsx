import { useState } from 'react';
import { AppGlobals, useLanguage } from '@/app';
import type { BannerDetail } from '@/app/types';
import { BannerCarousel } from '@/widgets/BannerCarousel';
import type { Size } from '@/widgets/fitPicture';
import { sizes } from './sizes';
import { words } from './words';

interface Props {
  banners: readonly BannerDetail[];
  /** Which tab's tallest picture is remembered. */
  record: 'MaxDimensionPromotion' | 'MaxDimensionBanner';
  onPress(banner: BannerDetail): void;
}

/** Until a picture was measured. */
const firstHeight = (492 / 1125) * sizes.S;

/** The banners of a tab, as high as their tallest picture in pixels asks for. */
export function BannerSlider({ banners, record, onPress }: Props) {
  const language = useLanguage();
  const [tallest, setTallest] = useState(AppGlobals.config[record]);

  const measure = (picture: Size) => {
    if (picture.height <= (AppGlobals.config[record]?.height ?? 0)) return;
    AppGlobals.config[record] = picture;
    setTallest(picture);
  };
  return (
    <BannerCarousel
      pictures={banners.map(({ ImageURL }) => ImageURL ?? '')}
      width={sizes.bannerWidth}
      height={tallest ? (sizes.bannerWidth * tallest.height) / tallest.width : firstHeight}
      label={words.banner[language]}
      onPicture={measure}
      onPress={(index) => {
        const banner = banners[index];
        if (banner) onPress(banner);
      }}
    />
  );
}
