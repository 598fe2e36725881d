import { memo, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { BattleStanding } from '../battle/BattleStanding';
import { BASELINE, inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { PlayerAvatar, RealmBadge, sectLine } from '../parts/Player';
import type { OnClick } from './commands';

/** The user in the middle of the lobby: figure, name, realm and sect. */
export const PlayerPanel = memo(function PlayerPanel({ onClick }: { onClick: OnClick }) {
  const name = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.name);
  const image = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.image);
  const player = useAppSelector(({ xiuxian }) => xiuxian.user);
  const sect = player?.userZongMenInfo;
  return (
    <View pointerEvents="box-none" style={styles.panel}>
      <Figure />
      <Plate source={require('@assets/img/xiuxian/name_bg.png')} size={[380, 88]} style={styles.namePlate}>
        <Text numberOfLines={1} style={styles.name}>
          {tranlationText(name ?? '')}
        </Text>
        <RealmBadge player={player} own />
        <Pressable
          role="button"
          aria-label={tranlationText('成就')}
          onPress={() => onClick('chengjiu', player)}
          style={styles.avatar}
        >
          <PlayerAvatar image={image} size={108} pixels={400} />
        </Pressable>
      </Plate>
      <Plate source={require('@assets/img/xiuxian/zongmen_bg.png')} size={[340, 46]} style={styles.sect}>
        <Text numberOfLines={1} style={styles.sectName}>
          {sectLine(sect ? (sect.name ?? '') : '暂未加入宗门')}
        </Text>
      </Plate>
      <BattleStanding onClick={onClick} />
    </View>
  );
});

function Figure() {
  const isMale = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.sex === 1);
  const [translateY] = useState(() => new Animated.Value(0));
  useWhileVisible(() => {
    const move = (toValue: number, duration: number, easing: (t: number) => number) =>
      Animated.timing(translateY, { toValue, duration, easing, useNativeDriver: USE_NATIVE_DRIVER });
    const sway = Easing.inOut(Easing.sin);
    const float = Animated.loop(Animated.sequence([move(-10, 2000, sway), move(0, 2000, sway)]));
    float.start();
    return () => {
      float.stop();
      move(0, 300, Easing.out(Easing.quad)).start();
    };
  });
  return (
    <Animated.Image
      source={isMale ? require('@assets/img/xiuxian/male.png') : require('@assets/img/xiuxian/female.png')}
      style={[sized(472, 540), { transform: [{ translateY }] }]}
    />
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: BASELINE + scaleSizeW(10),
    width: scaleSizeW(472),
    alignSelf: 'center',
    alignItems: 'center',
  },
  namePlate: { marginTop: -scaleSizeW(70), paddingLeft: scaleSizeW(80) },
  name: { ...writing(28, inks.light, '700'), maxWidth: scaleSizeW(250) },
  avatar: { position: 'absolute', left: -scaleSizeW(10) },
  sect: { marginTop: scaleSizeW(14), marginBottom: scaleSizeW(6) },
  sectName: { ...writing(24, inks.gold), maxWidth: scaleSizeW(300) },
});
