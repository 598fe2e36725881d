import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import { RepairToolView } from './RepairToolView';

interface WealthProps {
  /** The header's taps, for the pills. */
  onClick: (id: string) => void;
  /** The screen's, for the tourist's tools: they pass the header's guard by. */
  onPress: (id: string) => void;
  /** Pills on coloured pictures, for a white card; translucent ones otherwise. */
  pictured?: boolean;
  stacked?: boolean;
  color?: string;
  fill?: string;
}

const pills = [
  {
    id: 'diamond',
    field: 'dim',
    label: '钻石',
    icon: require('@assets/img/zuanshi.png'),
    ground: require('@assets/img/home/sy_zuanshi_ban.png'),
  },
  {
    id: 'task',
    field: 'gold',
    label: '金币',
    icon: require('@assets/img/jinbi.png'),
    ground: require('@assets/img/home/sy_jinbi_ban.png'),
  },
] as const;

/** The user's diamonds and coins; for a tourist, the repair tools. */
export function Wealth(props: WealthProps) {
  const {
    onClick,
    onPress,
    pictured = false,
    stacked = false,
    color = colors.strong,
    fill = 'rgba(255,255,255,0.7)',
  } = props;
  const isTourist = useAppSelector(({ userInfoReducer }) => userInfoReducer.isTourist);
  const money = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.money);
  if (isTourist) return <RepairToolView onClick={onPress} />;

  return (
    <View style={stacked ? styles.stack : styles.row}>
      {pills.map(({ id, field, label, icon, ground }) => (
        <TouchableOpacity
          key={id}
          accessibilityRole="button"
          accessibilityLabel={`${tranlationText(label)} ${money?.[field] ?? 0}`}
          onPress={() => onClick(id)}
          style={[styles.pill, !pictured && { backgroundColor: fill }]}
        >
          {pictured ? <Image source={ground} resizeMode="stretch" style={styles.ground} /> : null}
          <Image source={icon} style={styles.icon} />
          <Text style={[styles.amount, { color }]}>{money?.[field] ?? 0}</Text>
          {pictured ? (
            <Image source={require('@assets/img/home/sy_jia.png')} style={styles.plusPicture} />
          ) : (
            <Text style={[styles.plus, { color }]}>{iconGlyphs.plus}</Text>
          )}
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSizeW(14) },
  stack: { marginLeft: scaleSizeW(14), gap: scaleSizeW(10) },
  pill: {
    minWidth: scaleSizeW(164),
    height: scaleSizeW(44),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.round,
  },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  icon: { width: scaleSizeW(32), height: scaleSizeW(32), marginLeft: scaleSizeW(8) },
  amount: {
    flexGrow: 1,
    marginHorizontal: scaleSizeW(8),
    fontSize: setSpText(22),
    fontWeight: '600',
    textAlign: 'center',
  },
  plusPicture: { width: scaleSizeW(30), height: scaleSizeW(30), marginRight: scaleSizeW(8) },
  plus: { marginRight: scaleSizeW(10), fontFamily: 'iconfont', fontSize: setSpText(26) },
});
