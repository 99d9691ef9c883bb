/*
 * Lists the themes and lessons of the video apps and keeps how far each video was watched. The
 * content is fixed data; the only thing stored is the owner's `watched` record, with the video's
 * id as key. The PUT call writes it, and the progress of themes and videos is worked out from the
 * owner whenever it is asked for.
 */
import { videoApps } from '../data/videoLessons.ts';
import { number } from '../form.ts';
import { ownerOf } from '../owner.ts';
import { themeProgress, videoProgress } from '../progress.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, id, refusal, type Service, success } from '../service.ts';

/** Finds a video with its theme and lesson. */
function find(video: number) {
  // The progress calls name only the video, so the themes of all apps are searched. The first
  // match wins, which needs video ids that are unique across apps.
  for (const theme of Object.values(videoApps).flat()) {
    const lesson = theme.lessons.find((each) => each.video?.id === video);
    if (lesson?.video) return { theme, lesson, video: lesson.video };
  }
  return null;
}

export function addVideoLessons(service: Service, sandbox: Sandbox): void {
  // Built for each request, since the address depends on the call. Theme pictures are named after
  // the theme's id, films and their thumbnails after the lesson's id, not the video's.
  const films = (c: Call) => `${sandbox.address(c, 'mobile')}Content/VideoLessons/`;

  service.post('/api/v2/user/themes/:app/themes', (c) => {
    const owner = ownerOf(sandbox, c.get('fields'));
    // An app without video themes gets an empty list, whereas the lessons call refuses an unknown
    // theme.
    return success(
      c,
      (videoApps[id(c, 'app')] ?? []).map((theme) => ({
        Id: theme.id,
        Name: theme.name,
        Title: theme.title,
        ImageURL: `${films(c)}${theme.id}.png`,
        BackgroundURL: `${films(c)}${theme.id}-bg.png`,
        Progress: themeProgress(theme, owner),
      })),
    );
  });

  service.post('/api/v2/user/themes/:app/themes/:theme/lessons', (c) => {
    const owner = ownerOf(sandbox, c.get('fields'));
    const theme = videoApps[id(c, 'app')]?.find((each) => each.id === id(c, 'theme'));
    if (!theme) return refusal(c, 'Không có chủ đề này.');
    // A lesson without a video stays in the list with empty `Videos`; no lesson has more than one.
    return success(
      c,
      theme.lessons.map((lesson) => ({
        Id: lesson.id,
        Name: lesson.name,
        Videos: lesson.video
          ? [
              {
                Id: lesson.video.id,
                URL: `${films(c)}${lesson.id}.mp4`,
                ThumbnailURL: `${films(c)}${lesson.id}.png`,
                TeacherName: lesson.video.teacher,
                Duration: lesson.video.duration,
                Progress: videoProgress(theme, lesson, owner),
              },
            ]
          : [],
      })),
    );
  });

  service.put('/api/v2/user/lesson-videos/:video/progress', (c) => {
    const fields = c.get('fields');
    const found = find(id(c, 'video'));
    if (!found) return refusal(c, 'Không có video này.');
    const { watched } = ownerOf(sandbox, fields);
    // Only the furthest point counts: after 80, a report of 30 from a second viewing leaves 80.
    watched[found.video.id] = Math.max(watched[found.video.id] ?? 0, number(fields.Duration));
    return success(c, null);
  });

  service.post('/api/v2/user/lesson-videos/:video/progress', (c) => {
    const found = find(id(c, 'video'));
    if (!found) return refusal(c, 'Không có video này.');
    // The same function serves the lesson list, so both calls show the same progress.
    return success(c, videoProgress(found.theme, found.lesson, ownerOf(sandbox, c.get('fields'))));
  });
}
