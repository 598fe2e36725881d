import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, textStyles } from '@/ui/theme/theme';
import type { PetInfo } from '../state/PetInfo';
import { fillOf, getPetActive, levelProgress } from '../state/petRules';
import { PopoverComponent } from './PopoverComponent';

const BAR_WIDTH = scaleSizeW(340);
const BAR_HEIGHT = scaleSizeW(18);
const LAST_OPEN_LEVEL = 20;
const fills = {
  experience: ['#FA742B', '#FFE985'],
  weak: ['#FF1A1A', '#FF5656'],
  strong: ['#5485F3', '#96BEFF'],
};

/** There is a button that tells why the level stays. */
export const explainsLevel = ({ level }: PetInfo) => (level?.level ?? 0) > LAST_OPEN_LEVEL;

/** Level, stamina and gifts of a grown pet. */
export function PetStats({ pet, displayGift }: { pet: PetInfo; displayGift: boolean }) {
  const { count, max, isWeak } = getPetActive(pet);
  return (
    <>
      <Bar label={`LV.${pet.level?.level ?? 0}`} {...levelProgress(pet)} fill={fills.experience}>
        {explainsLevel(pet) ? <PopoverComponent /> : null}
      </Bar>
      <Bar
        label={tranlationText('体力值')}
        count={count}
        max={max}
        fill={isWeak ? fills.weak : fills.strong}
      />
      {displayGift ? (
        <View style={styles.row}>
          <Image source={require('@assets/img/pet/gift.png')} style={styles.icon} />
          <Text style={styles.figure}>{pet.gift?.count ?? 0}</Text>
          <Image source={require('@assets/img/pet/popular.png')} style={styles.icon} />
          <Text style={styles.figure}>{pet.gift?.popular ?? 0}</Text>
        </View>
      ) : null}
    </>
  );
}

interface BarProps {
  label: string;
  count: number;
  max: number;
  fill: string[];
  children?: ReactNode;
}

function Bar({ label, count, max, fill, children }: BarProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.track}>
        <GradientView colorsArray={fill} style={[styles.fill, { width: BAR_WIDTH * fillOf(count, max) }]} />
        <Text style={styles.value}>{`${count}/${max}`}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: scaleSizeW(40), flexDirection: 'row', alignItems: 'center' },
  label: { minWidth: scaleSizeW(80), fontSize: setSpText(22), fontWeight: '500', color: colors.secondary },
  track: {
    width: BAR_WIDTH,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: '#D4D7E4',
  },
  fill: { position: 'absolute', height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2 },
  value: {
    fontSize: setSpText(17),
    lineHeight: BAR_HEIGHT,
    fontWeight: '700',
    alignSelf: 'center',
    paddingHorizontal: BAR_HEIGHT / 2,
    borderRadius: BAR_HEIGHT / 2,
    overflow: 'hidden',
    color: '#fff',
    // White alone can't be read on the track or the yellow end of the fill.
    backgroundColor: 'rgba(38, 36, 58, 0.35)',
  },
  icon: { width: scaleSizeW(30), height: scaleSizeW(30) },
  figure: {
    ...textStyles.note,
    marginLeft: scaleSizeW(8),
    marginRight: scaleSizeW(36),
    color: colors.secondary,
  },
});
