import { config } from '@/core';
import type { Picture } from '@/img/AppStore';

const remote = (name: string, width: number, height: number): Picture => ({
  src: `${config.BaseUrlVerizizAzirivApi}Content/images/Mobile/LmsOnlineCourse/${name}.png`,
  width,
  height,
});

/** Pictures of the online course, which come from the server. */
export const LmsImages = {
  class: remote('class', 50, 50),
  teacherIcon: remote('teachericon', 20, 26),
};
