/*
 * Handles private links from both ends: a sender makes one, and a recipient opens it and takes the
 * work on offer. savePreset is called twice, first to reserve an inactive transfer and its
 * uniqueSeq, then with that uniqueSeq to fill it, activate it and send the mail. The recipient's
 * calls send the same key as publishUniqueSeq, and openTransfer returns either the transfer or the
 * text of a refusal. Accepted works are kept as ids in lists on the member, while editions that
 * changed hands are noted on the work itself.
 */
import { randomBytes } from 'node:crypto';

import type { PresetAction } from '@/models/artwork';
import type { TransferParameters } from '@/models/transfer';

import { refusal, type Call, type Endpoints, type Service } from '../http/call';
import { toggled, withAll } from '../world/lists';
import type { Account } from '../world/members';
import { openTransfer } from '../world/transfers';
import type { Transfer } from '../world/world';

/**
 * The form as the app sends it. It is only cast, not checked, so the code below reads the nested
 * parts with care for gaps.
 */
interface Preset {
  presetId: string;
  uniqueSeq: string;
  actions: (Omit<PresetAction, 'parameters'> & { view: string; parameters?: object })[];
  artworkId: number | string;
  channelId: number | string;
  password: string;
  /** Of the page that is shared. */
  url: string;
  publish: { parameters?: { recipients?: { text: string }[]; description?: string } };
}

/** The recipient's list that an accepted work goes to. */
const HELD_AS: Record<string, 'transferred' | 'loaned' | 'rented'> = {
  share: 'transferred',
  loan: 'loaned',
  rent: 'rented',
};

/**
 * These have to be in lower case: the search lowers only what was typed and then compares
 * beginnings. Without a query, all of them match.
 */
const CONTACTS = [
  'anna@friends.example',
  'ben@friends.example',
  'gallery@harbourlight.example',
  'mother@family.example',
];

