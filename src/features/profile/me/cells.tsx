import { memo, type ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ACTIVEOPACITY } from '@/core/utils/sizes';
import type { ReceivedGifts, VipInfo } from '@/socialData/serverUser';
import { MeSeparator } from '@/ui/list/MeSeparator';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, gradients } from '@/ui/theme/theme';
import { Arrow, Glyph } from '../parts/Glyph';
import { BAND_COLOR } from '../parts/look';
import { atRowEnd, MeHeading } from '../parts/MeHeading';
import { Stars } from '../parts/Stars';
import { type MeItemKey, type MeItemProps, meItemKeys } from './meItemKeys';
import { vipTimeLeft } from './vipTimeLeft';

const BAND = scaleSizeW(8);

/** `height` is in design units. */
export function Band({ height = 8 }: { height?: number }) {
  return <MeSeparator separatorStyle={[styles.separator, { height: scaleSizeW(height) }]} />;
}

interface MyButtonCellProps extends MeItemProps {
  icon: number;
  iconSize?: number;
  /** The Chinese source text. */
  message: string;
  type: MeItemKey;
  hasNew?: boolean;
  /** Of the separator below, in points. */
  lineHeight?: number;
  /** Follows the title. */
  note?: string;
  /** Stands at the end of the row. */
  end?: ReactNode;
  arrow?: boolean;
}

export function MyButtonCell(props: MyButtonCellProps) {
  const {
    icon,
    iconSize,
    message,
    type,
    hasNew,
    lineHeight = StyleSheet.hairlineWidth,
    note,
    end,
    arrow = true,
  } = props;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVEOPACITY}
        onPress={() => props.onPress(type)}
      >
        <MeHeading icon={icon} iconSize={iconSize} title={message}>
          {note ? <Text style={[styles.note, styles.besideTitle]}>{note}</Text> : null}
          {hasNew ? <Glyph name="redDot" size={40} color="red" /> : null}
          <View style={[atRowEnd, styles.end]}>
            {end}
            {arrow ? <Arrow /> : null}
          </View>
        </MeHeading>
      </TouchableOpacity>
      <MeSeparator separatorStyle={[styles.separator, { height: lineHeight }]} />
    </>
  );
}

const shortcuts = [
  { type: meItemKeys.square, text: '我的动态', icon: require('@assets/img/profile/me/posts.png') },
  { type: meItemKeys.squareAudio, text: '我的专辑', icon: require('@assets/img/profile/me/album.png') },
  {
    type: meItemKeys.squareCollection,
    text: '我的收藏',
    icon: require('@assets/img/profile/me/favourites.png'),
  },
];

export const MySquareCell = memo(function MySquareCell({ onPress }: MeItemProps) {
  return (
    <View style={styles.shortcuts}>
      {shortcuts.map(({ type, text, icon }, index) => (
        <TouchableOpacity
          key={type}
          accessibilityRole="button"
          activeOpacity={ACTIVEOPACITY}
          onPress={() => onPress(type)}
          style={styles.shortcut}
        >
          <Image source={icon} style={styles.shortcutIcon} />
          <Text style={styles.shortcutText}>{tranlationText(text)}</Text>
          {index < shortcuts.length - 1 ? <View style={styles.divider} /> : null}
        </TouchableOpacity>
      ))}
    </View>
  );
});

export const MyVipCell = memo(function MyVipCell({
  vipInfo,
  onPress,
}: MeItemProps & { vipInfo?: VipInfo | null }) {
  return (
    <MyButtonCell
      icon={require('@assets/img/profile/me/vip.png')}
      message="我的VIP"
      type={vipInfo?.active ? meItemKeys.vip : meItemKeys.buyVip}
      lineHeight={scaleSizeW(1)}
      onPress={onPress}
      note={vipInfo?.active ? vipTimeLeft(vipInfo) : undefined}
      end={
        vipInfo?.active ? null : (
          <GradientView colorsArray={gradients.gold} style={styles.pill}>
            <Text style={styles.pillText}>{tranlationText('去激活')}</Text>
          </GradientView>
        )
      }
    />
  );
});

/** The catalogue of decorations. */
export const GiftMap = memo(function GiftMap({ onPress }: MeItemProps) {
  return (
    <MyButtonCell
      icon={require('@assets/img/profile/me/decoration_catalogue.png')}
      iconSize={56}
      message="装扮图鉴"
      type={meItemKeys.giftMap}
      lineHeight={BAND}
      onPress={onPress}
      end={<Text style={styles.note}>{tranlationText('查看详情')}</Text>}
    />
  );
});

interface NewGiftMapProps extends MeItemProps {
  curLevel: ReceivedGifts['cur_level'];
  hasNew: boolean;
}

/** The catalogue of gifts. */
export const NewGiftMap = memo(function NewGiftMap({ curLevel, hasNew, onPress }: NewGiftMapProps) {
  return (
    <MyButtonCell
      {...{ hasNew, onPress }}
      icon={require('@assets/img/profile/me/gift_catalogue.png')}
      iconSize={56}
      message="礼物图鉴 "
      type={meItemKeys.newGiftMap}
      lineHeight={BAND}
      arrow={false}
      end={
        curLevel?.level_small ? (
          <View>
            <CachedImage source={{ uri: curLevel.level_small }} style={styles.level} />
            <Stars star={curLevel.star} size={15} style={styles.stars} />
          </View>
        ) : null
      }
    />
  );
});

const styles = StyleSheet.create({
  separator: { backgroundColor: BAND_COLOR, borderTopWidth: 0 },
  end: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(16) },
  note: { fontSize: setSpText(24), color: colors.quiet },
  besideTitle: { marginLeft: scaleSizeW(8) },
  shortcuts: { flexDirection: 'row' },
  shortcut: { flex: 1, height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  shortcutIcon: { width: scaleSizeW(40), height: scaleSizeW(40) },
  shortcutText: { marginLeft: scaleSizeW(14), fontSize: setSpText(26), color: colors.text },
  divider: { position: 'absolute', right: 0, width: 1, height: 20, backgroundColor: '#e1dfe4' },
  pill: {
    width: scaleSizeW(108),
    height: scaleSizeW(42),
    borderRadius: scaleSizeW(21),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pillText: { fontSize: setSpText(22), fontWeight: '600', color: '#7A4A00' },
  level: { width: scaleSizeW(153), height: scaleSizeW(44) },
  stars: { bottom: scaleSizeW(-5) },
});
