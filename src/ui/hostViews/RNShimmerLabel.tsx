import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { MeasuredText } from '@/core/platform/measuredText';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { NameLabel } from './standInViews/NameLabel';

export interface RNShimmerLabelProps {
  /** The name. */
  setText?: string;
  /** `decor_type` of the user's name effect, "" for none. */
  setNameEffect?: string;
  /** JSON text of {fontSize, color, fontWeight}; the colour is six hexadecimal digits. */
  setStyle?: string;
  newNameColor?: string;
  maxWidth?: number;
  style?: StyleProp<TextStyle>;
}

/**
 * A user's name with its effect. The host's label can't size itself, so a hidden text is measured first,
 * once for each name. A change of style alone draws nothing again.
 */
export const RNShimmerLabel = memo(
  function RNShimmerLabel(props: RNShimmerLabelProps) {
    const { maxWidth, style } = props;
    // Android ends the app when its view gets a number or an object for one of these.
    const setText = textOf(props.setText);
    const setNameEffect = textOf(props.setNameEffect);
    const newNameColor = textOf(props.newNameColor) || undefined;
    const [size, setSize] = useState({ width: 0, height: 0, of: '' });
    if (!setText || !style) return null;

    const measured = JSON.stringify([setText, setNameEffect, maxWidth]);
    const ownStyle = StyleSheet.flatten(style);
    const HostLabel = hostView('RNShimmerLabel') ?? NameLabel;
    return (
      <>
        <HostLabel
          {...props}
          {...{ setText, setNameEffect, newNameColor }}
          style={[
            style,
            { width: ownStyle.width ?? size.width, height: size.height },
            // Android's label cuts the tops and tails of letters without it.
            !isIOS() && ownStyle.fontSize ? { paddingVertical: ownStyle.fontSize * 0.88 } : null,
          ]}
        />
        {size.of !== measured ? (
          <MeasuredText
            text={setText}
            style={style}
            onMeasured={({ width, height }) =>
              setSize({ width: Math.ceil(width) + scaleSizeW(10), height, of: measured })
            }
          />
        ) : null}
      </>
    );
  },
  (last, next) =>
    last.setText === next.setText &&
    last.setNameEffect === next.setNameEffect &&
    last.maxWidth === next.maxWidth &&
    last.newNameColor === next.newNameColor,
);
