import { View } from 'react-native';

import { CheckRow } from '@/components/forms/form/check-row';
import { FormHeading } from '@/components/forms/form/form-heading';
import type { DisplayGuidelines } from '@/models/artwork';
import { toggleLandscape, togglePortrait } from '@/models/guidelines';
import { translate } from '@/strings/translate';

interface ChannelGuidelinesProps {
  title: string;
  data?: DisplayGuidelines;
  setData: (guidelines: DisplayGuidelines) => void;
}

/** The display orientations that a channel is meant for. */
export function ChannelGuidelines({ title, data = {}, setData }: ChannelGuidelinesProps) {
  const { landscape, portrait } = translate('buttons');
  return (
    <View>
      <FormHeading>{title}</FormHeading>
      <CheckRow
        label={landscape}
        isChecked={Boolean(data.landscape_mode)}
        onPress={() => setData(toggleLandscape(data))}
      />
      <CheckRow
        label={portrait}
        isChecked={Boolean(data.portrait_mode)}
        onPress={() => setData(togglePortrait(data))}
      />
    </View>
  );
}
