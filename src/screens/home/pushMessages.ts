/*
 * Receives push messages and decides what each one does: ask for approval of a sign-in, refresh
 * the unread count, or open the page it speaks of. Messages come in by three ways, which differ
 * only in the flags they give to handleNotification. That method sorts them by their fields and
 * kind, and handleEventNotification then reports the notice to the server as opened, because the
 * answer holds what the way to a class or an app needs.
 */
import {
  AppGlobals,
  config,
  type LoginApprovalRequest,
  NavigationService,
  type NotificationPayload,
  Tab,
  tellUser,
  whenThere,
} from '@/core';
import { keyValue, logger, playOnce, push } from '@/platform';
import { ApiService, whenOnline } from '@/services';
import { openClass, prepareStore } from './notifications/destinations';
import { subjectOf } from './notifications/noticeCategories';

type PushData = Record<string, string>;

/**
 * Fields outside this list stay texts; a listed field that the message lacks stays absent.
 */
const numberFields = ['Id', 'IdNotification', 'TypeReference', 'IdReference', 'IdGrade', 'IdSubject', 'IdSeries'];

const playStar = () => playOnce(`${config.BaseUrlVerizizAzirivApi}Content/Audios/star.mp3`);

/** Push messages carry every value as a text. */
function readPayload(data: PushData): NotificationPayload {
  const entries = Object.entries(data).map(([name, value]) => [name, numberFields.includes(name) ? Number(value) : value]);
  return Object.fromEntries(entries);
}

/** Registers the device for push messages and listens to them: while the app is open, when one is tapped, and to the one that opened it. */
export async function initListenerNotification(): Promise<void> {
  push.start(config.pushAddress);
  // The first call fixes how the message came in, the second takes the message. Nothing awaits the
  // result, since handleNotification logs its own errors.
  const handle = (isForeground: boolean, isOpened?: boolean) => (message: { data: PushData }) =>
    void handleNotification(message.data, isForeground, isOpened);
  AppGlobals.FirebaseNotificationOnNotificationEvent = push.onMessage(handle(true));
  AppGlobals.FirebaseNotificationOnNotificationOpenedEvent = push.onOpened(handle(false, true));
  // isOpened stays false here, so a notice of an app leads to the store when it started the app,
  // but not when it was tapped while the app was running.
  AppGlobals.FirebaseInitialNotification = push.getInitial().then((message) => message && handle(false)(message));

  // The listeners stand by now, so they do not depend on an address or a token.
  if (!config.pushAddress) return;
  const token = await push.getToken();
  if (!token) return logger.info('No push token: notifications are not allowed.');
  keyValue.set('TokenNotification', token);
  await ApiService.updateTokenNotification(token);
}

async function handleNotification(data: PushData, isForeground = false, isOpened = false): Promise<void> {
  try {
    // Requests to approve a sign-in come the same way as notices and are known by these fields, so
    // they are taken out before the kind is read.
    if (data.otp || data.ResponseIpGeolocation) return await askApproval(data as unknown as LoginApprovalRequest);
    const payload = readPayload(data);
    const subject = subjectOf(payload);
    if (isForeground) {
      void AppGlobals.Ref.PelorinMainSc?.UpdateNotificationRedux();
      void playStar();
      // With the app open, a message does not take the user elsewhere. Only homework goes on, and
      // only while the course screen is there to show it.
      if (AppGlobals.Ref.LmsOnlineCourseScreen && subject === 'homework') await handleEventNotification(payload);
      return;
    }
    const leadsOn = subject === 'homework' || subject === 'class' || (subject === 'app' && !isOpened);
    if (leadsOn) await handleEventNotification(payload);
  } catch (error) {
    logger.error('Push message:', error);
  }
}

/** Somebody signs in elsewhere: only the owner of that account is asked. */
async function askApproval(request: LoginApprovalRequest): Promise<void> {
  const account = keyValue.get('IdAccount');
  if (!account || (request.idacc && String(request.idacc) !== account)) return;
  // A message can come before the dialog is mounted, so this waits for it.
  const dialog = await whenThere('DialogConformLogin');
  void playStar();
  dialog.show(request);
}

/** Opens what a push message refers to, once the device is online. */
async function handleEventNotification(payload: NotificationPayload): Promise<void> {
  await whenOnline();
  const answer = await ApiService.UpdateNotificationWatch(payload.Id);
  // With 2 it was opened before, such as by itself on another device.
  if (answer?.code !== 1 && answer?.code !== 2) return tellUser('ErrorInProcessing');

  const subject = subjectOf(payload);
  if (subject === 'homework') return openHomework(Number(payload.IdReference));
  if (subject === 'class') return openCourse(Number(answer.data?.data?.IdCourseTheme));

  NavigationService.popToTop();
  const app = await prepareStore(answer.data?.ThemeShortcut);
  // The server's description comes last and wins over the fields of the message. If app is null,
  // the message's own fields go along alone.
  await AppGlobals.Ref.MainScreen?.changeTab(Tab.Store, 'NOTIFICATION', { ...payload, ...app }, true, 0);
}

function openCourse(Id: number): void {
  const course = AppGlobals.Ref.LmsOnlineCourseScreen;
  // An open course screen is loaded again instead of being opened a second time. Otherwise an
  // answer without a course gives NaN, and nothing opens.
  if (course) void course.load();
  else if (Id) openClass(Id);
}

async function openHomework(assignment: number): Promise<void> {
  const answer = await ApiService.lmsAppApi.getInfoAssignHomework(assignment);
  if (answer?.code !== 1) return;
  const DataAssign = { ...answer.data };
  const { LmsOnlineCourseScreen, DialogNotificationHomework, LMS_HomeWork } = AppGlobals.Ref;
  // Without the course screen the assignment travels along with the navigation. With it, the user
  // stays there and a dialog tells of the homework; the homework list is refreshed only if it
  // belongs to the same course.
  if (!LmsOnlineCourseScreen) return openClass(DataAssign.IdCourseTheme, DataAssign);
  DialogNotificationHomework?.show(DataAssign);
  if (LMS_HomeWork?.props.classInfo?.IdCourseTheme === DataAssign.IdCourseTheme) void LMS_HomeWork.showNotYet();
}
