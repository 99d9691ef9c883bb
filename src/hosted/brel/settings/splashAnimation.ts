/*
 * Plays the animation in the given element; the caller must destroy what comes back.
 */
import lottie from 'lottie-web/build/player/lottie_light';
import animationData from './SplashAnimation.json';

export const playSplash = (container: HTMLElement) => lottie.loadAnimation({ container, animationData });
