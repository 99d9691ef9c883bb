/*
 * Shows one writing guide, whose record holds a whole HTML page, in a web view inside the appendix
 * frame. The script put into that page fits it to the width and posts its height as text. The
 * component turns the text into the height of the view.
 */
import { useState } from 'react';
import { type AppendixRecord, useDictionary } from '@/hosted/dictionary';
import { textScale, WebView } from '@/platform';
import { DiscoveryFrame } from './DiscoveryFrame';
import styles from './WritingTutorDetail.module.css';

/** Runs in the page: it takes the width that is there, and tells how high it is, so that the screen scrolls all of it. */
const fitPage = `
addEventListener('DOMContentLoaded', () => {
  const { body, head } = document;
  const look = document.createElement('style');
  look.textContent = '* { font-family: Helvetica, Arial, sans-serif !important }'
    + ' html { overflow: hidden; touch-action: pan-x pan-y } body { display: flow-root; box-sizing: border-box; transform-origin: 0 0 }';
  head.append(look);
  const fit = () => {
    body.style.transform = body.style.width = '';
    const wide = document.documentElement.scrollWidth;
    if (wide > innerWidth) {
      body.style.transform = 'scale(' + innerWidth / wide + ')';
      body.style.width = wide + 'px';
    }
    const below = parseFloat(getComputedStyle(body).marginBottom);
    postToApp(String(Math.ceil(body.getBoundingClientRect().bottom + below)));
  };
  addEventListener('resize', fit);
  addEventListener('load', fit);
  document.fonts.ready.then(fit);
  fit();
});`;

export function WritingTutorDetail() {
  const { OrvoRootNavigation } = useDictionary();
  // The fallback object is needed because taking `item` out of null would throw. The screen then
  // has an empty title and no page.
  const [{ item }] = useState(
    () => OrvoRootNavigation.getParams<{ item: AppendixRecord }>('WritingTutorDetail') ?? { item: undefined },
  );
  // Undefined until the first message. A message that is 0 or not a number also ends as undefined,
  // which leaves the height to the stylesheet.
  const [height, setHeight] = useState<number>();
  const page = typeof item?.content === 'string' ? item.content : '';
  // In a window 300 wide, a page that needs 600 is scaled by 0.5 and its body set to 600px. The
  // script clears both styles before it measures, or it would measure its own last result. It
  // reads the height after scaling, as the bounding box includes the transform.
  return (
    <DiscoveryFrame discoName={item?.description_en ?? ''}>
      {page && (
        <WebView
          className={styles.page}
          style={{ height }}
          source={{ html: page }}
          injectedScript={fitPage}
          onMessage={(text) => setHeight(Number(text) * textScale || undefined)}
        />
      )}
    </DiscoveryFrame>
  );
}
