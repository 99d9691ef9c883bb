/*
 * Turns the fetched content of read-along and plain page books into lists for their viewers. The
 * content comes as flat lists that are joined by id: sentences to their page, words to their
 * sentence. Pages are sorted, cut down to what the viewer needs and grouped into spreads, while
 * listPage keeps the sorted source records.
 */
import type { BookContent, BookPage, Sentence, StoryPage, ViewerContent } from '@/core';
import { sortBy, spreadsOf } from './contentLists';

/** Names of files that are missing arrive as this text. */
const nothing = 'null';

const emptyPage = { IdPage: null, ImgUrl: null, VideoUrl: null };

function sentencesOf(page: number, { SentenceInPages, WordInPages = [] }: BookContent): Sentence[] {
  const spoken = SentenceInPages?.filter(({ IdPage, SoundName }) => IdPage === page && SoundName !== nothing);
  // Index is counted after filtering and sorting: if the second of three sentences has no sound,
  // the others get 0 and 1. Each word carries its own trailing space, so "dog" becomes "dog ".
  return sortBy('PageIndex', spoken).map(({ Id, Position, DownLine, SoundName, Priority }, Index) => ({
    IdSentence: Id,
    Position,
    DownLine,
    SoundName,
    Priority,
    ListWord: sortBy(
      'Priority',
      WordInPages.filter(({ IdSentence }) => IdSentence === Id),
    ).map((word) => ({ color: 'black', IdWord: word.Id, Text: `${word.Word} `, Time: word.Time })),
    Index,
  }));
}

/** A book that is read aloud, with its questions. */
export function readAlongLists(content: BookContent): ViewerContent<'BookSc'> {
  const pages = sortBy('PageIndex', content.Pages);
  const bookPages = pages.map(({ Id, ImageName, VideoName }) => ({
    IdPage: Id,
    ImgUrl: ImageName,
    VideoUrl: VideoName === nothing ? null : VideoName,
    ListSentence: sentencesOf(Id, content),
  }));
  // The empty page also carries a ListSentence, so code that walks the sentences of a spread finds
  // a list there too. Questions and answers stay together in a single entry, not split by page.
  return {
    NextScreen: 'BookSc',
    dataPage: spreadsOf<StoryPage>(bookPages, { ...emptyPage, ListSentence: [] }),
    listPage: pages,
    listCheckupSc: [{ Questions: content.Questions ?? [], Answer: content.Answers ?? [] }],
  };
}

/** A book of plain pages. */
export function pageBookLists({ Pages }: BookContent): ViewerContent<'eWBSc'> {
  const pages = sortBy('Priority', Pages);
  const bookPages = pages.map(({ Id, ImageName, VideoName }) => ({ IdPage: Id, ImgUrl: ImageName, VideoUrl: VideoName }));
  return { NextScreen: 'eWBSc', dataPage: spreadsOf<BookPage>(bookPages, emptyPage), listPage: pages, listTheme: [] };
}
