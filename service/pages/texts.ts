/** Static pages by path. A text that begins with "#" is a heading. */
export const TEXT_PAGES: Record<string, { title: string; text: string[] }> = {
  '/site/terms': {
    title: 'Terms of Use',
    text: [
      'These terms belong to the local service, which exists to try out and test the app. No contract comes from them.',
      '# Your account',
      'An account here lives as long as the service runs. When it stops, the account and all that was done with it are gone.',
      '# Art',
      'The pictures and films are drawn by the service itself. The artists and members are invented.',
    ],
  },
  '/site/privacy': {
    title: 'Privacy Policy',
    text: [
      'The local service keeps what you enter in the memory of this computer, and sends it nowhere.',
      '# What is logged',
      'Every call of the app is written down with its fields, so that tests can read it. A reset or a restart removes the log.',
    ],
  },
  '/notes': {
    title: 'Notes on art',
    text: ['This page belongs to somebody else, who writes about the works of the service.'],
  },
  '/welcome/cookies': {
    title: 'Cookie Policy',
    text: ['The pages of the local service set no cookies.'],
  },
  '/welcome/dmca': {
    title: 'DMCA Policy',
    text: ['Every work shown by the local service was made for it. There is nothing to take down.'],
  },
  '/en': {
    title: 'Help Center',
    text: [
      '# How do I play art on my TV?',
      'Install the app on your TV, open "Add display" on your phone and scan the code on the screen. With the local service, type one of the IDs 901 to 907 and the code 1234.',
      '# What is a Devozor?',
      'A channel of artworks that a curator has put together. Save it, and it is ready on all your displays.',
      '# How do I create a playlist?',
      'Open an artwork, choose "Add to" and then "New playlist".',
      '# How do credits work?',
      'A credit is worth one dollar. Buy them in packs and use them for artworks that are for sale or for rent.',
      '/en/displays More about displays',
    ],
  },
  '/en/displays': {
    title: 'Displays',
    text: ['A display that is off keeps its queue. It plays on from there when it is switched on again.'],
  },
  '/enterprise': {
    title: 'Art for your company',
    text: [
      'Lobbies, offices, hotels and waiting rooms: tell us about your rooms, and we will propose a selection.',
      'Write to support@orvo.example. With the local service nobody reads that address.',
    ],
  },
  '/support-chat': {
    title: 'Support',
    text: ['Nobody is on duty at the local service.'],
  },
  '/support-chat/new': {
    title: 'New message',
    text: ['Nobody is on duty at the local service, so there is no one to write to.'],
  },
  '/profiles/:network': {
    title: 'Orvo',
    text: ['Here the local service would show new art every day.'],
  },
  '/wallets-login/walletsManagementModal': {
    title: 'Crypto Wallets',
    text: ['No wallet is connected. The local service knows no blockchain, so there is none to connect.'],
  },
  '/survey': {
    title: 'A short survey',
    text: ['Thank you for your interest. There are no questions at the moment.'],
  },
  '/site': {
    title: 'Orvo',
    text: ['Digital art for every screen.', 'This is the web site of the local service.'],
  },
};

/** The magazine. */
export const STORIES: Record<string, { title: string; picture: string; text: string[] }> = {
  'slow-pictures': {
    title: 'In praise of slow pictures',
    picture: 'artworks/1008',
    text: [
      'Most screens ask for attention. A slow picture gives some back.',
      'We asked five artists how long a loop should be. The shortest answer was "a breath", the longest "until you forget that it is one".',
      'Try it at home: put one work on the wall for a week and do not change it. By Thursday you will know it better than your own curtains.',
      '/artwork/1008 The picture that began it',
      '/channel/2001-slow-mornings More of its kind: Slow Mornings',
      '/member/marek-quist One of the five: Marek Quist',
      '/blog/a-room-of-light Read on: A room of light',
      'http://{otherHost}/notes?about=http://{host}/artwork/1008 What others write about it',
    ],
  },
  'a-room-of-light': {
    title: 'A room of light',
    picture: 'artworks/1004',
    text: [
      'When the architect moved out, the painter moved in and covered every window.',
      'What remained was a single projector and four white walls. The work changes with the hour, and visitors tend to whisper.',
    ],
  },
  'how-to-hang-a-screen': {
    title: 'How to hang a screen',
    picture: 'artworks/1014',
    text: [
      'Eye level is lower than you think: the middle of the picture belongs at 145 centimetres.',
      'Turn the brightness down until white looks like paper. Then turn it down once more.',
    ],
  },
  'meet-the-weavers': {
    title: 'Meet the weavers',
    picture: 'artworks/1019',
    text: [
      'The first programmable machine made cloth. Three artists who write code go back to the loom.',
      'Their patterns obey two rules, over and under, and never repeat.',
    ],
  },
  'a-week-with-one-picture': {
    title: 'A week with one picture',
    picture: 'artworks/1022',
    text: [
      'On Monday it was wallpaper. On Tuesday somebody asked who had painted the door in it.',
      'By Sunday the family had given names to three of the clouds.',
    ],
  },
  'where-loops-begin': {
    title: 'Where loops begin',
    picture: 'artworks/1027',
    text: [
      'Every loop has a seam. Some artists hide it in a blink, others make it the best moment of all.',
      'Look for the frame that you have seen before: that is where the work begins.',
    ],
  },
};
