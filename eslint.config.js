const expo = require('eslint-config-expo/flat');

const lateMoves = require('./scripts/lint/late-moves');

// The folders of src, by layer: a folder imports only from those above it in this list.
const FOLDERS = [
  'assets',
  'platform',
  'environment',
  'strings',
  'theme',
  'models',
  'routes',
  'store',
  'view-models',
  'alerts',
  'api',
  'messaging',
  'actions',
  'hooks',
  'components',
  'screens',
  'navigation',
  'app',
];

// The folders of src/components, by the same rule.
const FAMILIES = [
  'basics',
  'controls',
  'sheets',
  'lists',
  'headers',
  'forms',
  'messages',
  'media',
  'displays',
  'menus',
  'cards',
  'player',
  'pages',
];

const importsOnlyUpwards = [
  ...FOLDERS.filter((folder) => folder !== 'components').map((folder) => [folder, []]),
  ...FAMILIES.map((family, index) => [`components/${family}`, FAMILIES.slice(index + 1)]),
].map(([folder, familiesBelow]) => {
  const below = [
    ...FOLDERS.slice(FOLDERS.indexOf(folder.split('/')[0]) + 1),
    ...familiesBelow.map((family) => `components/${family}`),
  ];
  const neighbours = folder.startsWith('components/') ? FAMILIES : [];
  const patterns = [
    {
      regex: `^(\\.\\./)+(${[...FOLDERS, ...neighbours].join('|')})(/|$)`,
      message: 'Reach another folder of src through "@/".',
    },
  ];
  if (folder !== 'platform') {
    patterns.push({
      regex: '^expo-image$',
      importNames: ['Image'],
      message: 'Show pictures with "@/components/basics/picture", which gives them their text alternative.',
    });
    patterns.push({
      regex: '^react-native$',
      importNames: ['LayoutAnimation'],
      message:
        'Ease with "@/platform/eased-layout": iPhones end the app while they fade out what was in a window.',
    });
  }
  if (folder !== 'components/lists') {
    patterns.push({
      regex: '^@shopify/flash-list$',
      importNames: ['FlashList'],
      message: 'Use "@/components/lists/long-list": on phones, FlashList alone leaves out rows in sight.',
    });
  }
  if (below.length) {
    patterns.push({
      regex: `^@/(${below.join('|')})(/|$)`,
      message: `src/${folder} stands above this folder and must not know it.`,
    });
  }
  return {
    files: [`src/${folder}/**/*.{ts,tsx}`],
    rules: { 'no-restricted-imports': ['error', { patterns }] },
  };
});

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'ios/**', 'android/**', '.expo/**'] },
  {
    rules: {
      'no-console': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
    },
  },
  { files: ['scripts/**', 'service/**', 'e2e/**'], rules: { 'no-console': 'off' } },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    plugins: { orvo: { rules: { 'late-moves': lateMoves } } },
    rules: { 'orvo/late-moves': 'error' },
  },
  {
    files: ['src/**/index.{native,ios,android}.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          name: './index',
          allowTypeImports: true,
          message: 'On phones this is the file itself. Move what both platforms need to a file of its own.',
        },
      ],
    },
  },
  ...importsOnlyUpwards,
];
