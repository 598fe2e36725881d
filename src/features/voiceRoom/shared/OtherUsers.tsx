import { memo, type Ref, useEffect, useMemo, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { thumbnailOf } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { type PlayHandle, usePlayStatus } from '@/ui/hostViews/usePlayStatus';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, radii } from '@/ui/theme/theme';

interface OtherUsersProps {
  ref?: Ref<PlayHandle>;
  users?: ReadonlyArray<{ avatar?: string; name?: string } | null> | null;
  /** Diameter of an avatar, in points. */
  imageWH?: number;
  container?: StyleProp<ViewStyle>;
  /** Each avatar of the plain row overlaps the next. */
  folding?: boolean;
  /** Four slots with names in place of the plain row. */
  isAudio?: boolean;
  /** Pixels asked of the image host. */
  limitWH?: number;
  nameStyle?: StyleProp<TextStyle>;
  showDisco?: boolean;
  discoDancingBoxList?: readonly string[];
}

const SLOTS = [0, 1, 2, 3];
const defaultAvatar = require('@assets/img/ic_default_user.png');

/** The people in a room. */
export const OtherUsers = memo(function OtherUsers(props: OtherUsersProps) {
  const { users, imageWH = scaleSizeW(34), limitWH = 30, folding = true, container } = props;
  const status = usePlayStatus(props.ref);
  const boxes = props.showDisco ? props.discoDancingBoxList : undefined;
  const decorations = useMemo(
    () =>
      users?.slice(0, SLOTS.length).map((user) => user && boxes?.[Math.floor(Math.random() * boxes.length)]),
    [users, boxes],
  );

  const avatar = (address?: string) => (
    <View style={[styles.ring, { width: imageWH, height: imageWH }]}>
      <FastImage
        source={address ? { uri: thumbnailOf(address, limitWH) } : null}
        defaultSource={defaultAvatar}
        style={styles.picture}
      />
    </View>
  );

  if (props.isAudio) {
    return (
      <View style={[styles.slots, container]}>
        {SLOTS.map((slot) => (
          <View key={slot} style={styles.slot}>
            {avatar(users?.[slot]?.avatar)}
            {decorations?.[slot] ? <Disco box={decorations[slot]} around={imageWH} status={status} /> : null}
            <Text numberOfLines={1} style={[styles.name, props.nameStyle]}>
              {users?.[slot]?.name ?? ''}
            </Text>
          </View>
        ))}
      </View>
    );
  }

  if (!users?.length) return null;
  const pictured = users.filter((user) => user?.avatar);
  return (
    <View style={[styles.row, container]}>
      {pictured.map((user, place) => (
        <View key={place} style={folding && place > 0 && styles.folded}>
          {avatar(user?.avatar)}
        </View>
      ))}
    </View>
  );
});

function Disco({ box, around, status }: { box: string; around: number; status: string }) {
  const view = useRef<PlayHandle>(null);
  useEffect(() => view.current?.setAction(status), [status]);
  return (
    <AvatarAnimationView
      ref={view}
      setDecor={JSON.stringify({ avatar_box_type: box })}
      style={[styles.disco, { width: around * 1.1, height: around * 1.1, top: -around * 0.05 }]}
    />
  );
}

const styles = StyleSheet.create({
  slots: { flexDirection: 'row', gap: scaleSizeW(8) },
  slot: { width: scaleSizeW(80), alignItems: 'center' },
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  folded: { marginLeft: -scaleSizeW(10) },
  ring: { borderRadius: radii.round, borderWidth: scaleSizeW(2), borderColor: '#fff' },
  picture: { flex: 1, borderRadius: radii.round },
  disco: { position: 'absolute' },
  name: {
    maxWidth: scaleSizeW(80),
    height: setSpText(28),
    marginTop: scaleSizeW(4),
    fontSize: setSpText(18),
    lineHeight: setSpText(28),
    color: colors.secondary,
  },
});
