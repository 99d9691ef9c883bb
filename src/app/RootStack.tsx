/*
 * Pairs the route names with their components and builds the app's stack navigator from that
 * table. The start screen is imported directly, so it is there with this module; the other screens
 * are wrapped around a dynamic import, with something to draw until their code has come. The
 * table's type demands an entry for every RouteName, so a new route doesn't compile until it has a
 * screen here.
 */
import type { ComponentType, ReactNode } from 'react';
import type { RouteName, ScreenProps } from '@/core';
import { PelorinMainSc } from '@/screens/home';
import { BackArrow, createStack, later as laterPart, ScreenBoundary, Sky } from '@/widgets';

/**
 * Ties a component to the props of its own route, so the table refuses a screen that expects those
 * of another.
 */
type Screen<Name extends RouteName> = ComponentType<ScreenProps<Name>>;

/** The way back is there before a screen's code, which may take its time on a slow network. */
const Coming = () => <BackArrow isLate />;
/**
 * Props are inferred from what load resolves to, which keeps each screen's own type. A screen that
 * shouldn't begin with the back arrow passes its own Before, as two do with Sky.
 */
const later = <Props extends object>(load: () => Promise<ComponentType<Props>>, Before: ComponentType = Coming) =>
  laterPart(load, Before);

/** Every route of the app with its screen; the first one is the start screen. */
const screens: { [Name in RouteName]: Screen<Name> | ComponentType } = {
  PelorinMainSc,
  KetPracticeSc: later(() => import('@/viewers/readers').then(({ KetPracticeSc }) => KetPracticeSc)),
  OnlineCourse: later(() => import('@/screens/OnlineCourse').then(({ OnlineCourse }) => OnlineCourse)),
  FarvanesScreen: later(() => import('@/hosted/farvanes').then(({ FarvanesScreen }) => FarvanesScreen)),
  VOK_Screen: later(() => import('@/hosted/vok').then(({ VokScreen }) => VokScreen), Sky),
  WnScreen: later(() => import('@/hosted/wordnook').then(({ WnScreen }) => WnScreen)),
  PrTScreen: later(() => import('@/hosted/practicetest').then(({ PracticeTestScreen }) => PracticeTestScreen), Sky),
  brelScreen: later(() => import('@/hosted/brel').then(({ BrelScreen }) => BrelScreen)),
  glimraScreen: later(() => import('@/hosted/glimra').then(({ GlimraScreen }) => GlimraScreen)),
  LmsOnlineCourseSc: later(() => import('@/screens/lms').then(({ LmsOnlineCourseScreen }) => LmsOnlineCourseScreen)),
  LMSScreen: later(() => import('@/screens/lms').then(({ LMSScreen }) => LMSScreen)),
  BookTemplateSC: later(() => import('@/viewers/pagebook').then(({ BookTemplateSC }) => BookTemplateSC)),
  FlashSc: later(() => import('./FlashScreen').then(({ FlashScreen }) => FlashScreen)),
  eWBSc: later(() => import('@/viewers/pagebook').then(({ eWBSc }) => eWBSc)),
  CDRomScreenSc: later(() => import('@/viewers/readers').then(({ CDRomScreenSc }) => CDRomScreenSc)),
  RatingApp: later(() => import('@/screens/rating').then(({ RatingApp }) => RatingApp)),
  ContentSc: later(() => import('@/viewers/lesson').then(({ ContentSc }) => ContentSc)),
  FileSc: later(() => import('@/viewers/readers').then(({ FileSc }) => FileSc)),
  GameScreenSc: later(() => import('@/viewers/lesson').then(({ GameScreenSc }) => GameScreenSc)),
  BookSc: later(() => import('@/viewers/readers').then(({ BookSc }) => BookSc)),
  CheckupSc: later(() => import('@/viewers/readers').then(({ CheckupSc }) => CheckupSc)),
};

/**
 * Made once, outside the component: a navigator created while rendering would be a new component
 * type each time, and React would mount all screens afresh.
 */
const Stack = createStack();

/**
 * The layout gives each screen a boundary of its own, which gets onScreenError as its handler.
 */
export function RootStack({ onScreenError }: { onScreenError(error: unknown): void }) {
  return (
    <Stack.Navigator
      initialRouteName="PelorinMainSc"
      screenLayout={({ children }: { children: ReactNode }) => (
        <ScreenBoundary onError={onScreenError}>{children}</ScreenBoundary>
      )}
    >
      {Object.entries(screens).map(([name, screen]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen as ComponentType<object>}
          // The start screen has headings only once the store has answered.
          options={{ title: name === 'PelorinMainSc' ? 'Pelorin' : undefined }}
        />
      ))}
    </Stack.Navigator>
  );
}
