/*
 * Holds a list of tracks, a position and a chosen track, each replaced by an action of its own.
 */
import type { ClassCDTrack } from '../../types';
import { defineSlice } from '../defineSlice';

interface ClassCDState {
  list: ClassCDTrack[];
  /**
   * Not checked against the list, and neither a new list nor a new `currentTrack` moves it.
   */
  currentIndex: number;
  /** Empty until a track is chosen. */
  currentTrack: Partial<ClassCDTrack>;
}

/** The player of a class CD. */
export const cDRom = defineSlice({ list: [], currentIndex: 0, currentTrack: {} } as ClassCDState, (on) => ({
  updateCDRomList: on('UPDATE_CDRomList', (list: ClassCDTrack[]) => ({ list })),
  SetCDRomCurrentIndex: on('SET_CDRomCurrentIndex', (currentIndex: number) => ({ currentIndex })),
  updateCDRomCurrentTrack: on('UPDATE_CDRomCurrentTrack', (currentTrack: Partial<ClassCDTrack>) => ({ currentTrack })),
}));
