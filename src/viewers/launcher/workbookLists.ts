/*
 * Lays out a workbook or student book for its viewer. Each page is placed in its theme and lesson,
 * whose folder names lead to its files; sounds, answer keys, films and games are attached as
 * parts, and the pages are then grouped into spreads.
 */
import { AppType, type ContentItem, type LanguageCode, type LevelContent, type ViewerContent } from '@/core';
import type { Owner } from '@/services';
import { addParts, spreadsOf } from './contentLists';
import { contentRoot, emptyPage, hotspots, type Launch, pagesOf, path, placeOf, plainPage, themeTree } from './levelContent';

/** Who plays the review games, and in which language. */
interface Player extends Owner {
  languageCode: LanguageCode;
}

/** Workbooks and student books: pages with answer keys, sounds, films and, after the cover, review games. */
export function workbookLists(content: LevelContent, launch: Launch, player: Player): ViewerContent<'eWBSc'> {
  const { IdBook, Type } = launch;
  const root = contentRoot(launch);
  const base = `${root}Content/${Type === AppType.Workbook ? 'EWB' : 'ESB'}/App${IdBook}`;
  // An account takes precedence; a missing or zero account falls back to the device.
  const owner = player.IdAccount ? `a/${player.IdAccount}` : `d/${player.IdDevice}`;
  // For account 5, book 7, item 30 and language 0 this ends in scormhost/a/5/7/30/en-US; any other
  // language code gives vi-VN.
  const game = (id: number) => `${root}scormhost/${owner}/${IdBook}/${id}/${player.languageCode === 0 ? 'en-US' : 'vi-VN'}`;

  const pages = pagesOf(content, launch);
  const bookPages = pages.map((page, PageIndex) => {
    const place = placeOf(content, page);
    // The folders are those of the page's theme and lesson; the item adds only its own last part.
    const fileOf = ({ FolderName }: ContentItem) => path(base, place.theme?.FolderName, place.lesson?.FolderName, FolderName);
    return addParts(plainPage(page, place, PageIndex), {
      ListAudioBook: () => hotspots(content.AudioBooks, page, (item) => ({ IdAudioBook: item.Id, PathAudio: fileOf(item) })),
      ListAnwserKey: () =>
        hotspots(content.Slides, page, (item) => ({ IdAnwserKey: item.Id, PathImageAnserKey: encodeURI(fileOf(item)) })),
      ListSlideVideo: () => hotspots(content.SlideVideo, page, (item) => ({ IdSlideVideo: item.Id, LinkVideo: item.LinkVideo })),
      ...(PageIndex > 0 && {
        // Spreading false adds nothing, so the first page has no ListScorm at all. The game's id
        // travels as IdAnwserKey, the same field name that answer keys use.
        ListScorm: () => hotspots(content.Scom, page, (item) => ({ IdAnwserKey: item.Id, scormPath: encodeURI(game(item.Id)) })),
      }),
    });
  });

  return {
    NextScreen: 'eWBSc',
    dataPage: spreadsOf(bookPages, emptyPage),
    listPage: pages,
    listTheme: themeTree(content),
  };
}
