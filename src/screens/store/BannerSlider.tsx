import { useState } from 'react';
import { AppGlobals, type BannerDetail, useLanguage } from '@/core';
import { BannerCarousel, type Size } from '@/widgets';
import { sizes } from './sizes';
import { words } from './words';

interface Props {
  banners: readonly BannerDetail[];
  /** Which tab's tallest picture is remembered. */
  record: keyof typeof heights;
  onPress(banner: BannerDetail): void;
}

/** Each slider's last height stands until one of its new pictures has arrived. */
const heights = { MaxDimensionPromotion: (492 / 1125) * sizes.S, MaxDimensionBanner: (492 / 1125) * sizes.S };

/** The banners of a tab, as high as their tallest picture in pixels asks for. */
export function BannerSlider({ banners, record, onPress }: Props) {
  const language = useLanguage();
  const [height, setHeight] = useState(heights[record]);

  const measure = (picture: Size) => {
    if (picture.height <= (AppGlobals.config[record]?.height ?? 0)) return;
    AppGlobals.config[record] = picture;
    heights[record] = (sizes.bannerWidth * picture.height) / picture.width;
    setHeight(heights[record]);
  };
  return (
    <BannerCarousel
      pictures={banners.map(({ ImageURL }) => ImageURL ?? '')}
      width={sizes.bannerWidth}
      height={height}
      label={words.banner[language]}
      onPicture={measure}
      onPress={(index) => {
        const banner = banners[index];
        if (banner) onPress(banner);
      }}
    />
  );
}
