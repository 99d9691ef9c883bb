/** A look into the running services: sent codes, requests, and a form for push messages. It reads the same calls that tests use. */
export const controlPage = `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>Pelorin sandbox</title>
<style>
*{box-sizing:border-box}
body{margin:0 auto;max-width:1100px;padding:24px;font:15px/1.5 'Nunito','Segoe UI',Roboto,sans-serif;color:#2b3a55;background:#eef8fd}
h1{margin:0;font-size:26px}h2{margin:0 0 12px;font-size:17px}
header{display:flex;align-items:center;justify-content:space-between;gap:16px;margin-bottom:20px}
main{display:grid;gap:20px;grid-template-columns:repeat(auto-fit,minmax(320px,1fr))}
section{background:#fff;border-radius:18px;padding:18px 20px;box-shadow:0 2px 0 #d5e9f4;min-width:0}
section.wide{grid-column:1/-1}
button{font:inherit;font-weight:700;border:0;border-radius:12px;padding:9px 16px;background:#0598d8;color:#fff;cursor:pointer}button.plain{background:#dff1fa;color:#0b5c8a}
label{display:block;font-weight:700;margin-bottom:10px}input,textarea{display:block;width:100%;margin-top:3px;font:inherit;padding:8px 10px;border:2px solid #d5e9f4;border-radius:10px}textarea{font:13px/1.4 monospace;height:74px}
table{width:100%;border-collapse:collapse}td{padding:6px 8px 6px 0;border-top:1px solid #e6f1f7;vertical-align:top}
.code{font:700 22px/1 monospace;letter-spacing:2px}.log{max-height:460px;overflow:auto}.log td{font:13px/1.4 monospace;overflow-wrap:anywhere}
.empty{color:#6b7c93}output{margin-left:10px}
</style></head><body>
<header><h1>Pelorin sandbox</h1><button class="plain" id="reset">Back to the sample content</button></header>
<main>
<section><h2>Sign-in codes</h2><div id="codes"></div></section>
<section><h2>Push message</h2><form id="push">
<label>Title<input name="title" value="Pelorin"></label>
<label>Text<input name="body" value="Cô Lan vừa giao bài mới."></label>
<label>Data<textarea name="data" spellcheck="false">{ "Id": "9005", "TypeReference": "12", "IdReference": "5001" }</textarea></label>
<button>Send</button><output></output></form></section>
<section><h2>Servers</h2><table id="servers"></table></section>
<section class="wide"><h2>Requests</h2><div class="log"><table id="requests"></table></div></section>
</main>
<script>
const part = (id) => document.getElementById(id);
const ask = async (call, body) => (await fetch('/control/' + call, body === undefined ? {} : { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) })).json();
const fill = (place, rows, empty) => {
  place.replaceChildren(...rows.map((cells) => {
    const row = document.createElement('tr');
    row.append(...cells.map(([text, style]) => { const cell = document.createElement('td'); cell.textContent = text; if (style) cell.className = style; return cell; }));
    return row;
  }));
  if (!rows.length) { const note = document.createElement('p'); note.className = 'empty'; note.textContent = empty; place.append(note); }
};
const codes = document.createElement('table');
part('codes').append(codes);
let seen = '';
const look = async () => {
  const [sent, requests] = await Promise.all([ask('codes'), ask('requests')]);
  const state = sent.map((each) => each.code) + '/' + requests.length;
  if (state === seen) return;
  seen = state;
  fill(codes, sent.map(({ phone, code }) => [[phone], [code, 'code']]), 'None yet: ask for one in the app.');
  fill(part('requests'), requests.slice(-200).reverse().map(({ server, method, path }) => [[server], [method], [path]]), 'None since the last reset.');
};
ask('servers').then((servers) => fill(part('servers'), servers.map(({ name, address }) => [[name], [address]]), ''));
part('reset').onclick = () => ask('reset', null).then(look);
part('push').onsubmit = async (event) => {
  event.preventDefault();
  const form = event.target, note = form.querySelector('output');
  try {
    const { receivers } = await ask('push', { title: form.title.value, body: form.body.value, data: JSON.parse(form.data.value || '{}') });
    note.textContent = receivers === 1 ? 'One app has got it.' : receivers + ' apps have got it.';
  } catch { note.textContent = 'The data is no JSON.'; }
};
look();
setInterval(look, 2000);
</script></body></html>`;
