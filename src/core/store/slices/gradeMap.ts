import { defineSlice } from '../defineSlice';

export const gradeMap = defineSlice({ isShow: false }, (on) => ({
  showGradeMap: on('SHOW_GRADE_MAP', (isShow: boolean) => ({ isShow })),
}));
