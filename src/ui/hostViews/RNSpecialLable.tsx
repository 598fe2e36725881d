import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { parseJson } from '@/core/utils/parseJson';
import { SpecialIdLabel } from './standInViews/SpecialIdLabel';

export interface RNSpecialLableProps {
  /** JSON text of the user's `special_id_info`: {sid, lv}. */
  setSpecial?: string;
  /** Font size and colour of the number. */
  setStyle?: TextStyle;
  style?: StyleProp<TextStyle>;
}

/** A special ID number in the look of its level. Like the name label, it is measured first by a hidden text. */
export const RNSpecialLable = memo(
  function RNSpecialLable(props: RNSpecialLableProps) {
    const { setSpecial, setStyle, style } = props;
    const [size, setSize] = useState({ width: 0, height: 0, of: '' });
    const special = parseJson(setSpecial);
    if (!setSpecial || !special || !style) return null;

    const ownWidth = StyleSheet.flatten(style).width;
    const HostLabel = hostView('RNSpecialLable') ?? SpecialIdLabel;
    return (
      <>
        <HostLabel
          {...props}
          setStyle={JSON.stringify(setStyle)}
          style={[style, { width: ownWidth ?? size.width, height: size.height }]}
        />
        {size.of !== setSpecial ? (
          <Text
            accessible={false}
            importantForAccessibility="no"
            aria-hidden
            style={[style, styles.hidden]}
            onLayout={({ nativeEvent: { layout } }) =>
              // Room for the sign of the level, which is as wide as the number is high.
              setSize({
                width: Math.ceil(layout.width + layout.height + 4),
                height: layout.height,
                of: setSpecial,
              })
            }
          >
            {`${special.sid}0`}
          </Text>
        ) : null}
      </>
    );
  },
  (last, next) => last.setSpecial === next.setSpecial,
);

const styles = StyleSheet.create({ hidden: { position: 'absolute', color: 'transparent' } });
