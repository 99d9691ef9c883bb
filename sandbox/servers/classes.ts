/*
 * Shows a school class to its pupils and teacher: posts with comments and reactions, homework with
 * its state, reports and notices. Classes, homework and posts are fixed sample data, while talk
 * under posts, notices and accounts live in the sandbox's memory. Many form calls first pass
 * `membership` or `talkFor`, which turn the ids of the request into records or give null, and a
 * null is answered with one common refusal. Sample dates are kept as distances from today, so the
 * class looks current whenever it is opened.
 */
import { withoutAccents } from '../../src/core/accents.ts';
import { appOf, homeworkProgress, homeworkState, isPupilOf, placeOf, reportOf } from '../classwork.ts';
import { classes, type Homework, homework } from '../data/classes.ts';
import { posts, type Reaction, reactionKinds } from '../data/posts.ts';
import { answerFile } from '../files.ts';
import { number, text } from '../form.ts';
import { ownerOf } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, id, refusal, type Service, success } from '../service.ts';
import type { PostTalk } from '../state/classes.ts';
import { languageOf } from './catalogue.ts';
import { classFile } from './classFiles.ts';

/** Sweden writes dates as web services do: 2026-03-02. */
const dayFromToday = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('sv');
/**
 * Both numbers are days from today, negative for the past: `given` of -3 and `due` of 2 mean
 * handed out three days ago at 07:30 and open until 21:00 the day after tomorrow. A `due` of null
 * means no end.
 */
const given = ({ given, due }: Homework) => ({
  Created_DateTime: `${dayFromToday(given)}T07:30:00`,
  Expired_DateTime: due === null ? null : `${dayFromToday(due)}T21:00:00`,
});

/**
 * Gives undefined for an unknown id; callers either check for it or read the name with `?.`.
 */
const accountOf = (sandbox: Sandbox, wanted: number) => sandbox.memory.data.accounts.find((each) => each.id === wanted);
const contentOf = (c: Call, sandbox: Sandbox) => `${sandbox.address(c, 'main')}Content/`;

/** A homework as its notice carries it. */
export function assignment(c: Call, sandbox: Sandbox, wanted: number) {
  // The homework is looked up in the sample and the notice in memory. Only missing homework gives
  // null; a missing notice does not.
  const found = homework.find((each) => each.id === wanted);
  if (!found) return null;
  const course = classes.find((each) => each.id === found.class);
  // The notice only decides between the two flags, which are always opposite: a reminder gives 0
  // and 1, anything else, a missing notice included, gives 1 and 0.
  const notice = sandbox.memory.data.homeworkNotices.find((each) => each.homework === wanted);
  return {
    Id: found.id,
    IdCourseTheme: found.class,
    IsAssignNew: Number(!notice?.isRemind),
    IsRemind: Number(notice?.isRemind ?? false),
    Course: { Name: course?.name },
    Teacher: { Name: accountOf(sandbox, course?.teacher ?? 0)?.name },
    ...appOf(found, contentOf(c, sandbox)),
    ...placeOf(found),
    ...given(found),
  };
}

