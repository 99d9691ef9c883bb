/** An app finds its own content in this folder of the services, that of the other app outside of it. */
const external = <Paths extends Record<string, string>>(paths: Paths) =>
  Object.fromEntries(Object.entries(paths).map(([key, path]) => [key, `external/${path}`])) as Record<keyof Paths, string>;

/**
 * Both apps get these without the `external/` folder, so a change here reaches both. A path that
 * ends in “?” waits for its query, and `withId` adds no second one: `shopping/inventory?` with 5
 * becomes `shopping/inventory?id=5`, and `app-info` becomes `app-info?id=5`.
 */
const account = {
  sendOTP: 'account/send-verify-phone',
  loginWithPhoneNumber: 'account/login',
  getAppInfo: 'app-info',
  profile_logout: 'account/logout',
  profile_update_device_token: 'account/update-device-info',
  updateProfileInformation: 'account/update-profile',
  updateAvatar: 'account/update-avatar',
  profile_sendVerifyEmail: 'account/send-verify-email',
  profile_verifyEmail: 'account/verify-email',
  profile_verifyPhoneNumber: 'account/verify-phone',
  threeDayCheckin: '3day-checkin',
  shopping_get_flash_sale: 'shopping/flash-sale',
  shopping_get_shopping_list: 'shopping',
  shopping_get_shopping_list_get_inventory_list: 'shopping/inventory?',
  shopping_purchase_item: 'shopping/purchase-item',
};

/**
 * Outside the folder for `vok` but inside it for `practicetest`: the first asks for
 * `academy/grade?`, the second for `external/academy/grade?`. Take a path from the app's own list,
 * then, and don't write it out by hand.
 */
const tests = {
  practice_test_get_list: 'academy/practice-test',
  practice_test_get_grade_list: 'academy/grade?',
  academy_get_unit_test: 'academy/unittest',
  academy_get_detail_unit_test: 'academy/part?',
};

/**
 * `practicetest` alone has these. `CoursePaths` is built on the keys of `vok`, so code typed with
 * it can't ask for them. They are spread after `tests` into one object, where a key used in both
 * would silently take the path from here.
 */
const studies = {
  academy_get_questions: 'academy/questions?',
  academy_send_result: 'academy/result',
  academy_get_item_list: 'academy/study-lesson?',
  academy_get_study_list: 'academy/study-category',
  academy_get_detail_lesson: 'academy/study-lesson-detail?',
  academy_get_grade: 'academy/grade?',
};

/**
 * The reverse of `tests`: `vok` finds these inside its folder, as `external/vok/topic`, and
 * `practicetest` outside of it, as `vok/topic`. For `practicetest`, `game` is spread after them,
 * so a key that stood in both would lead to the path of the game.
 */
const lessons = {
  vok_topic: 'vok/topic',
  vok_extension: 'vok/ex-activity-list',
  vok_allword: 'vok/all-word',
  vok_vocabulary: 'vok/ex-activity',
  vok_detail: 'vok/videos',
  vok_video_activity: 'vok/video-activity',
  vok_video_activity_list: 'vok/video-activity-list',
  update_progress: 'vok/update-progress',
  vok_submit: 'vok/submit',
  search_word: 'vok/search-word',
};

/** Of a game with levels. No app asks for them yet. */
const game = {
  lucky_wheel_getActiveSkin: 'lucky-wheel/active-skin',
  lucky_wheel_getSkins: 'lucky-wheel/skin',
  lucky_wheel_purchaseSkin: 'lucky-wheel/purchase',
  lucky_wheel_applySkin: 'lucky-wheel/apply-skin',
  lucky_wheel_spin: 'lucky-wheel/spin',
  lucky_wheel_spinAuto: 'lucky-wheel/spin-auto',
  topic_getTopic: 'level?topicId',
  topic_purchaseLesson: 'lesson/purchase',
  topic_get_topic_list: 'topic/more',
  purchaseTopic: 'topic/purchase',
  topic_get_home_topics: 'topic',
  notification_get_notifications: 'notification?',
  notification_update_status: 'notification/update-status',
  notification_delete_notification: 'notification/delete-record',
  listen_to_word_getQuestion: 'question?lessonId=',
  listen_to_word_showHint: 'question/hint',
  lesson_sendResult: 'lesson/save-result',
  lesson_purchaseLesson: 'lesson/purchase',
  fetchQuestions: 'question',
  feedback_submit_feedback: 'feedback/inform',
  my_lesson_add_lesson: 'my-lesson/create',
  my_lesson_get_lessons: 'my-lesson?',
  my_lesson_remove_lessons: 'my-lesson/delete',
  ranking_get_ranking: 'ranking',
};

/** Where each app's services answer, below their address. */
export const ApiPaths = {
  vok: { login: 'external/vok/login', ...account, ...tests, ...external(lessons) },
  practicetest: {
    login: 'external/academy/login',
    ...account,
    ...external({ ...tests, ...studies }),
    ...lessons,
    ...game,
  },
};

/** What every such app can ask for. */
export type CoursePaths = Record<keyof typeof ApiPaths.vok, string>;

/** Some paths end in the "?" before their query. */
export const withId = (path: string, id: number | string): string =>
  `${path}${path.endsWith('?') ? '' : '?'}id=${encodeURIComponent(id)}`;
