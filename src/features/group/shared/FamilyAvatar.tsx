/*
 * Shows a family's picture with an optional white ring, decorative frame and level badge. The
 * ref's handle controls a play status, which FamilyAvatar passes down to the frame. Frame then
 * picks the view that can draw it and puts the decoration into the form which that view takes.
 */
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { AvatarFrame } from '@/ui/hostViews/standInViews/AvatarFrame';
import { type PlayHandle, usePlayStatus } from '@/ui/hostViews/usePlayStatus';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';

const AVATAR = 110;
/**
 * The frame measures 110 * 1.4 = 154 units. The block is narrower by frameLeft on both sides, by
 * default 154 - 36 = 118, and the frame starts at -18. Both centres therefore lie at 59, and the
 * frame stays around the picture for any frameLeft.
 */
const FRAME = AVATAR * 1.4;

interface FamilyDecor {
  /** Which frame; without it there is none. */
  group_avatar?: string | null;
}

interface FamilyAvatarProps {
  /** Pauses and resumes the frame. */
  ref?: Ref<PlayHandle>;
  image?: string | null;
  decor?: FamilyDecor | null;
  /** How far the frame reaches beyond the block's left edge, in design units. */
  frameLeft?: number;
  /** A white ring, which marks the user's own family in lists. */
  ringed?: boolean;
  /** Shown on a badge over the lower edge. */
  level?: number | string | null;
  /**
   * Applied last to the block, so it can replace the computed width.
   */
  style?: StyleProp<ViewStyle>;
}

/** A family's round picture in its animated frame. */
export function FamilyAvatar({ ref, image, decor, frameLeft = 18, ringed, level, style }: FamilyAvatarProps) {
  const status = usePlayStatus(ref);
  return (
    <View style={[styles.block, { width: scaleSizeW(FRAME - 2 * frameLeft) }, style]}>
      <FastImage
        source={image ? { uri: image } : null}
        defaultSource={require('@assets/img/ico_family_default.png')}
        showLoading={!!image}
        style={styles.avatar}
      >
        {ringed ? <View style={[styles.avatar, styles.ring]} /> : null}
      </FastImage>
      {decor?.group_avatar ? (
        <View pointerEvents="none" style={[styles.framePlace, { left: scaleSizeW(-frameLeft) }]}>
          <Frame decor={decor} status={status} />
        </View>
      ) : null}
      {level === undefined ? null : <FamilyLevelBadge level={level} style={styles.overlap} />}
    </View>
  );
}

function Frame({ decor, status }: { decor: FamilyDecor; status: string }) {
  const HostFrame = hostView('FamilyDecorView');
  // Without a host view of this name the app draws the frame itself. AvatarFrame reads another
  // key, hence the renaming.
  if (!HostFrame) {
    const asAvatarBox = JSON.stringify({ avatar_box_type: decor.group_avatar });
    return <AvatarFrame setDecor={asAvatarBox} setAction={status} style={styles.frame} />;
  }
  // Android ends the app over anything but a text.
  const setDecor = isIOS() ? JSON.stringify(decor) : textOf(decor.group_avatar);
  return <HostFrame setDecor={setDecor} setAction={status} style={styles.frame} />;
}

const badgeColors = ['#FFEE9C', '#FFCF4D'];

/**
 * FamilyAvatar leaves the badge out only when level is undefined; null still draws one, without a
 * text. The overlap with the picture comes in through style, so the badge can also stand alone.
 */
export function FamilyLevelBadge({ level, style }: Pick<FamilyAvatarProps, 'level' | 'style'>) {
  return (
    <GradientView colorsArray={badgeColors} gradientDirection="column" style={[styles.badge, style]}>
      <Text numberOfLines={1} style={styles.level}>
        {level}
      </Text>
    </GradientView>
  );
}

/**
 * The frame is positioned absolutely and adds nothing to the block's height. The badge is in the
 * flow: 16 of its 28 units lie over the picture and 12 hang below, which makes the block 110 + 12
 * = 122 high.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  avatar: { width: scaleSizeW(AVATAR), height: scaleSizeW(AVATAR), borderRadius: scaleSizeW(AVATAR / 2) },
  ring: { borderWidth: scaleSizeW(4), borderColor: '#FFFFFF' },
  framePlace: { position: 'absolute', top: scaleSizeW(-24) },
  frame: { width: scaleSizeW(FRAME), height: scaleSizeW(FRAME) },
  badge: {
    width: scaleSizeW(100),
    height: scaleSizeW(28),
    borderRadius: scaleSizeW(14),
    alignItems: 'center',
    justifyContent: 'center',
  },
  overlap: { marginTop: scaleSizeW(-16) },
  level: { fontSize: setSpText(20), lineHeight: scaleSizeW(28), fontWeight: '600', color: '#8B572A' },
});
