import { useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { centred, radii, textStyles } from '@/ui/theme/theme';
import { Backdrop, SentPicture } from '../../parts/pictures';
import type { PlanetBox } from '../../state/eUniverseReducer';
import { space } from '../look';

interface UniverseBoxModalProps {
  visible: boolean;
  planetBox: PlanetBox | null;
  remainderExploreCount: number;
  onClose: () => void;
}

const SUPER_LEVEL = 2;
const panelColors = ['#5566E8', '#7A4FE0', '#C45BD8'];
const confirmColors = ['#FFE28A', '#FFB52E'];

/** What exploring a planet found. Only its button closes it. */
export function UniverseBoxModal({
  visible,
  planetBox,
  remainderExploreCount,
  onClose,
}: UniverseBoxModalProps) {
  const [scaleValue] = useState(() => new Animated.Value(0));
  const isSuper = !!planetBox?.has_prop && planetBox.lv === SUPER_LEVEL;
  const onAnimationEnd = () => {
    if (!visible || !isSuper) return scaleValue.setValue(0);
    Animated.timing(scaleValue, { toValue: 1, duration: 200, useNativeDriver: USE_NATIVE_DRIVER }).start();
  };

  const find = planetBox?.has_prop ? (
    <Reward gift={planetBox.gift_info} />
  ) : (
    <NothingFound left={remainderExploreCount} />
  );
  const confirm = (
    <PillButton
      text="确认"
      colors={confirmColors}
      onPress={onClose}
      style={styles.confirm}
      textStyle={styles.confirmText}
    />
  );
  return (
    // A late answer waits in the store, so the dialog may be created visible: the reward grows only after a movement.
    <TcModal
      visible={visible}
      animateAppear={visible}
      wrapStyle={styles.wrap}
      onAnimationEnd={onAnimationEnd}
    >
      {isSuper ? (
        <Animated.View testID="super-reward" style={[styles.burst, { transform: [{ scale: scaleValue }] }]}>
          <AwardAnimation />
          {find}
          {confirm}
        </Animated.View>
      ) : (
        <View style={styles.card}>
          <Backdrop source={require('@assets/img/universe/box_card.png')} />
          <Text style={styles.ribbon}>{tranlationText('一   探索宝藏   一')}</Text>
          <GradientView colorsArray={panelColors} gradientDirection="maindiagonal" style={styles.panel}>
            <View style={styles.halos}>
              <Image
                source={require('@assets/img/universe/halo.png')}
                style={[styles.halo, styles.upperHalo]}
              />
              <Image
                source={require('@assets/img/universe/halo.png')}
                style={[styles.halo, styles.lowerHalo]}
              />
            </View>
            {find}
            {confirm}
          </GradientView>
        </View>
      )}
    </TcModal>
  );
}

function AwardAnimation() {
  const [hasFailed, setHasFailed] = useState(false);
  const still = require('@assets/img/universe/award.png');
  return (
    <CachedImage
      source={hasFailed ? still : { uri: `${settings.imageHost}/webp/award_animation.webp` }}
      placeholder={still}
      onError={() => setHasFailed(true)}
      style={StyleSheet.absoluteFill}
    />
  );
}

function Reward({ gift }: { gift: PlanetBox['gift_info'] }) {
  if (!gift) return null;
  const amount = gift.day ? `${gift.day}天` : (gift.count ?? 1);
  return (
    <>
      <View style={styles.icon}>
        <SentPicture url={gift.url} size={200} />
      </View>
      <Text style={[styles.caption, styles.rewardCaption]}>
        {tranlationText(`${textOf(gift.name)}*${amount}`)}
      </Text>
    </>
  );
}

function NothingFound({ left }: { left: number }) {
  return (
    <>
      <Image source={require('@assets/img/universe/box_empty.png')} style={styles.nothing} />
      <Text style={styles.caption}>
        {tranlationText(left === 0 ? '今日宝藏已探索完，明天再来试试吧' : '未探索到宝藏，换个星球试试吧')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  burst: { ...centred, width: scaleSizeW(750), height: scaleSizeW(800), paddingTop: scaleSizeW(190) },
  card: { width: scaleSizeW(690), height: scaleSizeW(1035), alignItems: 'center' },
  ribbon: {
    ...textStyles.title,
    position: 'absolute',
    top: scaleSizeW(300),
    lineHeight: scaleSizeW(72),
    color: '#fff',
  },
  panel: {
    ...centred,
    width: scaleSizeW(500),
    height: scaleSizeW(530),
    marginTop: scaleSizeW(410),
    overflow: 'hidden',
    borderRadius: radii.sheet,
  },
  halos: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  halo: { ...sized(260), position: 'absolute' },
  upperHalo: { left: -scaleSizeW(100), top: -scaleSizeW(100) },
  lowerHalo: { right: -scaleSizeW(100), bottom: -scaleSizeW(100) },
  icon: {
    ...centred,
    ...sized(218),
    borderRadius: radii.sheet,
    backgroundColor: 'rgba(255, 255, 255, 0.22)',
  },
  nothing: { width: scaleSizeW(341), height: scaleSizeW(256) },
  caption: { ...textStyles.body, marginTop: scaleSizeW(22), textAlign: 'center', color: '#fff' },
  rewardCaption: {
    paddingVertical: scaleSizeW(6),
    paddingHorizontal: scaleSizeW(28),
    overflow: 'hidden',
    borderRadius: radii.card,
    fontSize: setSpText(32),
    fontWeight: 'bold',
    color: space.gold,
    backgroundColor: 'rgba(28, 16, 80, 0.8)',
  },
  confirm: { width: scaleSizeW(272), height: scaleSizeW(96), marginTop: scaleSizeW(32) },
  confirmText: { color: '#7A3B00' },
});
