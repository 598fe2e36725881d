import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { fullSizeImage, updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { ProfileUser } from '@/socialData/serverUser';
import { DecorCommonView } from '@/ui/hostViews/DecorCommonView';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import { RNSpecialLable } from '@/ui/hostViews/RNSpecialLable';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { ImageViewerModal } from '@/ui/pictures/ImageViewerModal';
import { SexIcon } from '@/ui/pictures/SexIcon';
import { VipView } from '@/ui/pictures/VipView';
import { colors, gradients } from '@/ui/theme/theme';
import { DecoratedAvatar } from '../DecoratedAvatar';
import { lookOf } from '../look';
import { thumbnailOf } from '../pictures';
import type { PropsBadge } from './usePropsBadges';

interface UserIdentityProps {
  user: ProfileUser | null;
  name: string;
  mode: string;
  /** What the name and its pendant share, in design units. */
  nameRoom: number;
  badges: readonly PropsBadge[];
  /** Follows the ID. */
  location: ReactNode;
}

/** The avatar and, beside it, who the user is. */
export function UserIdentity(props: UserIdentityProps) {
  const { user, mode, badges, location } = props;
  return (
    <View style={styles.identity}>
      <ViewableAvatar user={user} />
      {user ? (
        <View style={styles.lines}>
          <NameLine {...props} user={user} />
          <View style={styles.line}>
            <UserId user={user} mode={mode} />
            {location}
          </View>
          <BadgeLine user={user} badges={badges} />
        </View>
      ) : null}
    </View>
  );
}

function ViewableAvatar({ user }: { user: ProfileUser | null }) {
  const [showPreview, setShowPreview] = useState(false);
  const url = fullSizeImage(user?.image || '');
  return (
    <>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={tranlationText('查看头像')}
        onPress={() => setShowPreview(!!url)}
      >
        <DecoratedAvatar person={user} size={140} thumbnail={200} rim={2} />
      </Pressable>
      <ImageViewerModal
        visible={showPreview}
        imagesArray={[{ url, defaultUrl: updateImageWithLimit(url, 200, 200) }]}
        needSaveToCameraRoll
        closeFunc={() => setShowPreview(false)}
      />
    </>
  );
}

function NameLine({ user, name, mode, nameRoom }: UserIdentityProps & { user: ProfileUser }) {
  const [layoutW, setLayoutW] = useState(0);
  const decor = user.pendant_effect?.decor_type;
  const color = (user.vipInfo?.active && user.vipInfo.nameColor) || lookOf(mode).text.slice(1);
  return (
    <View style={styles.line}>
      <RNShimmerLabel
        setText={name}
        setStyle={JSON.stringify({ ...nameFont, color })}
        setNameEffect={user.name_effect?.decor_type ?? ''}
        newNameColor={color}
        maxWidth={scaleSizeW(nameRoom) - (decor ? layoutW : 0)}
        style={nameFont}
      />
      {decor ? (
        <DecorCommonView
          decorJson={JSON.stringify({ decor, type: 'name', redraw: true, height: PENDANT_HEIGHT })}
          onLayoutResult={({ nativeEvent }) => setLayoutW(nativeEvent.width)}
          style={styles.pendant}
        />
      ) : null}
      <SexIcon male={user.sex === 1} style={styles.sex} />
    </View>
  );
}

function UserId({ user, mode }: { user: ProfileUser; mode: string }) {
  if (user.special_id_info?.sid) {
    return (
      <RNSpecialLable setSpecial={JSON.stringify(user.special_id_info)} setStyle={idFont} style={idFont} />
    );
  }
  return <Text style={[styles.id, { color: lookOf(mode).text }]}>{`ID:${user.uid ?? ''}`}</Text>;
}

function BadgeLine({
  user: { game, vipInfo },
  badges,
}: {
  user: ProfileUser;
  badges: readonly PropsBadge[];
}) {
  return (
    <View style={[styles.line, styles.badges]}>
      <GradientView colorsArray={gradients.main} style={styles.level}>
        <Text style={styles.levelText}>{`LV.${game?.level ?? 0}`}</Text>
      </GradientView>
      {vipInfo?.active && vipInfo.lvl ? <VipView lvl={vipInfo.lvl} /> : null}
      {badges.map((badge, index) =>
        badge.img ? (
          <Pressable
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={textOf(badge.name) || tranlationText('勋章')}
            onPress={() => sendMessage({ action: 'ACTION_PROPS_BADGE_DIRECTIONS', params: badge })}
          >
            <CachedImage
              source={thumbnailOf(badge.img, 120, false)}
              resizeMode="contain"
              style={styles.badge}
            />
          </Pressable>
        ) : null,
      )}
    </View>
  );
}

const nameFont = { fontSize: setSpText(34), fontWeight: '500' } as const;
const idFont = { fontSize: setSpText(24) };
/** The host's view is told it in points. */
const PENDANT_HEIGHT = scaleSizeW(50);

const styles = StyleSheet.create({
  identity: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSizeW(10) },
  lines: { flex: 1, marginLeft: scaleSizeW(6) },
  line: { flexDirection: 'row', alignItems: 'center' },
  pendant: { height: PENDANT_HEIGHT },
  sex: { marginLeft: scaleSizeW(4) },
  id: { fontSize: setSpText(22) },
  badges: {
    minHeight: scaleSizeW(47),
    marginTop: scaleSizeW(8),
    flexWrap: 'wrap',
    columnGap: scaleSizeW(10),
  },
  level: {
    height: scaleSizeW(30),
    paddingHorizontal: scaleSizeW(14),
    borderRadius: scaleSizeW(15),
    justifyContent: 'center',
  },
  levelText: { fontSize: setSpText(20), lineHeight: scaleSizeW(30), fontWeight: '600', color: colors.onMain },
  badge: { width: scaleSizeW(47), height: scaleSizeW(47) },
});
