import { appById } from '../data/apps/index.ts';
import { series, subjects } from '../data/catalogue.ts';
import { classes, homework } from '../data/classes.ts';
import { lessonApps } from '../data/lessons.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, id, refusal, type Service, success } from '../service.ts';

/** Sweden writes dates as web services do: 2026-03-02. */
const dayFromToday = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('sv');

/** A homework as its notice carries it. */
export function assignment(c: Call, sandbox: Sandbox, wanted: number) {
  const given = homework.find((each) => each.id === wanted);
  if (!given) return null;
  const app = appById(given.app);
  const theme = lessonApps[given.app]?.find((each) => each.id === given.theme);
  const lesson = theme?.lessons.find((each) => each.id === given.lesson);
  const course = classes.find((each) => each.id === given.class);
  const of = series.find((each) => each.id === app?.position.IdSeries);
  const subject = subjects.find((each) => each.Id === app?.position.IdSubject);
  const pictures = `${sandbox.address(c, 'main')}Content/`;
  return {
    Id: given.id,
    IdCourseTheme: given.class,
    IsAssignNew: Number(!given.isRemind),
    IsRemind: Number(given.isRemind),
    Course: { Name: course?.name },
    Teacher: { Name: course?.teacher },
    App: { Id: given.app, Name: app?.name, Url: `${pictures}CoverAllTheme/${given.app}.png` },
    Subject: { Id: subject?.Id, Name: subject?.Name },
    Series: { Id: of?.id, Name: of?.name, Url: `${pictures}images/Series/${of?.id}.png` },
    Theme: { Id: given.theme, Name: theme?.name, Title: theme?.title },
    Lesson: { Id: given.lesson, Name: lesson?.name },
    Created_DateTime: `${dayFromToday(given.given)}T07:30:00`,
    Expired_DateTime: `${dayFromToday(given.due)}T21:00:00`,
  };
}

/** What the home screen asks about online classes. */
export function addClasses(service: Service, sandbox: Sandbox): void {
  service.get('/api/LMSOnlineCourse/infocourse/:class', (c) => {
    const course = classes.find((each) => each.id === id(c, 'class'));
    return course
      ? success(c, { Phone: course.phone, NameCourse: course.name, NameTeacher: course.teacher })
      : refusal(c, 'Không có lớp này.');
  });
  service.get('/api/LMSOnlineCourse/infoAssignHomework/:homework', (c) => {
    const found = assignment(c, sandbox, id(c, 'homework'));
    return found ? success(c, found) : refusal(c, 'Không có bài tập này.');
  });
}
