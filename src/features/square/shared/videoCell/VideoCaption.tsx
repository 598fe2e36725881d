import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { offersFollow, posterOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { ReactButton } from '@/ui/controls/ReactButton';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { gradients, radii } from '@/ui/theme/theme';
import { usePosterName } from '../cell/usePosterName';
import type { PostTaps } from '../cell/usePostTaps';
import { useAtUsersString } from '../text/useAtUsersString';
import { legible } from './legible';

/** Who posted a video and what they wrote, over the lower edge of its card. */
export function VideoCaption({ moment, taps }: { moment: Moment; taps: PostTaps }) {
  const poster = posterOf(moment);
  const name = usePosterName(poster, moment.anonymous);
  const mentioned = useAtUsersString(moment.at_users);
  return (
    <View style={styles.band}>
      <View style={styles.row}>
        <Pressable onPress={taps.openPoster} style={[styles.row, styles.poster]}>
          <View style={styles.avatarPlace}>
            <UserPicture uri={updateImageWithLimit(poster?.image ?? '', 100, 100)} style={styles.avatar} />
            {poster?.influential ? (
              <Image source={require('@assets/img/square/influencer.png')} style={styles.badge} />
            ) : null}
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </Pressable>
        {offersFollow(moment) ? (
          <ReactButton
            colorsArray={gradients.main}
            noRepeatTime={0}
            onPress={taps.pressFollow}
            style={styles.follow}
          >
            <Text style={styles.followText}>{tranlationText('关注')}</Text>
          </ReactButton>
        ) : null}
      </View>
      <Text numberOfLines={1} style={styles.text}>
        {moment.text}
        {mentioned ? (
          <Text suppressHighlighting onPress={taps.openAtUsers} style={styles.link}>
            {mentioned}
          </Text>
        ) : null}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: scaleSizeW(124),
    paddingRight: scaleSizeW(24),
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  poster: { flexShrink: 1 },
  avatarPlace: { marginHorizontal: scaleSizeW(20) },
  avatar: { width: scaleSizeW(60), height: scaleSizeW(60), borderRadius: scaleSizeW(30) },
  badge: {
    position: 'absolute',
    right: -scaleSizeW(8),
    bottom: -scaleSizeW(6),
    width: scaleSizeW(34),
    height: scaleSizeW(34),
  },
  name: { ...legible, flexShrink: 1, fontSize: setSpText(28), fontWeight: '600' },
  follow: {
    width: scaleSizeW(88),
    height: scaleSizeW(44),
    marginLeft: scaleSizeW(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  followText: { fontSize: setSpText(22), fontWeight: '500', color: '#fff' },
  text: { ...legible, marginLeft: scaleSizeW(99), fontSize: setSpText(26), lineHeight: setSpText(38) },
  link: { color: '#A9D6FF' },
});
