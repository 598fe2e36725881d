import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Constant } from '@/constants/constant';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { GradientView } from '@/ui/pictures/GradientView';
import { Arrow } from './Glyph';
import { GREY, lookOf } from './look';

interface SectionPanelProps {
  mode: string;
  /** Stands above the panel; the Chinese source text. */
  title?: string;
  /** In design units; without it, that of the content. */
  height?: number;
  arrow?: boolean;
  onPress?: () => void;
  /** It can be tapped, and so can things inside. */
  holdsButtons?: boolean;
  /** Of a panel that can be tapped and whose content is pictures. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A band across the page, with its content in a row. */
export function SectionPanel(props: SectionPanelProps) {
  const { mode, title, height, arrow, onPress, holdsButtons = false, style, children } = props;
  const { row } = rowAndWords(holdsButtons, { accessibilityLabel: props.accessibilityLabel });
  const panel = (
    <GradientView
      colorsArray={lookOf(mode).panel}
      style={[styles.panel, height ? { height: scaleSizeW(height) } : null, style]}
    >
      {children}
      {arrow ? <Arrow style={styles.arrow} /> : null}
    </GradientView>
  );
  return (
    <View>
      {title ? <HeaderTitle title={title} mode={mode} /> : null}
      {onPress ? (
        <TouchableOpacity {...row} activeOpacity={0.75} onPress={() => onPress()}>
          {panel}
        </TouchableOpacity>
      ) : (
        panel
      )}
    </View>
  );
}

/** A section that has only a sentence to show, as it is given. */
export function SectionNote({
  text,
  color = GREY,
  ...panel
}: SectionPanelProps & { text: string; color?: string }) {
  return (
    <SectionPanel height={90} {...panel}>
      <Text numberOfLines={2} style={[styles.note, { color }]}>
        {text}
      </Text>
    </SectionPanel>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: scaleSizeW(750),
    paddingHorizontal: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
    opacity: Constant.APP_MODE_BG_OPACITY,
  },
  arrow: { marginLeft: 'auto', paddingLeft: scaleSizeW(10) },
  note: { flex: 1, fontSize: setSpText(22) },
});
