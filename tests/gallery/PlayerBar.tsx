import { useEffect } from 'react';
import { makeNotices, settingsOf } from '@/hosted/kit';
import { apps } from './apps';

const { Game } = apps;
export const notices = makeNotices(Game.DeviceUtils);

/** Asks the server who plays: its balances hold, whatever was shown before. */
export function startPlayer(): void {
  if (!Game.OrvoHelper.getToken()) Game.OrvoHelper.setToken(`${settingsOf('galleryGame').SECRET_KEY}###gallery`);
  Game.actions.auth.syncData(() => {});
}

/** The player, as the app's store knows him. */
export function PlayerBar() {
  const player = Game.use((state) => state.auth.userInfo);
  useEffect(() => {
    if (!Game.store.getState().auth.userInfo) startPlayer();
  }, []);
  return (
    <section className="player" aria-label="Player">
      {player?.avatar ? <img src={player.avatar} alt="" /> : <i aria-hidden="true">{player?.firstName?.slice(0, 1)}</i>}
      <b>{player?.firstName ?? '…'}</b>
      <span>{player?.diamond ?? 0} diamonds</span>
      <span>{player?.point ?? 0} points</span>
    </section>
  );
}
