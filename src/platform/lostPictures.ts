import { network } from './network';

/** What a break of the network has taken of the pictures on the page comes after it, wherever they stand. */
export function watchPictures(): void {
  const bringAfterBreak = ({ target: image }: Event) => {
    if (!(image instanceof HTMLImageElement)) return;
    network.afterBreak(() => {
      const isLost = image.isConnected && image.complete && image.naturalWidth === 0;
      if (!isLost) return;
      // Whoever hides the browser's sign of a broken picture does so for each failure.
      image.style.visibility = '';
      image.setAttribute('src', image.src);
    });
  };
  document.addEventListener('error', bringAfterBreak, true);
}
