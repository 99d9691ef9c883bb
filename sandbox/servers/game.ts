/*
 * Keeps the player's purse, profile, purchases and unlocked lessons, and answers the requests that
 * read or change them. A handler finds its player by the signed-in name and changes that record in
 * place. Codes sent to a phone or an email address wait in the sandbox's memory until a login or
 * verification takes them. Prices go through `pay`, which takes the whole amount or nothing. The
 * `/mas/` routes count on the check of `hosted.ts` being registered before them, because Hono runs
 * handlers in that order.
 */
import { newCode } from '../accounts.ts';
import { shopItems, topics } from '../data/shop.ts';
import { answerFile, svg } from '../files.ts';
import { text } from '../form.ts';
import { shopPictures } from '../media/shopPictures.ts';
import { nameOfUser, ownerByName } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import type { Call, Service } from '../service.ts';
import type { Player } from '../state/player.ts';

/**
 * An amount left out counts as zero in `pay`, so an offer with neither is free.
 */
interface Price {
  id: number;
  diamond?: number;
  point?: number;
}

/** What a player may say of himself without a code. */
const ownFields = ['firstName', 'lastName', 'address', 'birthday', 'countryCode', 'gender'];
const largestPicture = 5_000_000;
const rewards = [50, 100, 200];

/** The games of the hosted apps: their player, his shop and what he unlocks. The gatekeeper stands in `hosted.ts`. */
export function addGame(service: Service, sandbox: Sandbox): void {
  const playerOf = (c: Call): Player => ownerByName(sandbox, nameOfUser(c)).player;
  // The 400 stands only in the body; the HTTP status stays 200.
  const refuse = (c: Call, message: string) => c.json({ status: 400, message });
  const balances = ({ diamond, point }: Player) => ({ diamond, point });

  const infoOf = (c: Call) => {
    const player = playerOf(c);
    const { profile, picture } = player;
    // The time of the last change gives a new address when the picture changes, so a cached old
    // one isn't shown. Without a picture this has no value and an empty string is sent.
    const avatar = picture && `${sandbox.address(c, 'hosted')}players/${encodeURIComponent(nameOfUser(c))}?${picture.changed}`;
    return {
      userInfo: { id: 1, source: 1, avatar: avatar ?? '', ...balances(player), ...profile },
      fullTestExp: {},
      unreadNotifications: 0,
      topics,
      threeDayCheckin: rewards.map((awardPoint) => ({ awardPoint, awardDiamond: 0 })),
    };
  };

  service.get('/mas/app-info', (c) =>
    c.json({ ...infoOf(c), appCategories: [{ id: 1, name: 'Games' }], appVersion: { android: { minVersion: '0.0.1' } } }),
  );

  /** The control page shows what was sent, under the number or the address. */
  const sendCode = (c: Call, to: string, isRight: boolean) => {
    if (!isRight) return refuse(c, 'We can’t send a code there. Please check what you typed.');
    // A second code for the same number or address replaces the first, which then no longer works.
    sandbox.memory.data.codes[to] = { phone: to, code: newCode(), transaction: '', method: 1, sentAt: Date.now() };
    return c.json({ status: 200, success: true, message: '' });
  };
  const takeCode = (to: string, code: string): boolean => {
    const { codes: sent } = sandbox.memory.data;
    if (!to || !code || sent[to]?.code !== code) return false;
    // A code works once. A wrong guess returns above and leaves it in place for another try.
    delete sent[to];
    return true;
  };
  const wrongCode = 'This code is wrong. Please check it and try again.';

  service.post('/mas/account/send-verify-phone', (c) => {
    const phone = text(c.get('fields').phoneNumber);
    return sendCode(c, phone, /^0\d{8,10}$/.test(phone));
  });
  service.post('/mas/account/send-verify-email', (c) => {
    const email = text(c.get('fields').email);
    return sendCode(c, email, /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email));
  });

  service.post('/mas/account/login', (c) => {
    const { phoneNumber, otpCode } = c.get('fields');
    const phone = text(phoneNumber);
    if (!takeCode(phone, text(otpCode))) return refuse(c, wrongCode);
    playerOf(c).profile.username = phone;
    return c.json({ ...infoOf(c), token: c.req.header('authorization') });
  });

  // Each row gives the route, the request field that names where the code went and the profile
  // field it is saved in; a verified phone number becomes the `username`.
  for (const [path, sentTo, field] of [
    ['verify-phone', 'phoneNumber', 'username'],
    ['verify-email', 'email', 'email'],
  ] as const) {
    service.post(`/mas/account/${path}`, (c) => {
      const fields = c.get('fields');
      const to = text(fields[sentTo]);
      if (!takeCode(to, text(fields.otpCode))) return refuse(c, wrongCode);
      const player = playerOf(c);
      player.profile[field] = to;
      return c.json(balances(player));
    });
  }

  service.put('/mas/account/update-profile', (c) => {
    // Fields outside the list are dropped without a word; the request is refused only if nothing
    // is left.
    const changes = Object.entries(c.get('fields')).filter(([name]) => ownFields.includes(name));
    if (changes.length === 0) return refuse(c, 'This can’t be changed here.');
    const { profile } = playerOf(c);
    for (const [name, value] of changes) profile[name] = text(value).trim().slice(0, 100);
    return c.json(Object.fromEntries(changes.map(([name]) => [name, profile[name]])));
  });

  service.post('/mas/account/update-avatar', async (c) => {
    const file = (await c.req.formData()).get('avatarFile');
    if (!(file instanceof File) || !file.type.startsWith('image/') || file.size > largestPicture)
      return refuse(c, 'Please choose a picture of 5 MB at most.');
    const content = Buffer.from(await file.arrayBuffer()).toString('base64');
    playerOf(c).picture = { type: file.type, content, changed: Date.now() };
    return c.json({ status: 200, message: 'Your new picture has been saved.' });
  });
  service.get('/players/:name', (c) => {
    const { picture } = ownerByName(sandbox, c.req.param('name')).player;
    return picture ? answerFile(c, { type: picture.type, body: Buffer.from(picture.content, 'base64') }) : c.notFound();
  });

  const items = (c: Call) => shopItems.map((item) => ({ ...item, icon: `${sandbox.address(c, 'hosted')}shop/${item.code}.svg` }));
  service.get('/shop/:picture', (c) => {
    const drawing = shopPictures[c.req.param('picture').replace('.svg', '')];
    return drawing ? answerFile(c, svg(drawing)) : c.notFound();
  });
  service.get('/mas/shopping', (c) => c.json({ items: items(c) }));
  service.get('/mas/shopping/flash-sale', (c) => c.json({ items: items(c).slice(1, 2), endsIn: 3600 }));
  service.get('/mas/shopping/inventory', (c) => {
    const [row, maxId] = [Number(c.req.query('row')) || 20, Number(c.req.query('maxId')) || 0];
    // `maxId` is the last id the app already has. With 25 entries and `row` 20, the first answer
    // holds 1 to 20 and `more` is true; `maxId` 20 then gives 21 to 25 and `more` is false.
    const own = playerOf(c).inventory.filter(({ id }) => id > maxId);
    // The entry's own `id` comes last to replace the shop item's, since two entries may be the
    // same item.
    const list = own.slice(0, row).map(({ id, item }) => ({ ...items(c).find((each) => each.id === item), id }));
    return c.json({ list, more: own.length > row });
  });

  /** Takes a price, if the player has it. */
  const pay = (player: Player, { diamond = 0, point = 0 }: Omit<Price, 'id'>): boolean => {
    // Both balances are checked before either is touched, so a refusal costs nothing.
    if (player.diamond < diamond || player.point < point) return false;
    player.diamond -= diamond;
    player.point -= point;
    return true;
  };

  service.post('/mas/shopping/purchase-item', (c) => {
    const item = shopItems.find(({ id }) => id === Number(c.get('fields').id));
    const player = playerOf(c);
    if (!item) return refuse(c, 'The shop no longer has this.');
    if (!pay(player, { diamond: item.price }))
      return c.json({ success: false, message: 'You don’t have enough diamonds for this.' });
    player.point += item.pointPurchase;
    // Ids run 1, 2, 3 and so on as long as entries are only added; taking one out would make this
    // give an id twice, and paging relies on rising ids.
    player.inventory.push({ id: player.inventory.length + 1, item: item.id });
    return c.json({ success: true, message: '' });
  });

  const unlock = (path: string, offered: readonly Price[]) =>
    service.post(`/mas/${path}/purchase`, (c) => {
      const wanted = offered.find(({ id }) => id === Number(c.get('fields').id));
      const player = playerOf(c);
      if (!wanted) return refuse(c, 'This is no longer available.');
      // The path is part of the name, so that topic 3 and lesson 3 are unlocked apart.
      const name = `${path} ${wanted.id}`;
      // Buying again what is already unlocked succeeds and costs nothing.
      if (!player.unlocked.includes(name)) {
        if (!pay(player, wanted))
          return c.json({ success: false, message: 'You don’t have enough for this.', ...balances(player) });
        player.unlocked.push(name);
      }
      return c.json({ success: true, message: '', ...balances(player) });
    });
  unlock('topic', topics);
  // Lessons and exams share one list in which the first match by id wins, so their ids must
  // differ.
  unlock(
    'lesson',
    topics.flatMap(({ lessons, exams }): Price[] => [...lessons, ...exams]),
  );

  service.post('/mas/3day-checkin', (c) => {
    const player = playerOf(c);
    // The date in UTC, so a new day starts at midnight UTC and not at the player's.
    const today = new Date().toISOString().slice(0, 10);
    if (player.claimed.includes(today)) return refuse(c, 'You have already collected today’s reward.');
    // The count of earlier claims picks the reward, so this must come before the push: 50, 100,
    // 200, then 3 % 3 = 0 and 50 again. Missed days don't reset it.
    player.point += rewards[player.claimed.length % rewards.length] ?? 0;
    player.claimed.push(today);
    return c.json({ success: true, ...balances(player) });
  });

  service.post('/mas/feedback/inform', (c) => {
    const { content, questionId } = c.get('fields');
    if (!text(content).trim()) return refuse(c, 'Please write what is wrong.');
    playerOf(c).reports.push({ content: text(content), questionId });
    return c.json({ status: 200, success: true });
  });
}
