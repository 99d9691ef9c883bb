/*
 * Builds a whole HTML document as one string for a web view. Online, the page plays the video and
 * posts its position and length as JSON through `sendScore`, which has to exist as a global there;
 * offline it shows an explanation in two languages. The report of the end carries no times, so
 * `watchedPercent` makes null of it.
 */
import { config } from '@/core';

/**
 * The page that plays one video and tells how far it is. It runs on the content origin; the address reaches it as data.
 * Null for what is no web address.
 */
export function videoPage(address: string): string | null {
  // A word character must follow the slashes, so an empty string and a bare file name give null as
  // well.
  if (!/^https?:\/\/\w/i.test(address)) return null;
  const picture = `${config.BaseUrlVerizizAzirivApi}Content/Mobile/images/warning.gif`;
  // A closing script tag within the address would end the page's script early. The escape is read
  // back by JavaScript as the same character.
  const data = JSON.stringify({ address, picture }).replaceAll('<', '\\u003c');
  // A backtick or a dollar sign with a brace added to the page's script would be taken by this
  // template, not by the page.
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
  body { margin: 0; height: 100vh; display: grid; place-content: center; justify-items: center; overflow: hidden; background: #000; }
  video { display: block; width: 100vw; height: 100vh; }
  p { margin: 0 0 .4em; padding: 0 1em; text-align: center; color: #fff; font: bold 6vh/1.4 system-ui, sans-serif; }
  img { max-height: 40vh; }
</style>
</head>
<body>
<script>
  const { address, picture } = ${data};
  const add = (kind, fields) => document.body.appendChild(Object.assign(document.createElement(kind), fields));
  const explain = (...lines) => {
    for (const textContent of lines) add('p', { textContent });
    add('img', { src: picture, alt: '' });
  };
  if (navigator.onLine) {
    const video = add('video', { controls: true, playsInline: true, disablePictureInPicture: true });
    video.setAttribute('controlslist', 'nodownload nofullscreen');
    video.ontimeupdate = () => sendScore(JSON.stringify({ IsVideo: true, duration: video.duration, currentTime: video.currentTime }));
    video.onended = () => sendScore(JSON.stringify({ IsVideo: true }));
    const onerror = () => {
      video.remove();
      explain('The video could not be loaded. Please try again!', 'Không tải được video. Vui lòng thử lại!');
    };
    video.appendChild(Object.assign(document.createElement('source'), { src: address, type: 'video/mp4', onerror }));
    // Before the first tap a browser may refuse to start anything with sound. "autoplay" would keep Firefox from trying again.
    const play = () => video.play().catch(({ name }) => name === 'NotAllowedError' && setTimeout(play, 300));
    play();
  } else {
    explain('Please connect to the Internet to watch the video.', 'Vui lòng kết nối mạng để xem được video.');
  }
</script>
</body>
</html>`;
}
