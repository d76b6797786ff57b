import { page } from './layout';

/** Takes files from the phone and tells the app, over the functions that it puts into the page, how far they are. */
export const uploadPage = () =>
  page(
    'Upload artworks',
    `<p class="soft">Pictures (JPEG, PNG, GIF) and films (MP4).</p>
<label>Choose files <input type="file" id="files" multiple accept="image/*,video/mp4"></label>
<ul id="list"></ul>
<script>
  const query = new URLSearchParams(location.search);
  const tell = (name, event) => window[name] && window[name](event);
  const post = async (path, fields) => {
    const form = new FormData();
    Object.entries(fields).forEach(([name, value]) => form.append(name, value));
    const token = JSON.parse(localStorage.getItem('ngStorage-token') || 'null');
    const reply = await fetch('/Server/uploads/' + path, { method: 'POST', body: form, headers: token ? { 'X-MyApiTokenHeader': token } : {} });
    if (!reply.ok) throw new Error('The service answered ' + reply.status);
    return reply.json();
  };
  const pause = (time) => new Promise((resolve) => setTimeout(resolve, time));

  async function upload(file, index) {
    const id = Date.now() + '-' + index;
    const { artworkId } = await post('start', { name: file.name, from: query.get('from') || '', artworkId: query.get('artworkId') || '' });
    const extraParams = { artworkId, artwork: { original_work_filename: file.name } };
    tell('updateUploadStart', { upload: { id, extraParams } });
    for (const value of [15, 40, 70, 95]) {
      await pause(250);
      tell('updateUploadProgress', { upload: { id }, value });
    }
    await post('finish', { artworkId, file });
    tell('updateUploadProgress', { upload: { id }, value: 100 });
    tell('updateUploadSuccess', { upload: { id, params: { extraParams } } });
    document.getElementById('list').append(Object.assign(document.createElement('li'), { textContent: file.name + ' has arrived' }));
  }

  document.getElementById('files').onchange = ({ target }) =>
    Promise.all([...target.files].map(upload)).then(() => tell('uploadsFinished'), () => tell('updateUploadError'));
</script>`,
  );
