import { config } from '@/core';

declare module '@/core/config' {
  interface Settings {
    /** Of the maker of courses and practice tests: his web site, without a slash at the end, and two of its pages. */
    makerSite?: string;
    FAQs?: string;
    Privacy_Policy?: string;
  }
}

export const Constants = {
  Common: {
    /** Milliseconds after which a new code can be asked for. */
    TIME_RESEND_OTP: 30_000,
    // What a player is short for.
    Popup_Enough_Coin_Type_Skin_Wheel: 1,
    Popup_Enough_Coin_Type_Spin_Wheel: 2,
    Popup_Enough_Coin_Type_Topic: 3,
    Popup_Enough_Coin_Type_Exam: 4,
    Popup_Enough_Coin_Type_Game: 5,
    Popup_Enough_Coin_Type_Lesson: 6,
  },
  /** Read when they are needed, as all settings. */
  Settings: {
    get FAQs() {
      return config.FAQs;
    },
    get Privacy_Policy() {
      return config.Privacy_Policy;
    },
  },
} as const;
