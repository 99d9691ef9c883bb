import { config } from '@/core';
import circle from './circle.svg';
import dot from './dot.svg';
import glass from './glass.svg';
import paint from './paint.svg';
import pencil from './pencil.svg';
import percentBoard from './percentBoard.svg';
import progressEffect from './progressEffect.svg';
import ruler from './ruler.svg';
import wave from './waveUI.svg';

/** A picture with the size it was drawn in: callers choose its width or its height, and take the other from here. */
export interface Picture {
  src: string;
  width: number;
  height: number;
}

/** Pictures of the store, of the library and of the tiles in both. Plain signs, such as a menu or an arrow, come from the icon set. */
export const StoreImages = {
  waveImg: { src: wave, width: 48, height: 19 },
  circle: { src: circle, width: 101, height: 101 },
  dot: { src: dot, width: 134, height: 119 },
  glass: { src: glass, width: 633, height: 251 },
  paint: { src: paint, width: 316, height: 333 },
  pencil: { src: pencil, width: 376, height: 443 },
  ruler: { src: ruler, width: 573, height: 497 },
  progressEffectImg: { src: progressEffect, width: 326, height: 377 },
  /** From the server, whose address is known once the app has started. */
  starEffectImg: {
    get src() {
      return `${config.BaseUrlVerizizAzirivApi}Content/images/ic-star_v2.png`;
    },
    width: 46,
    height: 43,
  },
  percentBoardImg: { src: percentBoard, width: 129, height: 45 },
} satisfies Record<string, Picture>;
