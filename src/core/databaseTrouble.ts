import { onDatabaseTrouble } from '@/platform';
import { AppGlobals } from './AppGlobals';
import { tellText } from './tellUser';

/** What each trouble means to the user, in English and Vietnamese. */
const advice = {
  full: [
    'The device is full. Free some space, then open the app again: until then nothing new is kept.',
    'Thiết bị đã hết dung lượng. Hãy giải phóng bộ nhớ rồi mở lại ứng dụng, nếu không dữ liệu mới sẽ không được lưu.',
  ],
  broken: [
    'The data on this device can’t be read. Open the app again; if this stays, delete this site’s data in the browser’s settings.',
    'Không đọc được dữ liệu trên thiết bị. Hãy mở lại ứng dụng; nếu vẫn lỗi, hãy xoá dữ liệu của trang này trong cài đặt trình duyệt.',
  ],
  renewed: [
    'Some data on this device was damaged: what could be read is kept, and the rest comes back from the server.',
    'Một phần dữ liệu trên thiết bị đã bị hỏng: những gì còn đọc được vẫn được giữ, phần còn lại sẽ được tải lại từ máy chủ.',
  ],
  // A browser without any room left says no more than a private window does.
  unavailable: [
    'This browser keeps no data for the app. Free some space on the device, leave private browsing or use another browser.',
    'Trình duyệt này không lưu dữ liệu cho ứng dụng. Hãy giải phóng bộ nhớ thiết bị, thoát chế độ ẩn danh hoặc dùng trình duyệt khác.',
  ],
} as const;

/** Without its database the app loses what a pupil does: say so at once. */
export function watchDatabase(): () => void {
  return onDatabaseTrouble(({ trouble }) => {
    if (trouble) tellText(advice[trouble][AppGlobals.Language], 'Warning');
  });
}

/** Why this browser brings nothing that the app keeps in its database; null where it does. */
export function findNoDatabase(): string | null {
  let isMissing = false;
  const leave = onDatabaseTrouble(({ trouble }) => {
    isMissing = trouble === 'unavailable';
  });
  leave();
  return isMissing ? advice.unavailable[AppGlobals.Language] : null;
}
