import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientView } from './GradientView';

interface VipViewProps {
  lvl?: number;
  container?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The badge beside the names of VIPs. */
export function VipView({ lvl, container, textStyle }: VipViewProps) {
  return (
    <GradientView colorsArray={colours} style={[styles.badge, container]}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>{`VIP ${lvl || 0}`}</Text>
    </GradientView>
  );
}

const colours = ['#E01617', '#E9331A', '#FB7522'];

const styles = StyleSheet.create({
  badge: {
    width: scaleSizeW(80),
    height: scaleSizeW(30),
    borderRadius: scaleSizeW(15),
    justifyContent: 'center',
  },
  text: {
    fontSize: setSpText(22),
    color: '#FCEB3F',
    fontWeight: '500',
    textAlign: 'center',
    margin: 0,
    padding: 0,
  },
});
