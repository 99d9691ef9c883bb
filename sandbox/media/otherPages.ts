/*
 * Builds whole HTML documents as strings for the places around the lessons: a map, plain signs, a
 * privacy text, a support chat, a classroom and places on a river. They all pass through `frame`,
 * which adds the letters and base style. Pages with fixed content are built once, when the module
 * loads; `mapPage` and `placePage` build theirs on each call. The chat keeps its messages as a
 * JSON list under `chat` in the browser's storage, shows them again on loading, and asks every 100
 * ms for `tranferDataMobile` until it can report once that it is ready.
 */
import { fonts, palette as p } from './kit.ts';
import { pageLetters } from './letters.ts';
import { type Scene, scene, scenery } from './scenes.ts';
import { type Thing, things } from './things.ts';

/**
 * The page's own `style` comes after the shared rules, so it wins where both are equally specific.
 * The script stands after the content, because it looks up elements as soon as it runs; without a
 * script no element is written for it. All parts are inserted as they stand, so they have to be
 * finished HTML, CSS or JavaScript.
 */
const frame = (title: string, style: string, content: string, script = '') =>
  `<!doctype html><html lang="vi"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title><style>${pageLetters}*{box-sizing:border-box;margin:0}body{font-family:${fonts};color:${p.ink}}${style}</style></head><body>${content}${script ? `<script>${script}</script>` : ''}</body></html>`;

/** A town map drawn for any place: only its pin and its numbers are true. */
export function mapPage(query: string): string {
  // Latitude comes first. Parts after the second are ignored, and without a comma `longitude` is
  // undefined.
  const [latitude, longitude] = query.split(',').map(Number);
  // Both numbers have to be finite, otherwise the label stays empty and the map is shown without
  // it. "16.4637,107.5909" becomes "16.464, 107.591".
  const place =
    Number.isFinite(latitude) && Number.isFinite(longitude) ? `${latitude?.toFixed(3)}, ${longitude?.toFixed(3)}` : '';
  // The same path is drawn twice: grey and 3 wider, then white on top, which leaves an edge of 1.5
  // on both sides. A width of 16 thus lies on a grey line of 19. As each road is a finished pair,
  // a later road covers the edges of an earlier one where they cross.
  const road = (path: string, width: number) =>
    `<path d="${path}" fill="none" stroke="#d9dfe6" stroke-width="${width + 3}"/><path d="${path}" fill="none" stroke="#fff" stroke-width="${width}"/>`;
  // The pin stands at the same point of the drawing for every query, just where the two wide roads
  // meet at 330, 160; the query changes nothing but the label. `slice` lets the drawing fill a
  // window of any shape by cutting off what sticks out, evenly on both sides, so the pin near the
  // middle stays in view in windows of ordinary shape. The order inside is ground, water, parks,
  // roads, pin, since later shapes cover earlier ones.
  return frame(
    'Bản đồ',
    'html,body{height:100%}svg{position:fixed;inset:0;width:100%;height:100%}p{position:fixed;right:8px;bottom:6px;font-size:11px;background:#ffffffcc;padding:1px 6px;border-radius:6px}',
    `<svg viewBox="0 0 600 340" preserveAspectRatio="xMidYMid slice"><rect width="600" height="340" fill="#eef1ec"/><path d="M0 250Q160 190 250 260T600 220V340H0z" fill="#a9dcf5"/><path d="M60 40q70 -30 110 20q20 60 -50 70q-80 -10 -60 -90zM430 60q80 -20 90 40q-10 50 -70 40q-50 -20 -20 -80z" fill="#c4e6bb"/>${road('M-10 150Q200 120 330 160T610 120', 16)}${road('M300 -10Q280 120 330 160T400 350', 14)}${road('M120 -10L180 145L90 350', 8)}${road('M470 -10L450 140L520 350', 8)}<path d="M330 165q-30 -34 -30 -56a30 30 0 0 1 60 0q0 22 -30 56z" fill="${p.coral}"/><circle cx="330" cy="108" r="11" fill="#fff"/></svg><p>${place}</p>`,
  );
}