/** A class as its members see it. */
export function addClasses(service: Service, sandbox: Sandbox): void {
  const courses = '/api/LMSOnlineCourse';
  const { memory } = sandbox;
  const classOf = (wanted: number) => classes.find((each) => each.id === wanted);
  // The same words for an unknown class, an unknown account and a stranger, so callers need not
  // tell these cases apart.
  const nobody = (c: Call) => refusal(c, 'Bạn chưa tham gia lớp này.');

  /** The class and the pupil that a request speaks of; nothing for strangers. */
  const membership = (c: Call) => {
    const fields = c.get('fields');
    const course = classOf(number(fields.IdCourseTheme));
    const account = accountOf(sandbox, number(fields.AccountId));
    // The owner's record is fetched only after class, account and membership have been confirmed.
    return course && account && isPupilOf(course, account) ? { course, account, owner: ownerOf(sandbox, fields) } : null;
  };

  /** Addresses in the sample say only whose they are. */
  const addressed = (c: Call, value: string) =>
    value.replaceAll('~site/', sandbox.address(c, 'main')).replaceAll('~files/', `${sandbox.address(c, 'mobile')}Content/Lms/`);

  // The id goes out as text. An account that no longer exists gets an empty name, so old comments
  // can still be shown.
  const person = (account: number) => ({ AccountId: String(account), Name: accountOf(sandbox, account)?.name ?? '' });
  const reactionsOf = (post: number, reactions: Reaction[]) =>
    reactions.map(({ account, kind }) => ({ IdReaction: kind, IdPost: post, UserReaction: person(account) }));

  // Joins a fixed post with its talk from memory. A comment's `written` is either a number of days
  // ago, as in the sample, or the finished date that `addcomment` stored. `toReversed` makes a
  // copy, so the stored comments keep their order, oldest first.
  const postOf = (c: Call, post: (typeof posts)[number]) => {
    const talk = memory.data.talk[post.id] ?? { reactions: [], comments: [] };
    const written = `${dayFromToday(-post.daysAgo)}T${post.at}:00`;
    // Tags become spaces, not nothing, so that words of neighbouring paragraphs stay apart:
    // '<p>Hi</p><p>you</p>' ends up as 'hi you' in `ContentSearch`, where runs of spaces are then
    // made one.
    const body = post.text ?? post.html?.replace(/<[^>]*>/g, ' ') ?? '';
    return {
      Id: post.id,
      Content: post.text ?? '',
      ContentHTML: addressed(c, post.html ?? ''),
      ContentSearch: withoutAccents(body).replace(/\s+/g, ' ').trim().toLowerCase(),
      Created_Date: written,
      Modified_Date: post.isUnchanged ? null : written,
      PostSchedules: (post.lessons ?? []).map(({ inDays, at, url, text: Content }) => ({
        StartDate: `${dayFromToday(inDays)}T${at}:00`,
        Url: addressed(c, url),
        Content,
      })),
      PostFiles: (post.files ?? []).map((file) => ({
        Id: file.id,
        FileType: file.type,
        Url: addressed(c, `~files/${file.path}`),
        FileName: file.name,
        FileExtension: file.name.split('.').at(-1),
        Title: file.title ?? '',
      })),
      ReactionsPost: reactionsOf(post.id, talk.reactions),
      // The newest first: a pupil sees at once what she has written.
      PostComments: talk.comments.toReversed().map((comment) => ({
        Id: comment.id,
        Content: comment.text,
        Created_Date:
          typeof comment.written === 'number' ? `${dayFromToday(-comment.written)}T19:${comment.id % 60}:00` : comment.written,
        UserComment: person(comment.account),
        ReactionsComment: reactionsOf(post.id, comment.reactions),
      })),
    };
  };

  service.get(`${courses}/infocourse/:class`, (c) => {
    const course = classOf(id(c, 'class'));
    if (!course) return refusal(c, 'Không có lớp này.');
    return success(c, { Phone: course.phone, NameCourse: course.name, NameTeacher: accountOf(sandbox, course.teacher)?.name });
  });

  service.post(`${courses}/infocourse`, (c) => {
    const member = membership(c);
    if (!member) return nobody(c);
    const { course, account } = member;
    return success(c, {
      IdCourseTheme: course.id,
      IdCourseLMS: course.course,
      IdAccountTeacher: String(course.teacher),
      NameTeacher: accountOf(sandbox, course.teacher)?.name,
      CourseName: course.name,
      CourseSubject: course.subject,
      Student: { Name: account.name },
      AvatarUrl: account.picture ? `${contentOf(c, sandbox)}Avatars/${account.id}` : '',
    });
  });

  service.post(`${courses}/homework`, (c) => {
    const member = membership(c);
    if (!member) return nobody(c);
    const { course, owner } = member;
    return success(
      c,
      homework
        .filter((each) => each.class === course.id)
        .map((each) => {
          // Worked out once, because both the state and the answer itself need it.
          const Progress = homeworkProgress(each, owner);
          const { Id, name, Color } = homeworkState(each, Progress);
          return {
            Id: each.id,
            ...appOf(each, contentOf(c, sandbox)),
            ...placeOf(each),
            Teacher: { Name: accountOf(sandbox, course.teacher)?.name },
            State: { Id, Name: name[languageOf(c)], Color },
            Progress,
            ...given(each),
          };
        }),
    );
  });

  service.post(`${courses}/reports`, (c) => {
    const member = membership(c);
    if (!member) return nobody(c);
    // `ownerOf` takes form fields, so a pupil's id is dressed up as such a field, in text. With
    // this and the list of accounts, the report can look up the work of others than the caller.
    const workOf = (account: { id: number }) => ownerOf(sandbox, { AccountId: String(account.id) });
    return success(c, reportOf(member.course, member.account, memory.data.accounts, workOf, languageOf(c)));
  });

  // Posts are asked for in the name of their teacher.
  service.post(`${courses}/postcourse`, (c) => {
    const fields = c.get('fields');
    const course = classOf(number(fields.IdCourseTheme));
    // The account must be the class's own teacher; a pupil's id is refused here.
    if (!course || course.teacher !== number(fields.AccountId)) return nobody(c);
    return success(
      c,
      posts.filter((post) => post.class === course.id).map((post) => postOf(c, post)),
    );
  });

  service.get(`${courses}/infopost/:post/:teacher/:class`, (c) => {
    // The post must belong to the class in the address, and on the next line that class must
    // belong to the teacher named there; otherwise the post counts as not found.
    const post = posts.find((each) => each.id === id(c, 'post') && each.class === id(c, 'class'));
    const isTheirs = post && classOf(post.class)?.teacher === id(c, 'teacher');
    return isTheirs ? success(c, postOf(c, post)) : refusal(c, 'Không có bài đăng này.');
  });

  service.get(`${courses}/reactions`, (c) =>
    success(
      c,
      Object.entries(reactionKinds).map(([Name, Id]) => ({
        Id,
        Name,
        ImageUrl: `${contentOf(c, sandbox)}images/Mobile/reactions/${Name}.png`,
      })),
    ),
  );

  /** What was written under the post that a request names, if its account may write there. */
  const talkFor = (c: Call) => {
    const fields = c.get('fields');
    const post = posts.find((each) => each.id === number(fields.IdPost));
    const course = post && classOf(post.class);
    const account = accountOf(sandbox, number(fields.AccountId));
    // Pupils of the post's class and its teacher may write. An unknown post leaves `course`
    // undefined and ends here too.
    if (!course || !account || !(isPupilOf(course, account) || course.teacher === account.id)) return null;
    // Must come before the spread below. The spread copies only the outer object, so `reactions`
    // and `comments` are still the stored arrays: callers have to change them in place, as a new
    // array would not reach the memory.
    memory.data.talk[post.id] ??= { reactions: [], comments: [] };
    return { ...(memory.data.talk[post.id] as PostTalk), account: account.id, comment: number(fields.IdPostComment) };
  };

  service.post(`${courses}/addcomment`, (c) => {
    const talk = talkFor(c);
    const written = text(c.get('fields').Content);
    if (!talk) return nobody(c);
    if (!written.trim()) return refusal(c, 'Bình luận còn trống.');
    const { comments, account } = talk;
    // With a comment id this changes an existing comment, otherwise it adds one. A change keeps
    // the comment's date and reactions.
    if (talk.comment) {
      // Looks for the id and the account together, so somebody else's comment is answered like a
      // missing one.
      const own = comments.find((each) => each.id === talk.comment && each.account === account);
      if (!own) return refusal(c, 'Không có bình luận này.');
      own.text = written;
    } else {
      // Ids are collected from all posts, not just this one, so they stay unique over the whole
      // sandbox: if 57 is the highest anywhere, the next is 58.
      const taken = Object.values(memory.data.talk).flatMap((each) => each.comments.map((comment) => comment.id));
      const now = new Date();
      const date = `${now.toLocaleDateString('sv')}T${now.toLocaleTimeString('sv')}`;
      comments.push({ id: Math.max(...taken) + 1, account, text: written, written: date, reactions: [] });
    }
    return success(c, null);
  });

  service.post(`${courses}/updateReaction`, (c) => {
    const fields = c.get('fields');
    const talk = talkFor(c);
    const kind = number(fields.IdReaction);
    if (!talk) return nobody(c);
    // Without a comment id the reaction belongs to the post itself. A comment that is not found
    // gives undefined, which the next line refuses.
    const reactions = talk.comment ? talk.comments.find((each) => each.id === talk.comment)?.reactions : talk.reactions;
    // The kind is checked before `Deleted` is looked at, so taking a reaction back also needs a
    // known kind.
    if (!reactions || !Object.values<number>(reactionKinds).includes(kind)) return refusal(c, 'Không thả cảm xúc được.');
    // Nobody has more than one.
    const own = reactions.findIndex((each) => each.account === talk.account);
    // The old reaction goes in either case. A pupil with kind 2 who sends 3 is left with just 3,
    // at the end of the list; with `Deleted` at -1 nothing is put back.
    if (own >= 0) reactions.splice(own, 1);
    if (number(fields.Deleted) !== -1) reactions.push({ account: talk.account, kind });
    return success(c, null);
  });

  service.get(`${courses}/infoAssignHomework/:homework`, (c) => {
    const found = assignment(c, sandbox, id(c, 'homework'));
    return found ? success(c, found) : refusal(c, 'Không có bài tập này.');
  });

  // A notice whose homework is not in the sample becomes null and drops out in the filter, as it
  // has no class to compare.
  service.get(`${courses}/ListAssignRemindHomework/:class`, (c) =>
    success(
      c,
      memory.data.homeworkNotices
        .map((notice) => assignment(c, sandbox, notice.homework))
        .filter((notice) => notice?.IdCourseTheme === id(c, 'class')),
    ),
  );

  // Changes data although it is a GET. Homework without a notice leaves the list as it was and is
  // still answered with success.
  service.get(`${courses}/deleteAssignRemindHomework/:homework`, (c) => {
    memory.data.homeworkNotices = memory.data.homeworkNotices.filter((notice) => notice.homework !== id(c, 'homework'));
    memory.save();
    return success(c, null);
  });

  service.get('/content/lms/*', (c) => {
    // An accented letter can be one character or a letter with a separate mark. `classFile` looks
    // paths up by exact text, so NFC brings both spellings to the same form first.
    const file = classFile(c.req.path.replace('/content/lms/', '').normalize('NFC'));
    return file ? answerFile(c, file) : c.notFound();
  });
}
