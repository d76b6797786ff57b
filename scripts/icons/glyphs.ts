/*
 * Builds a record from icon names to filled outlines, all drawn at once when the function is
 * called. The pen's methods do the drawing: they turn icons from two libraries, path data written
 * here and the logo's measures into Paths on a grid 24 units high. The small helpers come first,
 * because the record uses their results under several names. The font build then takes the keys as
 * file names and as keys for character codes, and scales each Path to the font's size. A renamed
 * key therefore counts as a new icon and gets a new code.
 */
import type { Path } from 'canvaskit-wasm';
import {
  siAndroid,
  siApple,
  siAppletv,
  siBehance,
  siDribbble,
  siEthereum,
  siFacebook,
  siInstagram,
  siOpensea,
  siTumblr,
  siX,
} from 'simple-icons';

import { LOGO } from './logo';
import type { Pen } from './pen';

/** The drawing of every icon, under the name that the app uses. */
export function drawGlyphs({
  area,
  brand,
  cut,
  icon,
  inverse,
  join,
  line,
  move,
  off,
  over,
  solid,
  television,
}: Pen) {
  // Returns a circle as path data, not as a Path, so that it can be drawn by `area` or `line` or
  // be set inside longer data. It takes two half circles, as an SVG arc that ends where it starts
  // draws nothing. `ring(12, 22.3, 0.5)` goes from 11.5 to 12.5 and back.
  const ring = (x: number, y: number, r: number) =>
    `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  // Marks a mode as switched on with a dot below the icon. The scale of 0.92 with 0.96 added keeps
  // x = 12 in the middle, while y = 12 rises to 10.44 to make room. `area` adds half a line width
  // around the dot, so its radius is 0.5 + 0.875 = 1.375 and it ends at 23.675, just inside the
  // grid.
  const onDot = (name: string) => join(move(icon(name), 0.92, 0.96, -0.6), area(ring(12, 22.3, 0.5)));

  // The order matters: the dot is in front, and `over` cuts it out of the ring with a gap of one
  // unit. The dot's radius grows by half a line width, from 1.9 to 2.775, so the cut has a radius
  // of 3.775.
  const logo = over(line(LOGO.ring, LOGO.ringWidth), area(ring(LOGO.dot.x, LOGO.dot.y, LOGO.dot.radius)));
  // Strokes of neighbouring parts overlap, and `join` merges them into one outline. That is needed
  // because the font's winding is worked out from how contours lie inside each other, which
  // crossing contours would upset.
  const wordmark = join(
    line(
      `${ring(7.2, 12, 5.2)}M17.4 17.3V6.7M17.4 12.4c0-3.4 1.9-5.4 5-5.4M25.6 6.9L30 17.1L34.4 6.9${ring(42.2, 12, 5.2)}`,
      2.7,
    ),
  );

  // Several names may share a drawing, as the three plain checks do, yet each gets its own code.
  // Names that differ only in case would overwrite each other's files on some systems. A library
  // icon that doesn't exist throws and stops the build. Marks added to a monitor are centred near
  // 12 10, the middle of its screen, where `television` puts a brand too: size 10 is scaled by
  // 10/24 and moved to 7 5.
  const glyphs: Record<string, Path> = {
    // Arrows and marks
    'arrow-right': icon('arrow-right'),
    'chevron-down': icon('chevron-down'),
    'chevron-left': icon('chevron-left'),
    'chevron-right': icon('chevron-right'),
    'chevron-up': icon('chevron-up'),
    'rounded-back': icon('undo-2'),
    check: icon('check'),
    'check-1': icon('check'),
    'check-2': icon('check'),
    'check-circle': icon('circle-check'),
    'double-check': icon('check-check'),
    'check-box-checked': inverse('square-check'),
    'check-box-unchecked': icon('square'),
    'Radio-button-unchecked': icon('circle'),
    minus: icon('minus'),
    'minus-circle': icon('circle-minus'),
    plus: icon('plus'),
    'plus-circle': icon('circle-plus'),
    x: icon('x'),
    'x-circle': icon('circle-x'),
    'more-horizontal': icon('ellipsis'),
    'more-vertical': icon('ellipsis-vertical'),

    // Notices
    'alert-circle': icon('circle-alert'),
    'alert-triangle': icon('triangle-alert'),
    'bell-notification': icon('bell'),
    help: icon('circle-question-mark'),
    'help-message': icon('message-circle-question-mark'),
    info: icon('info'),
    'info-Inverse': inverse('info'),
    'info-no-circle': join(area(ring(12, 6.2, 0.5)), line('M9.8 11H12V18.5M9 18.5H15')),
    'info-on': inverse('info'),
    'info-off': icon('info'),
    'info-hide': off('info'),
    support: icon('life-buoy'),

    // Actions
    copy: icon('copy'),
    delete: icon('trash-2'),
    'edit-1': icon('pencil'),
    eye: icon('eye'),
    'eye-off': icon('eye-off'),
    filter: icon('sliders-horizontal'),
    lock: icon('lock'),
    unlock: icon('lock-open'),
    uniE99A: icon('lock-keyhole'),
    'log-out': icon('log-out'),
    'maximize-2': icon('maximize-2'),
    'minimize-2': icon('minimize-2'),
    menu: icon('menu'),
    'pen-tool': icon('pen-tool'),
    'qr-scan': icon('scan-qr-code'),
    refresh: icon('refresh-cw'),
    search: icon('search'),
    settings: icon('settings'),
    share: icon('share'),
    transfer: icon('arrow-right-left'),
    'upload-cloud': icon('cloud-upload'),
    'download-cloud': icon('cloud-download'),
    downloaded: icon('monitor-check'),
    'download-delete': icon('monitor-x'),

    // Art and lists
    '9-dots': icon('grip'),
    grid: icon('layout-grid'),
    list: icon('list'),
    image: icon('image'),
    'small-preview': icon('picture-in-picture-2'),
    bookmark: icon('bookmark'),
    saved: solid('bookmark'),
    'my-area-saved': icon('album'),
    heart: icon('heart'),
    'heart-selected': solid('heart'),
    'My-Area-Heart': icon('folder-heart'),
    tag: icon('tag'),
    tour: icon('gallery-horizontal'),
    discover: icon('compass'),
    'for-you': icon('sparkles'),
    recommended: icon('thumbs-up'),
    Editorial: icon('newspaper'),
    editorpick: icon('award'),
    editors: icon('star'),
    certificate: icon('file-badge'),
    playlist: icon('gallery-vertical-end'),
    'add-to-a-playlist': join(icon('gallery-vertical-end'), line('M12 13.25V18.75M9.25 16H14.75')),
    queue: icon('list-video'),
    'add-to-queue': icon('list-plus'),
    'delete-from-queue': icon('list-minus'),
    'delete-all': icon('list-x'),

    // Player
    play: solid('play'),
    pause: solid('pause'),
    'play-circle': icon('circle-play'),
    'pause-circle': icon('circle-pause'),
    'skip-back': solid('skip-back'),
    'skip-forward': solid('skip-forward'),
    repeat: icon('repeat'),
    repeat1: icon('repeat'),
    'repeat-on': onDot('repeat'),
    'repeat-enabled': onDot('repeat'),
    shuffle: icon('shuffle'),
    'shuffle-enabled': onDot('shuffle'),
    volume: icon('volume'),
    'volume-1': icon('volume-1'),
    'volume-2': icon('volume-2'),
    'volume-x': icon('volume-x'),
    'volume-text': icon('speech'),
    headphones: icon('headphones'),
    radio: icon('radio'),
    clock: icon('clock'),
    'clock-1-': icon('clock'),
    'clock-1-off': off('clock'),

    // Displays
    display: icon('monitor-play'),
    'display-no-play': icon('monitor'),
    displays: icon('tv-minimal'),
    devices: icon('monitor-smartphone'),
    'add-new-display': join(icon('monitor'), line('M12 7.25V12.75M9.25 10H14.75')),
    'send-to-screen': icon('monitor-up'),
    'remote-sidebar': icon('panel-left'),
    'mobile-phone': icon('smartphone'),
    airplay: icon('airplay'),
    cast: icon('cast'),
    storage: icon('hard-drive'),
    'android-tv': television(siAndroid, 10),
    'apple-tv': television(siAppletv, 11),
    'lg-tv': join(icon('monitor'), line('M8.2 7.3V12.7H10.9M16 8.2a2.7 2.7 0 1 0 .1 3.7V10.2H14.5', 1.4)),
    'samsung-tv': join(
      icon('monitor'),
      line(
        'M14 8.1c-.4-.8-1.1-1.2-2-1.2-1.2 0-2.1.6-2.1 1.6 0 2.2 4.3.8 4.3 3.1 0 1-.9 1.6-2.2 1.6-1 0-1.9-.5-2.2-1.3',
        1.4,
      ),
    ),

    // People and places
    user: icon('user'),
    'user-check': icon('user-check'),
    'user-minus': icon('user-minus'),
    'user-plus': icon('user-plus'),
    'user-settings': icon('user-cog'),
    Verified: inverse('badge-check'),
    organization: icon('building-2'),
    space: icon('store'),
    globe: icon('globe'),
    mail: icon('mail'),
    'message-square': icon('message-square'),
    blog: icon('notebook-pen'),

    // Money
    wallet: icon('wallet'),
    'app-credit': icon('coins'),
    'plans-plus': icon('badge-plus'),

    // Other people's marks
    Apple: brand(siApple),
    behance: brand(siBehance),
    Dribbble: brand(siDribbble),
    Ether: brand(siEthereum),
    Etherscan: join(icon('search'), move(brand(siEthereum), 0.42, 5.96, 5.96)),
    facebook: brand(siFacebook),
    instagram: brand(siInstagram),
    Linkedin: cut(
      solid('square'),
      join(
        line('M7.75 11V16.5M11.5 16.5V11M11.5 13.25a2.4 2.4 0 0 1 4.8 0V16.5', 1.9),
        area(ring(7.75, 7.7, 0.35)),
      ),
    ),
    OpenSea: brand(siOpensea),
    tumblr: brand(siTumblr),
    Twiter: brand(siX),

    // Our own
    'orvo-logo': logo,
    'orvo-full-logo': wordmark,
    'sign-up-orvo-logo': wordmark,
  };
  // Both wordmark names hold the same Path object. The build moves each into a new Path, so
  // scaling one doesn't change the other.
  return glyphs;
}
