import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSizeH, scaleSizeW, setSpText } from '@/core/utils/screen';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import type { PlayHandle } from '@/ui/hostViews/usePlayStatus';
import type { PictureSource } from '@/ui/pictures/CachedImage';
import { LoadingRadiusImage } from '@/ui/pictures/LoadingRadiusImage';

interface PeopleItemProps {
  /** Of the decoration; empty on a seat without one. */
  ref?: Ref<PlayHandle>;
  photo?: PictureSource;
  name?: string;
  isVip?: boolean;
  /** JSON text of the avatar's decoration. */
  headerDecor?: string;
}

const freeSeat = require('@assets/img/zuvovere/unoccupied.png');
const AVATAR = scaleSizeH(84);

/** One seat of a room to watch; without properties a free one. */
export function PeopleItem({ ref, photo = freeSeat, name = ' ', isVip, headerDecor }: PeopleItemProps) {
  return (
    <View pointerEvents="none" style={styles.seat}>
      <View style={styles.centre}>
        <LoadingRadiusImage
          source={photo}
          defaultImg={freeSeat}
          imageWidth={AVATAR}
          radiusWidth={headerDecor ? 0 : StyleSheet.hairlineWidth}
          borderColor={headerDecor ? 'transparent' : '#fff'}
        />
        {headerDecor ? (
          <AvatarAnimationView ref={ref} setDecor={headerDecor} style={styles.decoration} />
        ) : null}
      </View>
      <Text numberOfLines={1} style={[styles.name, isVip && styles.vip]}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  seat: { width: scaleSizeW(110), alignItems: 'center' },
  centre: { height: AVATAR + 2, alignItems: 'center', justifyContent: 'center' },
  decoration: { position: 'absolute', width: AVATAR * 1.4, height: AVATAR * 1.4 },
  name: {
    width: scaleSizeW(100),
    // A free seat's blank would be lower than a name, and the seat stand lower than its neighbours.
    minHeight: setSpText(30),
    marginTop: scaleSizeW(8),
    fontSize: setSpText(20),
    textAlign: 'center',
    color: '#fff',
  },
  vip: { color: '#ed2e4c' },
});
