import { type CSSProperties, useCallback, useEffect, useRef, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { logger } from '@/platform';
import { Movable } from '@/widgets';
import type { LinkLayerProps } from '../types';
import { WiggleView } from '../WiggleView';
import linkPicture from './btnLink.svg';
import { moveLink, type PageLink, readLinks } from './pageLinks';
import { dropLink } from './placement';
import { reachOf } from './reach';
import styles from './ViewBtnLink.module.css';

/** The links on each place, for the places that they were read for. */
interface Shown {
  key: string;
  links: PageLink[][];
}

/** The user's own links over a slide, a page or the pages of a spread. They can be dragged, also onto the page beside. */
export function ViewBtnLink({ childRef, places, width, height, iconSize, around = [], showDialogLink }: LinkLayerProps) {
  const language = useLanguage();
  const key = JSON.stringify(places);
  const [shown, setShown] = useState<Shown>({ key: '', links: [] });
  const layer = useRef<HTMLDivElement>(null);
  const loads = useRef(0);

  const load = useCallback(async () => {
    loads.current += 1;
    const turn = loads.current;
    try {
      const links = await Promise.all((JSON.parse(key) as typeof places).map((place) => (place ? readLinks(place) : [])));
      // The pages may have been turned meanwhile.
      if (turn === loads.current) setShown({ key, links });
    } catch (error) {
      logger.error('The links could not be read:', error);
    }
  }, [key]);

  useEffect(() => {
    void load();
    return () => {
      loads.current += 1;
    };
  }, [load]);
  useEffect(() => {
    childRef?.({ reload: load });
    return () => childRef?.(null);
  }, [childRef, load]);

  const page = { width: width / places.length, height };
  const links = shown.key === key ? shown.links.flatMap((list, side) => list.map((link) => ({ link, side }))) : [];
  const placeOf = ({ Left, Top }: PageLink) => ({ x: (page.width * Left) / 100, y: (height * Top) / 100 });
  const middle = iconSize / 2;
  const reaches = reachOf(
    links.map(({ link, side }) => ({ x: placeOf(link).x + side * page.width + middle, y: placeOf(link).y + middle })),
    iconSize,
    around,
  );

  const drop = async (link: PageLink, side: number, at: { x: number; y: number }) => {
    const dropped = dropLink(at, side, places, page);
    const place = places[dropped.side] ?? places[side];
    const moved = { ...link, Left: dropped.Left, Top: dropped.Top, IdPage: place?.IdPage ?? null };
    setShown((before) => ({
      ...before,
      links: before.links.map((list, index) => {
        const others = list.filter(({ Id }) => Id !== link.Id);
        return index === dropped.side ? [...others, moved] : others;
      }),
    }));
    await moveLink(moved).catch((error) => logger.error('handleDragEnd Error: ', error));
  };

  // An empty side takes no link: it would be out of sight where the page is shown alone.
  const isWhole = places.every(Boolean);
  return (
    <div ref={layer} className={styles.layer} style={{ width, height }}>
      {places.map((place, side) => (
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: a side of the spread is known by its place alone
          key={side}
          className={styles.side}
          style={{ left: side * page.width, ...page }}
        >
          {place &&
            links.map(
              ({ link, side: own }, index) =>
                own === side && (
                  <Movable
                    key={link.Id}
                    at={placeOf(link)}
                    bounds={isWhole ? () => layer.current : undefined}
                    className={styles.link}
                    onDrop={(at) => drop(link, side, at)}
                  >
                    <button
                      type="button"
                      aria-label={`${UIStrings.Link[language]}: ${link.Name}`}
                      style={{ '--icon': `${iconSize}px`, '--reach': `${reaches[index]}px` } as CSSProperties}
                      onClick={() => showDialogLink(place, link.Id)}
                    >
                      <WiggleView duration={500}>
                        <img src={linkPicture} alt="" width={iconSize} height={iconSize} />
                      </WiggleView>
                    </button>
                  </Movable>
                ),
            )}
        </div>
      ))}
    </div>
  );
}
