import type { BookContent, BookPage, Sentence } from '@/core';
import { type ContentLists, noLists, sortBy, spreadsOf } from './contentLists';

/** Names of files that are missing arrive as this text. */
const nothing = 'null';

const emptyPage: BookPage = { IdPage: null, ImgUrl: null, VideoUrl: null };

function sentencesOf(page: number, { SentenceInPages, WordInPages = [] }: BookContent): Sentence[] {
  const spoken = SentenceInPages?.filter(({ IdPage, SoundName }) => IdPage === page && SoundName !== nothing);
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
export function readAlongLists(content: BookContent): ContentLists {
  const pages = sortBy('PageIndex', content.Pages);
  const bookPages = pages.map(({ Id, ImageName, VideoName }) => ({
    IdPage: Id,
    ImgUrl: ImageName,
    VideoUrl: VideoName === nothing ? null : VideoName,
    ListSentence: sentencesOf(Id, content),
  }));
  return {
    dataPage: spreadsOf(bookPages, { ...emptyPage, ListSentence: [] }),
    listPage: pages.map((page) => ({ ...page })),
    listTheme: [],
    listCheckupSc: [{ Questions: content.Questions ?? [], Answer: content.Answers ?? [] }],
  };
}

/** A book of plain pages. */
export function pageBookLists({ Pages }: BookContent): ContentLists {
  const pages = sortBy('Priority', Pages);
  const bookPages = pages.map(({ Id, ImageName, VideoName }) => ({ IdPage: Id, ImgUrl: ImageName, VideoUrl: VideoName }));
  return { ...noLists, dataPage: spreadsOf(bookPages, emptyPage), listPage: pages.map((page) => ({ ...page })) };
}
