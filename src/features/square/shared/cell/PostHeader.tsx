import { useState } from 'react';
import { Image, ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { settings } from '@/constants/settings';
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { getFormattedSquareTime } from '@/core/utils/timeFormat';
import { isDeletedPost, offersFollow, posterOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { userIdOf } from '@/socialData/state/selectors';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { testIds } from '@/ui/controls/testIds';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { ConcernButton } from './ConcernButton';
import { CONTENT_LEFT } from './layout';
import { usePosterName } from './usePosterName';
import type { PostTaps } from './usePostTaps';

interface PostHeaderProps {
  moment: Moment;
  taps: PostTaps;
  canFollow: boolean;
  /** The featured label stands above, right of the name. */
  hasLabel: boolean;
}

const officialIds: readonly unknown[] = [Constant.ZUVOVERE_OFFICE_ID_DEV, Constant.ZUVOVERE_OFFICE_ID_ONLINE];

/** Who wrote a post and when, with the follow and more buttons. */
export function PostHeader({ moment, taps, canFollow, hasLabel }: PostHeaderProps) {
  const poster = posterOf(moment);
  const name = usePosterName(poster, moment.anonymous);
  const isDeleted = isDeletedPost(moment);
  return (
    <View style={styles.row}>
      <View style={styles.avatar}>
        <RadiusImage
          source={{ uri: updateImageWithLimit(poster?.image ?? '', 100, 100) }}
          imageWidth={scaleSizeW(90)}
          radiusWidth={0}
          testID={testIds.ID_BUTTON_SQUARE_ITEM_USER_HEADER}
          accessibilityLabel={name}
          disabled={moment.anonymous}
          clickFunc={taps.openPoster}
        />
        {isDeleted ? null : <AvatarMark moment={moment} />}
      </View>
      <Pressable
        disabled={moment.anonymous}
        onPress={taps.openPoster}
        style={[styles.names, hasLabel && !isDeleted && styles.besideLabel]}
      >
        {!moment.anonymous && officialIds.includes(poster?.user_id) ? (
          <OfficialBadge />
        ) : (
          <Text testID={testIds.ID_TEXT_SQUARE_ITEM_USER_NAME} numberOfLines={1} style={textStyles.name}>
            {name}
          </Text>
        )}
        <Text numberOfLines={1} style={textStyles.note}>
          {getFormattedSquareTime(moment.created_at, 0, moment.now ?? undefined)}
        </Text>
      </Pressable>
      <View style={styles.gap} />
      {canFollow && offersFollow(moment) ? <ConcernButton onPress={taps.pressFollow} /> : null}
      <GlyphButton
        glyph={iconGlyphs.postActions}
        label="更多操作"
        onPress={isDeleted ? taps.pressRemoveFavorite : taps.pressMore}
        style={styles.more}
      />
    </View>
  );
}

/** Leaves its taps to the avatar below it. */
function AvatarMark({ moment }: { moment: Moment }) {
  const poster = posterOf(moment);
  const isOwnSecret = useAppSelector((state) => moment.anonymous && poster?.user_id === userIdOf(state));
  if (!isOwnSecret && !poster?.influential) return null;
  return (
    <View pointerEvents="none" style={styles.mark}>
      <Image
        source={
          isOwnSecret
            ? require('@assets/img/square/self_icon.png')
            : require('@assets/img/square/influencer.png')
        }
        style={markSize}
      />
    </View>
  );
}

/** The deployment's own picture; until it has come, one of the app's. */
function OfficialBadge() {
  const [isLoaded, setLoaded] = useState(false);
  const { simplified, traditional } = settings.officialBadge;
  const label = tranlationText('官方账号');
  return (
    <View accessibilityLabel={label} style={styles.officialPlace}>
      {isLoaded ? null : (
        <ImageBackground source={require('@assets/img/square/official.png')} style={styles.official}>
          <Text style={styles.officialText}>{label}</Text>
        </ImageBackground>
      )}
      <CachedImage
        source={{ uri: pictureByLanguage(simplified, traditional) }}
        resizeMode="contain"
        onLoad={() => setLoaded(true)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const markSize = { width: scaleSizeW(34), height: scaleSizeW(34) };
const badge = { width: scaleSizeW(175.5), height: scaleSizeW(30) };

const styles = StyleSheet.create({
  row: { height: scaleSizeW(130), flexDirection: 'row', alignItems: 'center' },
  avatar: { width: CONTENT_LEFT, paddingLeft: scaleSizeW(44), alignItems: 'flex-start' },
  mark: { position: 'absolute', right: scaleSizeW(20), bottom: -scaleSizeW(2) },
  names: { flexShrink: 1 },
  besideLabel: { maxWidth: scaleSizeW(360) },
  gap: { flexGrow: 1, minWidth: scaleSizeW(20) },
  more: { width: scaleSizeW(100), height: scaleSizeW(90), alignItems: 'center', justifyContent: 'center' },
  officialPlace: { ...badge, marginVertical: scaleSizeW(6) },
  official: { ...badge, alignItems: 'center', justifyContent: 'center' },
  officialText: {
    marginLeft: scaleSizeW(20),
    fontSize: scaleSizeW(20),
    fontWeight: '600',
    color: colors.onMain,
  },
});
