import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import type { OnClick } from '../lobby/commands';
import { IconButton } from '../parts/IconButton';
import { BASELINE, inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { runningBattle } from '../state/selectors';
import { BattleCountDown } from './GameCountDownText';
import { type BattleIcon, battleButtons } from './phases';

const icons: Record<BattleIcon, number> = {
  rules: require('@assets/img/xiuxian/rules.png'),
  reward: require('@assets/img/xiuxian/reward.png'),
  watch: require('@assets/img/xiuxian/watch.png'),
  apply: require('@assets/img/xiuxian/apply.png'),
  power: require('@assets/img/xiuxian/power.png'),
  declare: require('@assets/img/xiuxian/declare.png'),
  rally: require('@assets/img/xiuxian/rally.png'),
  battle: require('@assets/img/xiuxian/battle.png'),
};

/** What can be done in this phase of the world battle, and the hint beside the sign-up. */
export const BattleButtons = memo(function BattleButtons({ onClick }: { onClick: OnClick }) {
  const info = useAppSelector(runningBattle);
  if (!info) return null;
  return (
    <>
      {info.red_dot_apply > 0 && (
        <Plate source={require('@assets/img/xiuxian/tips_bg.png')} size={[460, 118]} style={styles.bubble}>
          <Text numberOfLines={2} style={styles.tips}>
            {tranlationText(info.tips)}
          </Text>
        </Plate>
      )}
      <View style={styles.column}>
        {battleButtons(info).map(({ label, icon, command, large, until }, place) => (
          <IconButton
            key={`${place}-${icon}`}
            icon={icons[icon]}
            label={label}
            kind={large ? 'large' : 'normal'}
            onPress={() => onClick(command)}
          >
            {until !== undefined && <BattleCountDown targetTime={until} style={styles.countDown} />}
          </IconButton>
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  column: { position: 'absolute', right: scaleSizeW(20), bottom: BASELINE },
  bubble: {
    position: 'absolute',
    right: scaleSizeW(132),
    bottom: BASELINE + scaleSizeW(50),
    pointerEvents: 'none',
  },
  tips: { ...writing(24, inks.dark), marginLeft: scaleSizeW(30), marginRight: scaleSizeW(50) },
  countDown: {
    ...writing(19, inks.gold, '600'),
    paddingHorizontal: scaleSizeW(10),
    overflow: 'hidden',
    borderRadius: scaleSizeW(13),
    backgroundColor: 'rgba(34, 28, 92, 0.8)',
  },
});