/** Private links: making them, opening them and taking what they offer. */
export function transfers({ world }: Service): Endpoints {
  // Starts inactive and empty, so a form that was opened but never sent offers nothing. Six random
  // bytes make a key of 12 hex digits.
  const newTransfer = (): Transfer => ({
    uniqueSeq: randomBytes(6).toString('hex'),
    isActive: false,
    password: '',
    actions: [],
  });

  /** Runs if the link is valid, or without a link, as when a work is given back. */
  const withTransfer = (call: Call, run: (member: Account, id: number, transfer?: Transfer) => boolean) => {
    // Three outcomes: no key runs the action without a transfer, a valid key runs it with one, and
    // a refusal text ends the call before anything changes. What run returns becomes new_value,
    // the state after the call.
    const seq = call.field('publishUniqueSeq');
    const transfer = seq ? openTransfer(world, seq, call.field('password')) : undefined;
    if (typeof transfer === 'string') return refusal(transfer);
    return { new_value: run(call.member, call.id('artworkId'), transfer) };
  };

  // Works out the owner of each edition from two sources. With 3 copies, 1 sold and edition 3
  // handed over to member 7, edition 1 gets owner 11, edition 2 is free and edition 3 belongs to
  // 7. An unknown work has 0 copies and gives an empty list.
  const editionsOf = (id: number) => {
    const { record, handedOver = [] } = world.artworks.get(id) ?? {};
    const total = Number(record?.total_copies ?? 0);
    const sold = Number(record?.purchased_copies ?? 0);
    return Array.from({ length: total }, (_, index) => {
      // A noted hand-over wins over the count of sold copies. Editions count from 1 but the index
      // from 0, hence the + 1.
      const owner =
        handedOver.find(({ edition }) => edition === index + 1)?.to ?? (index < sold ? 11 + index : null);
      // Editions of different works get different ids as long as a work has fewer than 1000: the
      // second of work 1003 is 1003002.
      return {
        id: id * 1000 + index + 1,
        edition_number: index + 1,
        purchased_user_id: owner,
        unavailable: owner !== null,
      };
    });
  };

  return {
    'POST /transfer/savePreset': (call) => {
      const preset = call.json<Preset>();
      const { user } = call.member;
      // The first of the two calls: it only hands out the key that the form sends back later.
      if (!preset.uniqueSeq) {
        const transfer = newTransfer();
        world.transfers.set(transfer.uniqueSeq, transfer);
        const id = world.newId();
        return {
          data: {
            entityPresetId: id,
            invitationCode: `INV${id}`,
            publishId: id + 1,
            uniqueSeq: transfer.uniqueSeq,
          },
        };
      }
      const transfer = world.transfers.get(preset.uniqueSeq);
      // Only the first recipient counts. The checks below all come before the transfer is touched,
      // so a rejected form leaves it as it was and can be sent again.
      const recipient = preset.publish?.parameters?.recipients?.[0]?.text;
      if (!transfer) return { errors: 'Please open the form again.' };
      if (!recipient?.includes('@')) return { errors: 'Please enter the e-mail address of the recipient.' };
      if (recipient === user.email) return { errors: 'You can not send a transfer to yourself.' };
      // Sending the same form again overwrites the earlier offer and makes it active once more. An
      // id that is missing stays missing, where a bare Number() would turn it into NaN. Parameters
      // are stored as JSON text, which toggleTransferOwnership parses again.
      Object.assign(transfer, {
        isActive: true,
        password: preset.password ?? '',
        artworkId: preset.artworkId && Number(preset.artworkId),
        channelId: preset.channelId && Number(preset.channelId),
        actions: (preset.actions ?? []).map(({ id, name, parameters = {} }) => ({
          id,
          name,
          parameters: JSON.stringify(parameters),
        })),
      } satisfies Partial<Record<keyof Transfer, unknown>>);
      // The only place where the key leaves for the recipient: the link is the shared page's
      // address with the key as "share".
      world.mails.unshift({
        to: recipient,
        subject: `${user.display_name} has sent you something: ${preset.actions?.[0]?.view}`,
        text: preset.publish?.parameters?.description,
        link: `${preset.url}?share=${transfer.uniqueSeq}`,
      });
      return { data: { uniqueSeq: transfer.uniqueSeq } };
    },
    'POST /transfer/isPublishActive': (call) => ({
      isPublishActive: world.transfers.get(call.field('publishUniqueSeq') ?? '')?.isActive ?? false,
    }),
    'POST /transfer/isPasswordRequiredForPublish': (call) => ({
      isPasswordRequired: Boolean(world.transfers.get(call.field('publishUniqueSeq') ?? '')?.password),
    }),
    'POST /transfer/getEntityPresetActions': (call) => {
      // The result is either the text of a refusal or the transfer, so its type decides the
      // answer.
      const transfer = openTransfer(world, call.field('publishUniqueSeq') ?? '', call.field('password'));
      return typeof transfer === 'string' ? refusal(transfer) : { actions: transfer.actions };
    },

    'POST /artworks/toggleAcceptedArtwork': (call) =>
      withTransfer(call, (member, id, transfer) => {
        // A missing or empty actionId counts as "share", and one that HELD_AS does not know also
        // ends up in "transferred".
        const asked = HELD_AS[call.field('actionId') || 'share'] ?? 'transferred';
        // What is given back as rented may also be a loan.
        const isLoan = asked === 'rented' && !transfer && member.loaned.includes(id);
        const list = isLoan ? 'loaned' : asked;
        // One call both accepts and gives back. With "rent", no link and the work among the loans,
        // it is the loan that is toggled and so removed.
        member[list] = toggled(member[list], id);
        return member[list].includes(id);
      }),
    'POST /artworks/toggleArtworkConsignee': (call) =>
      withTransfer(call, (member, id) => {
        member.consigned = toggled(member.consigned, id);
        return member.consigned.includes(id);
      }),
    'POST /artworks/toggleTransferOwnership': (call) =>
      withTransfer(call, (member, id, transfer) => {
        const artwork = world.artworks.get(id);
        // Unlike the two toggles above, this one needs a link. Without it the answer is false and
        // nothing changes.
        if (!artwork || !transfer) return false;
        const { specificEdition } = JSON.parse(transfer.actions[0].parameters) as TransferParameters;
        // The lowest edition that nobody has, used if the sender chose none. If all are taken it
        // is undefined, Number() makes that NaN, and the check below answers false.
        const free = editionsOf(id).find(({ unavailable }) => !unavailable)?.edition_number;
        const edition = Number(specificEdition ?? free);
        const given = artwork.handedOver ?? [];
        // An edition has one owner: nobody else can take it, over this link or another.
        if (!edition || given.some((other) => other.edition === edition)) return false;
        // This note is what editionsOf reads, so the edition counts as taken from the next call
        // on.
        artwork.handedOver = [...given, { edition, to: member.user.id }];
        // One link hands over one edition: isPublishActive answers false from here on.
        transfer.isActive = false;
        member.purchased = withAll(member.purchased, [id]);
        return true;
      }),

    'POST /artworks/getResolutions': (call) => {
      const artwork = world.artworks.get(call.id('artworkId'))?.record;
      // Unfinished works have no downloads.
      if (artwork?.sale_type === 'WIP') return { resolutions: [] };
      // The defaults also stand in for a work that is not found or has no size on record.
      const { width = 1920, height = 1080 } = artwork?.file_metadata ?? {};
      // Scales both sides by the same share and rounds, since an odd side halves to a fraction:
      // 1920 × 1080 at 0.5 gives 960 × 540.
      const profile = (name: string, title: string, share: number, watermark: boolean) => ({
        profile: name,
        title,
        parameters: { width: Math.round(width * share), height: Math.round(height * share), watermark },
      });
      return {
        resolutions: [
          profile('original', 'Original', 1, false),
          profile('medium', 'Medium', 0.5, false),
          profile('preview', 'Preview', 0.5, true),
        ],
      };
    },
    'POST /signedArtworks/getEditions': (call) => {
      // The total is the length of the list, so the two can't disagree.
      const editions = editionsOf(call.id('artworkId'));
      return { data: [{ total_copies: editions.length, editions }] };
    },
    'POST /tags/getContacts': (call) => ({
      tags: CONTACTS.filter((address) => address.startsWith(call.field('query')?.toLowerCase() ?? '')),
    }),
  };
}
