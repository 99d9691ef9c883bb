/*
 * Gives out the contents of a story or of a class CD as flat tables, in the form that the app
 * reads. A story is nested in the data (pages hold sentences, and `narration` holds the timed
 * words of each sound), and here it is unfolded into lists that point to each other by id. Ids of
 * words and answers are not in the data but computed from their parents. Nothing is stored.
 */
import { classCD } from '../data/classCD.ts';
import { narration } from '../data/narration.ts';
import { stories } from '../data/stories/index.ts';
import { id, refusal, type Service, success } from '../service.ts';

/** Contents of read-along books, page books and class CDs, which the mobile API keeps itself. */
export function addStories(service: Service): void {
  service.get('/api/allbytheme/:app/m', (c) => {
    const app = id(c, 'app');
    const story = stories[app];
    if (!story) return c.json(null, 404);
    // `index` is the place of a sentence within its own page, so `PageIndex` and `Priority` of
    // sentences start again on each page. In `Pages`, `PageIndex` is the place of the page itself.
    const sentences = story.pages.flatMap((page) => page.sentences.map((sentence, index) => ({ page, sentence, index })));
    // Word 3 of sentence 12 gets the id 12 * 100 + 2 + 1 = 1203, which stays unique up to 100
    // words. Answers of question 5 are 51, 52 and so on, up to ten; `right` counts from 0, so 2
    // points to 5 * 10 + 2 + 1 = 53. Both formulas for answers must change together. A missing
    // picture or video is the text "null", not a null.
    return c.json({
      Pages: story.pages.map((page, index) => ({
        Id: page.id,
        ImageName: `page-${index}.png`,
        VideoName: page.video ?? 'null',
        PageIndex: index,
        Priority: index + 1,
      })),
      SentenceInPages: sentences.map(({ page, sentence, index }) => ({
        Id: sentence.id,
        IdPage: page.id,
        PageIndex: index,
        Position: sentence.position,
        DownLine: false,
        SoundName: sentence.sound,
        Priority: index + 1,
      })),
      WordInPages: sentences.flatMap(({ sentence }) =>
        (narration[sentence.sound] ?? []).map(([Word, Time], index) => ({
          Id: sentence.id * 100 + index + 1,
          IdSentence: sentence.id,
          Word,
          Time,
          Priority: index + 1,
        })),
      ),
      Questions: story.questions.map((question, index) => ({
        Id: question.id,
        Question: question.text,
        ImageName: question.picture ? `question-${question.picture}.png` : 'null',
        // 2 is a question that a page of its own asks.
        TypeQuestion: question.game ? 2 : 1,
        FolderName: question.game ?? null,
        IdAnswer: question.game ? null : question.id * 10 + question.right + 1,
        Priority: index + 1,
      })),
      Answers: story.questions.flatMap((question) =>
        question.answers.map((Answer, index) => ({
          Id: question.id * 10 + index + 1,
          IdQuestion: question.id,
          Answer,
          Priority: index + 1,
        })),
      ),
    });
  });

  service.get('/api/theme/classcd/getdata/:app', (c) => {
    const app = id(c, 'app');
    const tracks = classCD[app];
    if (!tracks) return refusal(c, 'Không có đĩa này.');
    // Lengths are kept in seconds and sent in milliseconds: 95 becomes 95,000.
    return success(
      c,
      tracks.map((track, index) => ({
        IdClassCD: track.id,
        IdBook: app,
        NameAudio: track.name,
        FileName: track.file,
        Priority: index + 1,
        TimeAudio: track.seconds * 1000,
        Version: 1,
      })),
    );
  });
}
