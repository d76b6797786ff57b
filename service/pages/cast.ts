import { page } from './layout';

/** Stands in for a TV with Google Cast: plays what the app sends, and reports its status a second later. */
export const castPage = () =>
  page(
    'TV with Cast',
    `<p id="title" class="soft">Ready to cast</p>
<p id="volume" class="soft">With sound</p>
<video id="film" playsinline muted style="width: 100%"></video>
<img id="picture" alt="" hidden>
<button id="toggle">Play or pause</button>
<button id="finish">Go to the end</button>
<button id="leave">Turn off</button>
<label><input type="radio" name="mood" value="" checked> Answers after a second</label>
<label><input type="radio" name="mood" value="slow"> Answers after five seconds</label>
<label><input type="radio" name="mood" value="refusing"> Refuses what it is sent</label>
<script>
  const part = (id) => document.getElementById(id);
  const [film, picture] = [part('film'), part('picture')];
  const channel = new BroadcastChannel('orvo-cast');
  const asked = document.querySelector('[name=mood][value="' + new URLSearchParams(location.search).get('mood') + '"]');
  if (asked) asked.checked = true;
  const mood = () => document.querySelector('[name=mood]:checked').value;
  const tell = (word) => setTimeout(() => channel.postMessage(word), mood() === 'slow' ? 5000 : 1000);
  let [state, url, isMuted] = ['idle', undefined, false];
  const status = (hasFinished = false) => (
    { state, hasFinished, position: film.currentTime, duration: film.duration || 0, url, isMuted }
  );
  const tellStatus = (hasFinished) => tell({ type: 'status', status: status(hasFinished) });
  const change = (next, hasFinished) => {
    state = next;
    tellStatus(hasFinished);
  };

  film.onplaying = () => change('playing');
  film.onpause = () => !film.ended && film.src && change('paused');
  film.onended = () => change('idle', true);
  film.onseeked = () => tellStatus();
  setInterval(() => state === 'playing' && !film.hidden && tellStatus(), 1000);

  const takeFilmOut = () => {
    film.removeAttribute('src');
    film.load();
  };
  const commands = {
    load({ contentType, title, subtitle, start, isPaused, ...media }) {
      part('title').textContent = title + ' by ' + subtitle;
      const isPicture = contentType.startsWith('image');
      [picture.hidden, film.hidden] = [!isPicture, isPicture];
      url = media.url;
      change('loading');
      if (isPicture) {
        takeFilmOut();
        picture.src = url;
        change(isPaused ? 'paused' : 'playing');
        return;
      }
      film.src = url;
      film.currentTime = start;
      if (isPaused) film.onloadeddata = () => state === 'loading' && change('paused');
      else film.play();
    },
    play: () => film.hidden ? change('playing') : film.play(),
    pause: () => film.hidden ? change('paused') : film.pause(),
    seek: (seconds) => (film.currentTime = seconds),
    setVolume: (volume) => (part('volume').textContent = (isMuted = !volume) ? 'Muted' : 'With sound'),
    clear() {
      part('title').textContent = 'Ready to cast';
      takeFilmOut();
      picture.hidden = true;
      url = undefined;
      change('idle');
    },
    end: () => leave(),
  };
  const leave = () => {
    film.pause();
    channel.postMessage({ type: 'goodbye' });
    channel.onmessage = null;
    part('title').textContent = 'Turned off';
  };
  channel.onmessage = ({ data: { type, id, command, value } }) => {
    if (type === 'isAnybodyThere') {
      channel.postMessage({ type: 'hello', status: status(film.ended) });
    }
    if (type !== 'command') return;
    const isTaken = command !== 'load' || mood() !== 'refusing';
    if (isTaken) commands[command](value);
    tell({ type: 'answer', id, isTaken });
  };
  part('toggle').onclick = () => commands[state === 'playing' ? 'pause' : 'play']();
  part('finish').onclick = () => (film.currentTime = film.duration);
  part('leave').onclick = leave;
  addEventListener('pagehide', leave);
  channel.postMessage({ type: 'hello', status: status() });
</script>`,
  );
