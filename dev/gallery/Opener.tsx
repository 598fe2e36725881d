import { type ReactNode, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { gradients, shadows, textStyles } from '@/components/theme';

interface OpenerProps {
  label?: string;
  children: (dialog: { visible: boolean; close: () => void }) => ReactNode;
}

/** A button that opens the dialog of an example. */
export function Opener({ label = '打开', children }: OpenerProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <ReactButton
        style={[styles.button, shadows.button]}
        colorsArray={gradients.main}
        testID="opener"
        noRepeatTime={0}
        onPress={() => setVisible(true)}
      >
        <Text style={textStyles.button}>{label}</Text>
      </ReactButton>
      {children({ visible, close: () => setVisible(false) })}
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingHorizontal: 24, paddingVertical: 8, borderRadius: 22 },
});
