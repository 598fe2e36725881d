/*
 * Holds the two championship banners, one for the hall and one for the pool game. Both read what
 * they show from the store and leave the way onward to their callers, through `onPress` and its
 * kin. The hall banner depends on pictures sent by the server and vanishes without them; the pool
 * banner has a built-in picture and is drawn in any case, with the daily hours laid over it.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { languageCodes, localeRegion } from '@/core/language/localeRegion';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, gradients, radii } from '@/ui/theme/theme';
import { typed } from '../parts/looks';
import { getChampionshipPeriod } from './championshipPeriod';
import { type FunGame, poolGame } from './funGameEntries';

export function HallBanner({ onPress }: { onPress: () => void }) {
  const pictures = useAppSelector(
    ({ checkRegisterReducer }) => checkRegisterReducer.data?.sud_high_enter_image,
  );
  // The `zh` picture decides for every language: without it there is no banner, even if `zh_tw`
  // was sent.
  if (!pictures?.zh) return null;
  // Languages other than `LANGUAGE_ZH` take `zh_tw`. Where that is missing, the source is null and
  // the bundled `defaultSource` remains.
  const uri = localeRegion() === languageCodes.LANGUAGE_ZH ? pictures.zh : pictures.zh_tw;
  return (
    <TouchableOpacity
      testID="hall-banner"
      accessibilityRole="button"
      accessibilityLabel={tranlationText('全民锦标赛')}
      activeOpacity={0.85}
      onPress={onPress}
      style={styles.banner}
    >
      <FastImage
        source={uri ? { uri } : null}
        defaultSource={require('@assets/img/home/styleV3/hall_banner.png')}
        style={styles.picture}
      />
    </TouchableOpacity>
  );
}

export interface PoolBannerProps {
  onPressPool: (game: FunGame) => void;
  /**
   * For the ranking button, which lies inside the banner but has its own press handler.
   */
  onPressRank: () => void;
}

export function PoolBanner({ onPressPool, onPressRank }: PoolBannerProps) {
  // Worked out anew on each render, in the device's time zone: a start of "20:00" from the server
  // reads "12:00" on a device at UTC+0. Without both times there is no period, and the text keeps
  // its words with the hours left blank.
  const period = getChampionshipPeriod(
    useAppSelector(({ higGame }) => higGame.championshipsMap.get(poolGame.type)),
  );
  // `accessible={false}` keeps the banner from merging its content into one element for screen
  // readers, which would hide the ranking button inside it.
  return (
    <TouchableOpacity
      testID="pool-banner"
      accessible={false}
      activeOpacity={0.85}
      onPress={() => onPressPool(poolGame)}
      style={styles.banner}
    >
      <Image source={require('@assets/img/home/styleV3/pool_banner.png')} style={styles.picture} />
      <View style={styles.strip}>
        <View>
          <Text style={styles.title}>{tranlationText(poolGame.name)}</Text>
          <Text style={styles.hours}>
            {tranlationText(`每天 ${period?.strStarTime ?? ''}至${period?.strEndTime ?? ''} 正式开始！`)}
          </Text>
        </View>
        <ReactButton colorsArray={gradients.gold} noRepeatTime={0} onPress={onPressRank} style={styles.rank}>
          <Text style={styles.rankText}>{tranlationText('排行榜')}</Text>
        </ReactButton>
      </View>
    </TouchableOpacity>
  );
}

/**
 * `strip` covers the lowest 104 of the picture's 320, and `overflow: 'hidden'` on `banner` cuts
 * both to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    marginTop: scaleSizeW(20),
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: scaleSizeW(20),
  },
  picture: sized(690, 320),
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: scaleSizeW(104),
    paddingHorizontal: scaleSizeW(28),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'rgba(6, 58, 54, 0.55)',
  },
  title: { ...typed(32), fontWeight: 'bold', color: colors.onMain },
  hours: { ...typed(22), color: colors.onMain },
  rank: { ...sized(148, 56), alignItems: 'center', justifyContent: 'center', borderRadius: radii.round },
  rankText: { ...typed(26), fontWeight: 'bold', color: '#7A3C00' },
});
