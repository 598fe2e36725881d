import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PillButton } from '@/ui/controls/PillButton';

interface OpenerProps {
  label?: string;
  children: (dialog: { visible: boolean; close: () => void }) => ReactNode;
}

/** A button that opens the dialog of an example. */
export function Opener({ label = '打开', children }: OpenerProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <PillButton
        testID="opener"
        size="medium"
        text={label}
        style={styles.button}
        onPress={() => setVisible(true)}
      />
      {children({ visible, close: () => setVisible(false) })}
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
});
