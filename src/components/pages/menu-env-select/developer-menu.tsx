import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalSelectMenu } from '@/components/sheets/bottom-modals/modal-select-menu';

import { DeviceDetails } from './device-details';
import { EnvironmentChoices } from './environment-choices';
import { LaunchLink } from './launch-link';
import { StoredMarkers } from './stored-markers';
import { TesterSwitches } from './tester-switches';
import { useLaunchReport } from './use-launch-report';

const LIST_CLOSING_TIME = 300;

export interface DeveloperMenuProps {
  isOpen: boolean;
  onClose: () => void;
  /** How many times taps have opened the menu. */
  tapOpenings: number;
}

/** For testers and developers only, so its texts are here and not in `src/strings`. */
export function DeveloperMenu({ isOpen, onClose, tapOpenings }: DeveloperMenuProps) {
  const report = useLaunchReport(tapOpenings);
  const [isListShown, setIsListShown] = useState(false);

  const close = () => {
    setIsListShown(false);
    // The sheet shrinks to its usual height before it closes.
    if (isListShown) setTimeout(onClose, LIST_CLOSING_TIME);
    else onClose();
  };

  return (
    <ModalSelectMenu isOpen={isOpen} onClose={close} title="Easter egg">
      <View style={styles.content}>
        <EnvironmentChoices isListShown={isListShown} onToggleList={setIsListShown} onClose={onClose} />
        <StoredMarkers onClose={onClose} />
        <LaunchLink report={report} />
        <TesterSwitches onClose={onClose} />
        <DeviceDetails permission={report?.permission} onClose={onClose} />
      </View>
    </ModalSelectMenu>
  );
}

const styles = StyleSheet.create({ content: { gap: 10, paddingBottom: 24 } });
