/*
 * Lists the notices, tracks which of them a user has loaded and opened, and stores the push tokens
 * of his devices. The notices are shared by all users, and the marks live on the owner record.
 * Loading and opening are separate: marking a kind as loaded lowers the count of unloaded ones,
 * while opening a notice leaves that count as it is.
 */
import { appById } from '../data/apps/index.ts';
import { type Notice, notices } from '../data/notices.ts';
import { type Fields, number, text } from '../form.ts';
import { ownerOf } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, refusal, type Service, success } from '../service.ts';
import { languageOf } from './catalogue.ts';
import { assignment } from './classes.ts';

const homeworkKinds = [12, 13];
/**
 * For these kinds `reference` is an app's id.
 */
const isAboutApp = (notice: Notice) => [3, 5, 7].includes(notice.kind);

export function addNotices(service: Service, sandbox: Sandbox): void {
  const picture = (c: Call, notice: Notice) => {
    const content = `${sandbox.address(c, 'main')}Content/`;
    // Here `reference` names a series and not an app.
    if (notice.kind === 2) return `${content}images/Series/${notice.reference}.png`;
    // Notices that belong to neither a series nor an app share one cover.
    return `${content}CoverAllTheme/${isAboutApp(notice) ? notice.reference : 116}.png`;
  };

  service.post('/api/:own/m/notifications', (c) => {
    const owner = ownerOf(sandbox, c.get('fields'));
    const language = languageOf(c);
    return success(
      c,
      notices.map((notice) => ({
        Id: notice.id,
        IdNotification: notice.id,
        TypeReference: notice.kind,
        IdReference: notice.reference,
        ...(isAboutApp(notice) && appById(notice.reference)?.position),
        Title: notice.title[language],
        ContentNotification: notice.text[language],
        ImageUrl: picture(c, notice),
        IsLoaded: Number(owner.loadedNotices.includes(notice.id)),
        IsWatched: Number(owner.openedNotices.includes(notice.id)),
      })),
    );
  });

  service.post('/api/:own/unloaded-notifications/count', (c) => {
    const { loadedNotices } = ownerOf(sandbox, c.get('fields'));
    return success(c, notices.filter((notice) => !loadedNotices.includes(notice.id)).length);
  });

  service.post('/api/:own/m/UpdateLoadedNotifications', (c) => {
    const fields = c.get('fields');
    const { loadedNotices } = ownerOf(sandbox, fields);
    // Without a list no kind matches and nothing is marked.
    const kinds = Array.isArray(fields.ListType) ? fields.ListType.map(number) : [];
    for (const notice of notices) {
      if (kinds.includes(notice.kind) && !loadedNotices.includes(notice.id)) loadedNotices.push(notice.id);
    }
    return success(c, null);
  });

  // The first opening of a notice answers 1, every later one 2.
  service.patch('/api/:own/notifications/watch', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    const notice = notices.find((each) => each.id === number((fields.Notification as Fields | undefined)?.Id));
    if (!notice) return refusal(c, 'Không có thông báo này.');
    // Has to be read before the push below, or no opening would count as the first.
    const isFirst = !owner.openedNotices.includes(notice.id);
    if (isFirst) owner.openedNotices.push(notice.id);
    const app = isAboutApp(notice) ? appById(notice.reference) : undefined;
    // Spreading false or undefined adds nothing, so a part appears only where it applies. Both
    // homework and kind 14 fill `data`, but no kind is in both groups.
    const data = {
      ...(app && { ThemeShortcut: { ...app.position, IdTheme: app.id } }),
      ...(notice.message && { Message: notice.message[languageOf(c)] }),
      ...(homeworkKinds.includes(notice.kind) && { data: assignment(c, sandbox, notice.reference) }),
      ...(notice.kind === 14 && { data: { IdCourseTheme: notice.reference } }),
    };
    return c.json({ code: isFirst ? 1 : 2, data, message: '' });
  });

  service.post('/api/apiaccount/tokennotification', (c) => {
    const fields = c.get('fields');
    const device = text(fields.IdDevice);
    // A device follows its user from account to account.
    for (const owner of Object.values(sandbox.memory.data.owners)) delete owner.pushTokens[device];
    // Must follow the loop, which clears the device from this owner too; the other way round the
    // new token would be lost.
    ownerOf(sandbox, fields).pushTokens[device] = text(fields.TokenNotification);
    return success(c, null);
  });

  service.post('/api/apiaccount/removetokennotification', (c) => {
    const fields = c.get('fields');
    // Only this owner's entry goes; a device he doesn't have changes nothing.
    delete ownerOf(sandbox, fields).pushTokens[text(fields.IdDevice)];
    return success(c, null);
  });
}
