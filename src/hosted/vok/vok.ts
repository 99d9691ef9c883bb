import { type CourseApp, makeCourseApp } from '@/hosted/course';
import { course } from './actions';
import { watchContent } from './content';

export const vok = makeCourseApp({ name: 'vok', loginPath: 'external/vok/login', slices: { course } });

watchContent(vok as unknown as CourseApp);
