import { randomBytes } from 'node:crypto';

import type { PresetAction } from '@/models/artwork';

import { refusal, type Call, type Endpoints, type Service } from '../http/call';
import { toggled } from '../world/lists';
import type { Account } from '../world/members';
import { openTransfer, type Transfer } from '../world/transfers';

interface Preset {
  presetId: string;
  uniqueSeq: string;
  actions: (Omit<PresetAction, 'parameters'> & { parameters?: object })[];
  artworkId: number | string;
  channelId: number | string;
  password: string;
  publish: { parameters?: { recipients?: { text: string }[] } };
}

/** Where a work stands after its recipient has said yes. */
const HELD_AS: Record<string, 'transferred' | 'loaned' | 'rented'> = {
  share: 'transferred',
  loan: 'loaned',
  rent: 'rented',
};

const CONTACTS = [
  'anna@friends.example',
  'ben@friends.example',
  'gallery@harbourlight.example',
  'mother@family.example',
];

/** Private links: making them, opening them and taking what they offer. */
export function transfers({ world }: Service): Endpoints {
  const newTransfer = (): Transfer => ({
    uniqueSeq: randomBytes(6).toString('hex'),
    isActive: false,
    password: '',
    actions: [],
  });

  /** Runs when the link opens, or when the call needs none: giving back what one holds. */
  const withTransfer = (call: Call, run: (member: Account, id: number) => boolean) => {
    const seq = call.field('publishUniqueSeq');
    const transfer = seq ? openTransfer(world, seq, call.field('password')) : undefined;
    if (typeof transfer === 'string') return refusal(transfer);
    return { new_value: run(call.member, call.id('artworkId')) };
  };

  return {
    'POST /transfer/savePreset': (call) => {
      const preset = call.json<Preset>();
      const { user } = call.member;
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
      const recipient = preset.publish?.parameters?.recipients?.[0]?.text;
      if (!transfer) return { errors: 'Please open the form again.' };
      if (!recipient?.includes('@')) return { errors: 'Please enter the e-mail address of the recipient.' };
      if (recipient === user.email) return { errors: 'You can not send a transfer to yourself.' };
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
      return { data: { uniqueSeq: transfer.uniqueSeq } };
    },
    'POST /transfer/isPublishActive': (call) => ({
      isPublishActive: world.transfers.get(call.field('publishUniqueSeq') ?? '')?.isActive ?? false,
    }),
    'POST /transfer/isPasswordRequiredForPublish': (call) => ({
      isPasswordRequired: Boolean(world.transfers.get(call.field('publishUniqueSeq') ?? '')?.password),
    }),
    'POST /transfer/getEntityPresetActions': (call) => {
      const transfer = openTransfer(world, call.field('publishUniqueSeq') ?? '', call.field('password'));
      return typeof transfer === 'string' ? refusal(transfer) : { actions: transfer.actions };
    },

    'POST /artworks/toggleAcceptedArtwork': (call) =>
      withTransfer(call, (member, id) => {
        const list = HELD_AS[call.field('actionId') || 'share'] ?? 'transferred';
        member[list] = toggled(member[list], id);
        return member[list].includes(id);
      }),
    'POST /artworks/toggleArtworkConsignee': (call) =>
      withTransfer(call, (member, id) => {
        member.consigned = toggled(member.consigned, id);
        return member.consigned.includes(id);
      }),
    'POST /artworks/toggleTransferOwnership': (call) =>
      withTransfer(call, (member, id) => {
        member.purchased = toggled(member.purchased, id);
        return member.purchased.includes(id);
      }),

    'POST /artworks/getResolutions': (call) => {
      const file = world.artworks.get(call.id('artworkId'))?.record.file_metadata;
      const { width = 1920, height = 1080 } = file ?? {};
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
      const artwork = world.artworks.get(call.id('artworkId'))?.record;
      const total = Number(artwork?.total_copies ?? 0);
      const sold = Number(artwork?.purchased_copies ?? 0);
      const editions = Array.from({ length: total }, (_, index) => ({
        id: (artwork?.id ?? 0) * 1000 + index + 1,
        edition_number: index + 1,
        purchased_user_id: index < sold ? 11 + index : null,
        unavailable: index < sold,
      }));
      return { data: [{ total_copies: total, editions }] };
    },
    'POST /tags/getContacts': (call) => ({
      tags: CONTACTS.filter((address) => address.startsWith(call.field('query')?.toLowerCase() ?? '')),
    }),
  };
}
