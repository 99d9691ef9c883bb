interface WritingGuide {
  en: string;
  vi: string;
  /** What stands in the page's body. */
  body: string;
}

export const writingGuides: WritingGuide[] = [
  {
    en: 'A letter to a friend',
    vi: 'Thư gửi bạn',
    body: '<h1>A letter to a friend</h1><p>Begin with <b>Dear</b> and the name of your friend.</p>',
  },
];

/** As the app gets it: only a whole document is shown. */
export const pageOf = ({ en, body }: WritingGuide): string => `<!DOCTYPE html>
<html lang="en"><head><meta charset="utf-8"><title>${en}</title></head><body>${body}</body></html>`;
