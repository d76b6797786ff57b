/*
 * Edits how a channel is displayed, directly in the form values that it is given and without state
 * of its own. Price visibility is a separate field, while sorting, numbering and set titles share
 * one nested object that is replaced as a whole. Each control reads its value from the form and
 * writes back through set, so the switches and their texts change together.
 */
import { StyleSheet, View } from 'react-native';

import { EditSwitcher } from '@/components/forms/form/edit-switcher';
import { FormHeading } from '@/components/forms/form/form-heading';
import { InputSelect } from '@/components/forms/form/input-select';
import type { useFormValues } from '@/hooks/use-form-values';
import type { ChannelViewProperties } from '@/models/channel';
import { CHANNEL_ARTWORKS_SORTING_TYPES } from '@/models/channel-codes';
import { translate } from '@/strings/translate';

import type { NewChannel } from './new-channel';

/**
 * Derived from the form hook's own result for NewChannel, so these two members can't drift from
 * what the hook returns.
 */
type AdvancedSettingsProps = Pick<ReturnType<typeof useFormValues<NewChannel>>, 'values' | 'set'>;

/** How the channel's page shows its works. */
export function AdvancedSettings({ values, set }: AdvancedSettingsProps) {
  const texts = translate('createChannel');
  const { view_properties_json: view, hide_prices } = values;
  // The current view is spread first, so that changing one option keeps the others. Each call
  // starts from the view of this render, so options that change together belong in one call.
  const setView = (change: Partial<ChannelViewProperties>) =>
    set('view_properties_json')({ ...view, ...change });

  return (
    <View>
      <FormHeading>{texts.advancedSettings}</FormHeading>
      <View style={styles.settings}>
        <EditSwitcher
          label={texts.artworkPrices}
          textField={hide_prices ? texts.pricesHidden : texts.pricesVisible}
          value={hide_prices}
          onSwitch={() => set('hide_prices')(!hide_prices)}
        />
        <InputSelect
          label={texts.sortingBehavior}
          data={CHANNEL_ARTWORKS_SORTING_TYPES}
          defaultId={view.artwork_sorting_type}
          onSelect={(type) =>
            setView({ artwork_sorting_type: type as ChannelViewProperties['artwork_sorting_type'] })
          }
        />
        <EditSwitcher
          label={texts.artworkNumbering}
          textField={
            view.display_artworks_numbers ? texts.artworkNumberingVisible : texts.artworkNumberingHidden
          }
          value={view.display_artworks_numbers}
          onSwitch={() => setView({ display_artworks_numbers: !view.display_artworks_numbers })}
        />
        <EditSwitcher
          label={texts.artworkSetsTitles}
          textField={view.display_set_titles ? texts.setsTitlesVisible : texts.setsTitlesHidden}
          value={view.display_set_titles}
          onSwitch={() => setView({ display_set_titles: !view.display_set_titles })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ settings: { gap: 24, paddingLeft: 20 } });
