import { page } from './layout';

/** What both pages need: the app's session, which it puts into the page's storage, and the app's functions. */
const SERVICE_CALLS = `
  const query = new URLSearchParams(location.search);
  const tell = (name, event) => window[name] && window[name](event);
  const post = async (path, fields) => {
    const form = new FormData();
    Object.entries(fields).forEach(([name, value]) => form.append(name, value));
    const token = JSON.parse(localStorage.getItem('ngStorage-token') || 'null');
    const reply = await fetch('/Server/uploads/' + path, { method: 'POST', body: form, headers: token ? { 'X-MyApiTokenHeader': token } : {} });
    const answer = await reply.json();
    if (!reply.ok || answer.errors) throw new Error(answer.errors || 'The service answered ' + reply.status);
    return answer;
  };`;

/**
 * Takes files from the phone and tells the app, over the functions that it puts into the page, how far they are.
 * A file with "fails" in its name breaks on the way, one with "slow" takes half a minute.
 */
export const uploadPage = () =>
  page(
    'Upload artworks',
    `<p class="soft">Pictures (JPEG, PNG, GIF) and films (MP4).</p>
<label>Choose files <input type="file" id="files" multiple accept="image/*,video/mp4"></label>
<button id="cloud">From a cloud storage</button>
<a class="button" href="/site/terms/">Terms of Use</a>
<ul id="list"></ul>
<script>${SERVICE_CALLS}
  const pause = (time) => new Promise((resolve) => setTimeout(resolve, time));
  const write = (text) => document.getElementById('list').append(Object.assign(document.createElement('li'), { textContent: text }));

  async function upload(file, index) {
    const id = Date.now() + '-' + index;
    const { artworkId } = await post('start', { name: file.name, from: query.get('from') || '', artworkId: query.get('artworkId') || '' });
    const extraParams = { artworkId, artwork: { original_work_filename: file.name } };
    tell('updateUploadStart', { upload: { id, extraParams } });
    for (const value of [15, 40, 70, 95]) {
      await pause(file.name.includes('slow') ? 8000 : 250);
      if ((await post('state', { artworkId })).status === 'UPLOAD_ABORTED') return write(file.name + ' was cancelled');
      if (value === 70 && file.name.includes('fails')) throw new Error('The connection broke');
      tell('updateUploadProgress', { upload: { id }, value });
    }
    await post('finish', { artworkId, file });
    tell('updateUploadProgress', { upload: { id }, value: 100 });
    tell('updateUploadSuccess', { upload: { id, params: { extraParams } } });
    write(file.name + ' has arrived');
  }

  const send = (files) =>
    Promise.allSettled([...files].map((file, index) => upload(file, index).catch((error) => { tell('updateUploadError'); throw error; })))
      .then(() => tell('uploadsFinished'));
  const input = document.getElementById('files');
  // Otherwise browsers ignore the same file when it is chosen again, after a failure.
  input.onclick = () => { input.value = ''; };
  input.onchange = () => send(input.files);
  document.getElementById('cloud').onclick = () => window.open('/cloud-storage');
  addEventListener('message', ({ origin, data }) => { if (origin === location.origin && data.fromCloud) send([data.fromCloud]); });
</script>`,
  );

/** The window of a cloud storage: returns a picture and closes itself. */
export const cloudWindow = () =>
  page(
    'Cloud storage',
    `<button class="main" id="pick">Take "From the cloud.png"</button>
<script>
  document.getElementById('pick').onclick = () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 800, height: 600 });
    const pen = canvas.getContext('2d');
    pen.fillStyle = '#7fb2d9';
    pen.fillRect(0, 0, 800, 600);
    canvas.toBlob((picture) => {
      if (window.opener) window.opener.postMessage({ fromCloud: new File([picture], 'From the cloud.png', { type: 'image/png' }) }, location.origin);
      window.close();
    });
  };
</script>`,
  );

/** Brings the tokens of a connected wallet into the vault. */
export const importPage = () =>
  page(
    'Import from your wallet',
    `<p class="soft" id="wallet"></p>
<button class="main" id="import">Import</button>
<script>${SERVICE_CALLS}
  const address = query.get('address') || '';
  document.getElementById('wallet').textContent = address || 'No wallet is connected.';
  document.getElementById('import').onclick = () =>
    post('import', { address }).then(({ artworkId }) => {
      tell('filestackUploadFinished', { artworkId });
      tell('filestackUploadsFinished');
    }, () => tell('filestackUploadError'));
</script>`,
  );
