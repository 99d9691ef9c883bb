/*
 * Shows banners in a carousel whose height follows the pictures as they arrive. Their sizes go to
 * measure, which records the tallest in AppGlobals.config and its scaled height in the shared
 * heights, so a slider mounted later starts from there.
 */
import { useState } from 'react';
import { AppGlobals, type BannerDetail, useHost, useLanguage } from '@/core';
import { BannerCarousel, type Size } from '@/widgets';
import { sizes } from './sizes';
import { nameOf, type StoreData } from './storeApps';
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
  const categories = useHost(({ appStoreData }) => (appStoreData.Data as StoreData | null)?.ListAppcategory);
  const apps = categories?.flatMap(({ Themes }) => Themes ?? []);
  // A banner whose app is not in the loaded catalogue, or comes before it, is labelled by its
  // place, counted from 1.
  const labelOf = ({ IdThemeApp }: BannerDetail, index: number) => {
    const app = apps?.find(({ Id }) => Id === IdThemeApp);
    return app ? nameOf(app, language) : `${words.banner[language]} ${index + 1}`;
  };
  const [height, setHeight] = useState(heights[record]);

  // Heights are compared in the picture's own pixels, then scaled to the slider: at a bannerWidth
  // of 300, a picture of 1000 by 400 gives 120.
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
      labels={banners.map(labelOf)}
      onPicture={measure}
      onPress={(index) => {
        const banner = banners[index];
        if (banner) onPress(banner);
      }}
    />
  );
}
