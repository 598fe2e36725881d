import { Fragment } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { OnClick } from '../lobby/commands';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { runningBattle } from '../state/selectors';
import { citiesOf } from './cities';
import { BattleCountDown } from './GameCountDownText';
import { phasesOf } from './phases';

/** The sect's strength before the world battle and its cities during it; else an empty place as high. */
export function BattleStanding({ onClick }: { onClick: OnClick }) {
  const info = useAppSelector(runningBattle);
  const { participating, beforeOpening, battleWindow } = (info && phasesOf(info)) ?? {};
  if (!info || !participating || !(beforeOpening || battleWindow)) {
    return (
      <View aria-hidden style={styles.unseen}>
        <View style={sized(320, 140)} />
        <Text style={styles.countDown}>{tranlationText('zuzo开启：')}</Text>
      </View>
    );
  }
  return (
    <>
      <Plate source={require('@assets/img/xiuxian/battle_bg.png')} size={[320, 140]}>
        {beforeOpening ? (
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.text}>
              {tranlationText('宗门战力：')}
              <Text style={styles.value}>{info.zongmen_combat_power}</Text>
            </Text>
          </View>
        ) : (
          <Pressable
            role="button"
            aria-label={tranlationText('城池')}
            onPress={() => onClick('war_city_detail', info)}
            style={styles.line}
          >
            {citiesOf(info).map(({ icon, count }, place) => (
              <Fragment key={place}>
                <Image source={icon} style={sized(38)} />
                <Text style={styles.text}>{count}</Text>
              </Fragment>
            ))}
          </Pressable>
        )}
        <Pressable
          role="button"
          onPress={() => onClick('reward_description', { desc: info.des })}
          style={styles.line}
        >
          <Text numberOfLines={1} style={styles.text}>
            {tranlationText(beforeOpening ? '当前奖励倍数：' : '奖励倍数：')}
            <Text style={styles.value}>{info.awards_rate}</Text>
            {tranlationText('倍')}
          </Text>
          <Image source={require('@assets/img/xiuxian/magnifier.png')} style={sized(26)} />
        </Pressable>
      </Plate>
      <BattleCountDown
        displayText={tranlationText(beforeOpening ? 'zuzo开启：' : 'zuzo结束：')}
        targetTime={beforeOpening ? info.open_time : info.battle_end_time}
        style={styles.countDown}
      />
    </>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  line: { height: scaleSizeW(54), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6) },
  text: writing(23),
  value: { color: inks.gold, fontWeight: '700' },
  countDown: { ...writing(24, inks.dark, '600'), marginTop: scaleSizeW(4) },
});
