import { makeCourseApp } from '@/hosted/course';

export const practiceTest = makeCourseApp({ name: 'practicetest', loginPath: 'external/academy/login', slices: {} });