/** One thing, its name and a sentence, in the middle of the page. */
const signPage = (title: string, thing: Thing, ground: string, text: string): string =>
  frame(
    title,
    `body{min-height:100vh;display:grid;place-content:center;justify-items:center;gap:16px;background:${ground};text-align:center;padding:24px}svg{width:150px}`,
    `<svg viewBox="0 0 100 100">${things[thing]}</svg><h1>${title}</h1><p>${text}</p>`,
  );

/**
 * The second argument is a key of `things`, and its drawing fills a square of 100 units. The
 * result is a finished string, not a function, so every use shares the same page.
 */
export const storePage = signPage('Pelorin', 'rocket', '#e8f6fd', 'Bạn đang dùng phiên bản mới nhất.');

/** What the publisher of the vocabulary course shows elsewhere. */
export const publisherPage = signPage('Farvane House', 'kite', '#e8f7ef', 'Our readers write to us here.');
export const publisherFilms = signPage('Farvane House Films', 'screen', '#eeedfb', 'New films come out every Friday.');

/**
 * `frame` marks the document as Vietnamese, so the English paragraph carries its own `lang`; a
 * screen reader would otherwise read it with the wrong voice.
 */
export const privacyPage = frame(
  'Chính sách bảo mật',
  'body{max-width:640px;margin:auto;padding:24px;line-height:1.6}h1{margin-bottom:12px}p{margin-bottom:12px}',
  `<h1>Chính sách bảo mật</h1><p>Những từ bạn tìm và lưu chỉ nằm trên máy của bạn.</p><p>Pelorin không gửi chúng cho ai khác.</p><p lang="en">The words you look up and save stay on your own device. Pelorin sends them to nobody.</p>`,
);

/** Support chat: the page tells the app around it that it is there, then keeps what is written. */
export const chatPage = frame(
  'Hỗ trợ trực tuyến',
  `html,body{height:100%}body{display:flex;flex-direction:column;background:#f1f8fc}header{height:35px;flex:none;display:flex;align-items:center;background:#7b7c79;color:#fff}
.mde-btn-wrapper{width:61px;height:35px;border:0;background:none;color:#fff;font-size:20px;font-weight:700}
ol{flex:1;overflow:auto;list-style:none;padding:16px;display:flex;flex-direction:column;gap:10px}li{max-width:82%;padding:10px 14px;border-radius:18px;background:#fff;align-self:flex-start;font-size:16px;line-height:1.4;overflow-wrap:anywhere}li.own{background:${p.blue};color:#fff;align-self:flex-end}
form{display:flex;gap:8px;padding:10px;background:#fff}input{flex:1;min-width:0;font:inherit;font-size:16px;padding:10px 14px;border:2px solid #cfe6f3;border-radius:22px}form button{font:inherit;font-weight:800;border:0;border-radius:22px;padding:0 18px;background:${p.orange};color:#fff}`,
  `<header><button class="mde-btn-wrapper" aria-label="Xoá cuộc trò chuyện" id="clear">↺</button><button class="mde-btn-wrapper" aria-label="Đóng">×</button></header>
<ol aria-live="polite"><li>Xin chào! Pelorin có thể giúp gì cho bạn?</li></ol>
<form><input name="text" aria-label="Tin nhắn" placeholder="Viết tin nhắn…" autocomplete="off"><button>Gửi</button></form>`,
  `const list = document.querySelector('ol'), form = document.querySelector('form');
const add = (text, own) => { const item = document.createElement('li'); item.textContent = text; if (own) item.className = 'own'; list.append(item); item.scrollIntoView(); };
// A frame may be denied any storage: the chat then lasts as long as the page.
const storage = (() => { try { return localStorage; } catch { return null; } })();
const kept = JSON.parse(storage?.getItem('chat') ?? '[]');
kept.forEach((text) => add(text, true));
form.addEventListener('submit', (event) => {
  event.preventDefault();
  const text = form.text.value.trim();
  if (!text) return;
  form.reset();
  add(text, true);
  kept.push(text);
  storage?.setItem('chat', JSON.stringify(kept));
  setTimeout(() => add('Đây là bản dùng thử: tin nhắn của bạn chỉ được lưu trên máy này.'), 700);
});
document.getElementById('clear').onclick = () => { storage?.removeItem('chat'); location.reload(); };
const greet = setInterval(() => { if (!window.tranferDataMobile) return; clearInterval(greet); tranferDataMobile(JSON.stringify({ ready: true })); }, 100);`,
);

