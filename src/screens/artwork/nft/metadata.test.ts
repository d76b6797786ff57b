/*
 * Checks how a metadata document becomes display nodes, how a link without a scheme is completed,
 * and that falsy documents give undefined.
 */
import { readMetadata, toAddress } from './metadata';

it('shows every value whole, with its link last', () => {
  const document = {
    'token name': 'Night Garden',
    image: 'see https://art.example/1.png for it',
    home: 'www.art.example',
    edition: 3,
    isOpen: false,
    nothing: null,
    colours: ['red', 5, ['deep blue']],
    sketches: [],
    traits: [
      { trait: 'Mood', value: 'calm' },
      { trait: 'Pace', value: 2 },
    ],
    maker: { name: 'Ada', links: { site: 'http://ada.example' } },
  };
  // Without a third argument `link` is undefined, as in the nodes of values that hold no link.
  const text = (title: string, value: string, link?: string) => ({ title, text: value, link });
  // Cutting out the link leaves the spaces on both its sides, hence two in 'see  for it'. A null
  // yields no node, but the empty `sketches` still yields a group. Texts get capitalised titles,
  // while groups keep their key as written.
  expect(readMetadata(document)).toEqual([
    text('Token Name', 'Night Garden'),
    text('Image', 'see  for it', 'https://art.example/1.png'),
    text('Home', '', 'www.art.example'),
    text('Edition', '3'),
    text('IsOpen', 'false'),
    {
      title: 'colours',
      nodes: [text('', 'red'), text('', '5'), { title: '', nodes: [text('', 'deep blue')] }],
    },
    { title: 'sketches', nodes: [] },
    {
      title: 'traits',
      nodes: [text('Trait', 'Mood'), text('Value', 'calm'), text('Trait', 'Pace'), text('Value', '2')],
    },
    {
      title: 'maker',
      nodes: [text('Name', 'Ada'), { title: 'links', nodes: [text('Site', '', 'http://ada.example')] }],
    },
  ]);
  expect(toAddress('www.art.example')).toBe('https://www.art.example');
});

// At the top level 0 and false count as empty, though as a field's value they would be shown as
// text.
it.each([null, 0, false, ''])('finds nothing in %p', (document) => {
  expect(readMetadata(document)).toBeUndefined();
});
