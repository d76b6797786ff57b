/*
 * Pins the exact texts of the requests, including indentation, the empty first line and the blanks
 * at the end. Whole texts are compared for e-mail and freeze requests, selected lines for the
 * others. A change of a space or a label in the builders has to show up here, because the
 * receiving tools read these texts.
 */
import {
  toDeletionRequest,
  toEmailRequest,
  toFreezeRequest,
  toInquiry,
  toRoleRequest,
} from './request-texts';

const collector = {
  id: 7,
  first_name: 'Ada',
  last_name: 'Moe',
  display_name: 'Ada Moe',
  email: 'ada@orvo.test',
  title: '2',
};
/**
 * An organisation keeps its name in first_name; the empty last_name shows how each builder treats
 * it.
 */
const gallery = { ...collector, first_name: 'Nord', last_name: '', title: '5' };
/**
 * As wide as the default indentation of layOut.
 */
const blank = ' '.repeat(16);

// The last line is four blanks shorter than the indentation: 12 after 16, and 8 after the 12 of a
// freeze request.
test('the staff get every line behind its blanks', () => {
  expect(toEmailRequest(collector, 'moe@orvo.test', 'New job')).toBe(
    [
      '',
      `${blank}request to change email.`,
      `${blank}id: 7.`,
      `${blank}name: Ada Moe.`,
      `${blank}current email: ada@orvo.test.`,
      `${blank}desired email: moe@orvo.test.`,
      `${blank}message user's: New job`,
      ' '.repeat(12),
    ].join('\n'),
  );
  expect(toFreezeRequest(gallery, '').split('\n')).toEqual([
    '',
    '            Request to Freeze Account.',
    '            id: 7.',
    '            name: Nord.',
    '            current email: ada@orvo.test.',
    "            message user's: .",
    '        ',
  ]);
  // Skips the empty line and the heading. "Nord ." keeps the space before the missing last name,
  // unlike the freeze request.
  expect(toDeletionRequest(gallery, 'ios', '').split('\n').slice(2, 5)).toEqual([
    `${blank}OS: IOS`,
    `${blank}id: 7.`,
    `${blank}name: Nord .`,
  ]);
});

test('a request for another role names its code, and of organisations the kind', () => {
  const request = { title: '5', organizationType: 'GA', additionalEmail: '', message: 'Hi' };
  // Cuts off the indentation, so the expected lines can be written plainly.
  const lines = (text: string) => text.split('\n').map((line) => line.slice(16));
  expect(lines(toRoleRequest(collector, request)).slice(4, 8)).toEqual([
    'addtional email: -.',
    'current role: collector(2).',
    'desired role: organization(5).',
    'type role: Gallery',
  ]);
  // For a role without a kind the line remains as a single space, so the message stays at the same
  // position.
  expect(lines(toRoleRequest(collector, { ...request, title: '1' }))[7]).toBe(' ');
});

test('an inquiry names the channel, the work, or both', () => {
  const lines = (content: object) => toInquiry(collector, content, '', '').split('\n');
  const work = lines({ awID: 42 });
  expect(work.slice(1, 6)).toEqual([
    `${blank}Support Request: Content Inquiry - AW ID: 42.`,
    '',
    `${blank}The user scanned the QR code of a hidden/unavailable content.`,
    `${blank}channel ID: -.`,
    `${blank}artwork ID: 42.`,
  ]);
  expect(lines({ chID: '9' })[1]).toContain('CH ID: 9, AW ID: -.');
});