/** Where lessons are held online. Its icon is the picture beside it. */
export const classroomPage = signPage(
  'Phòng học 3A',
  'school',
  '#fff4dc',
  'Cô Lan sẽ mở cửa đúng giờ. Em chờ một chút nhé!',
).replace('<title>', '<link rel="icon" href="classroom/icon.svg"><title>');

/**
 * What `placePage` needs for one page, together with a flag that leaves the HTML as it is. In
 * `linkedPlaces` the key is the full file name with its ending, and it may contain a space, so it
 * has to be matched after any URL decoding.
 */
interface LinkedPlace {
  /**
   * Serves as document title and as heading, and its length goes into the drawing as well.
   */
  name: string;
  /**
   * Becomes a single paragraph.
   */
  text: string;
  scene: Scene;
  /**
   * `placePage` does not take this field, so whoever delivers the page has to act on it.
   */
  mayBeFramed: boolean;
}

/** Pages that users may pin to their books, by their file's name. */
export const linkedPlaces: Record<string, LinkedPlace> = {
  'SongHuong.html': {
    name: 'Sông Hương',
    text: 'Dòng sông chảy êm qua thành phố Huế. Chiều đến, thuyền rồng chở khách đi nghe hò.',
    scene: scene('river', ['boat', 54, 50, 62], ['lotus', 20, 70, 20]),
    mayBeFramed: true,
  },
  'Cho Noi.html': {
    name: 'Chợ Nổi',
    text: 'Chợ họp trên sông từ lúc mặt trời mọc. Ghe nào bán gì thì treo thứ ấy lên cây sào.',
    scene: scene('river', ['marketBoat', 42, 44, 66], ['boatTrip', 76, 54, 46]),
    mayBeFramed: true,
  },
  'RungTram.html': {
    name: 'Rừng Tràm',
    text: 'Mùa nước nổi, xuồng nhỏ lướt trên thảm bèo xanh giữa tiếng chim gọi đàn.',
    scene: scene('stream', ['bird', 24, 22, 22], ['bird', 80, 30, 16], ['boatTrip', 52, 60, 56]),
    mayBeFramed: false,
  },
};

/**
 * The length of the name is the last number given to `scenery`, so a new name can alter the
 * picture too. `replace` with a plain string changes the first match alone, which is the outer
 * `<svg`; drawings nested inside keep their own settings. With `slice` the scene of 1280 by 640
 * covers the full width at 52vh, cut at its edges instead of standing between empty bars.
 */
export const placePage = ({ name, text, scene }: LinkedPlace): string =>
  frame(
    name,
    `body{min-height:100vh;background:#fffdf6}figure svg{display:block;width:100%;height:52vh}main{max-width:640px;margin:auto;padding:24px}h1{font-size:34px;line-height:1.2;margin-bottom:10px}p{font-size:19px;line-height:1.5}`,
    `<figure>${scenery(scene, 1280, 640, name.length).replace('<svg', '<svg preserveAspectRatio="xMidYMid slice"')}</figure><main><h1>${name}</h1><p>${text}</p></main>`,
  );
