import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { openFamilyInfo } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { requestApply } from '@/features/square/state/cardRequests';
import type { FamilyDetail } from '@/features/square/state/records';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { centred, colors } from '@/ui/theme/theme';
import { CARD_HEIGHT, LONE_CARD_WIDTH } from './FoldingCard';

interface FeedGroupCellProps {
  itemData?: FamilyDetail | null;
  /** A preview: it takes no tap and can't be folded. */
  disabledDetail?: boolean;
  /** The button that asks to join. */
  showDisplayButton?: boolean;
  onPressClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const defaultSource = require('@assets/img/ico_family_default.png');

export const familyPicture = (image: string | undefined) => ({
  source: image ? { uri: image } : defaultSource,
  defaultSource,
});

/** A family as it is now; a tap opens its page in the host. */
export function FeedGroupCell(props: FeedGroupCellProps) {
  const { itemData: family, disabledDetail = true, showDisplayButton = true } = props;
  const store = useAppStore();
  const withAccount = useTouristGate();
  if (!family) return null;

  const open = () =>
    withAccount(() => {
      if (store.getState().net.isNetConnected) onPress(() => family._id && openFamilyInfo(family._id));
      else toast('网络异常，请检查您的网络连接');
    });
  const { row, words } = rowAndWords(!disabledDetail || showDisplayButton);
  const ownName = family.members?.[0]?.name ?? family.own_name ?? '';
  return (
    <Pressable {...row} disabled={disabledDetail} onPress={open} style={[styles.card, props.containerStyle]}>
      <CachedImage source={require('@assets/img/group/groupItem.png')} style={StyleSheet.absoluteFill} />
      <View pointerEvents="none" style={styles.header}>
        <RadiusImage {...familyPicture(family.image)} imageWidth={scaleSizeW(106)} radiusWidth={0} />
        <View style={styles.level}>
          <Text numberOfLines={1} style={styles.levelText}>
            {family.level}
          </Text>
        </View>
      </View>
      <View style={styles.content}>
        <View style={styles.topLine}>
          <Text numberOfLines={1} style={styles.points}>
            {tranlationText(`活跃值：${family.active_point ?? 0}`)}
          </Text>
          {disabledDetail ? null : (
            <Pressable
              accessibilityRole="button"
              hitSlop={10}
              onPress={props.onPressClose}
              style={styles.fold}
            >
              <Text style={styles.foldText}>{tranlationText('收起')}</Text>
            </Pressable>
          )}
        </View>
        <View {...words} style={styles.nameLine}>
          <Text numberOfLines={1} style={styles.name}>
            {family.name}
          </Text>
          <Text style={styles.small}>{(family.member_count ?? 0) + tranlationText('人')}</Text>
        </View>
        <Text numberOfLines={1} style={styles.small}>
          {tranlationText('族长：') + ownName}
        </Text>
        <Text numberOfLines={1} style={[styles.small, showDisplayButton && styles.besideButton]}>
          {family.desc}
        </Text>
      </View>
      {showDisplayButton ? <ApplyButton familyId={family._id} /> : null}
    </Pressable>
  );
}

function ApplyButton({ familyId }: { familyId: unknown }) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const [applySucess, setApplySucess] = useState(false);
  const apply = () => {
    if (applySucess) return;
    onPress(() => withAccount(() => dispatch(requestApply(familyId, () => setApplySucess(true)))));
  };
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={applySucess}
      hitSlop={6}
      onPress={apply}
      style={styles.apply}
    >
      <GradientView
        colorsArray={applySucess ? ['rgba(183,183,183,0.5)'] : ['#FFCA69', '#FFB765']}
        gradientDirection="maindiagonal"
        style={styles.applyGround}
      >
        <Text style={[styles.small, !applySucess && styles.brown]}>
          {tranlationText(applySucess ? '已申请' : '申请加入')}
        </Text>
      </GradientView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: LONE_CARD_WIDTH,
    height: CARD_HEIGHT,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: scaleSizeW(16),
    borderBottomLeftRadius: scaleSizeW(56),
  },
  header: { ...centred, width: scaleSizeW(116), marginHorizontal: scaleSizeW(24) },
  level: {
    ...centred,
    width: scaleSizeW(96),
    height: scaleSizeW(26),
    marginTop: -scaleSizeW(12),
    borderRadius: scaleSizeW(13),
    backgroundColor: '#FFD45E',
  },
  levelText: { fontSize: scaleSizeW(18), fontWeight: '700', color: '#6F2A09' },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: scaleSizeW(12),
    paddingRight: scaleSizeW(20),
    paddingBottom: scaleSizeW(22),
  },
  topLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  points: { fontSize: scaleSizeW(20), color: '#FFDF66' },
  fold: {
    ...centred,
    width: scaleSizeW(70),
    height: scaleSizeW(30),
    marginLeft: scaleSizeW(12),
    borderRadius: scaleSizeW(15),
    backgroundColor: '#0000004c',
  },
  foldText: { fontSize: scaleSizeW(20), color: colors.onMain },
  nameLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1, fontSize: scaleSizeW(26), fontWeight: '700', color: colors.onMain },
  small: { fontSize: scaleSizeW(18), color: colors.onMain },
  besideButton: { marginRight: scaleSizeW(116) },
  brown: { fontWeight: '600', color: '#6F2A09' },
  apply: { position: 'absolute', right: scaleSizeW(10), bottom: scaleSizeW(6) },
  applyGround: { ...centred, width: scaleSizeW(116), height: scaleSizeW(36), borderRadius: scaleSizeW(18) },
});
