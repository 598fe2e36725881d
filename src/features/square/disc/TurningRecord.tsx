/*
 * Spins the poster of the loaded post beneath a fixed needle while the audio status is playing. A
 * turn is one run of an animated value up to 1, and its completion starts the next, so the chain
 * needs no timer. When playing stops or the component unmounts, the effect's cleanup halts the
 * value and notes how long the rest of the turn takes, which becomes the length of the next first
 * run.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { posterOf } from '@/features/square/state/postKinds';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { glide } from './motion';

const FIRST_TURN = 3000;
const TURN = 5000;

const nobody = require('@assets/img/zuvovere_male.png');

/** The record with the singer's picture, which turns while the song plays and goes on from where it stopped. */
export function TurningRecord() {
  const isPlaying = useAppSelector(
    ({ squareMedia }) => squareMedia.audioInfo?.status === audioStatus.playing,
  );
  const image = useAppSelector(
    ({ squareMedia: { loadedMoment } }) => loadedMoment && posterOf(loadedMoment)?.image,
  );
  const [angle] = useState(() => new Animated.Value(0));
  // Kept in a ref because it must outlive a pause but has no bearing on what is rendered.
  const restOfTurn = useRef(FIRST_TURN);

  useEffect(() => {
    if (!isPlaying) return;
    const turn = (duration: number) =>
      glide(angle, 1, duration, { useNativeDriver: USE_NATIVE_DRIVER && !isIOS() }).start(({ finished }) => {
        // Halting the value also ends the run, with finished false. Without this check the stopped
        // record would start again at once.
        if (!finished) return;
        // 0 and 1 show the same angle, so the jump back can't be seen.
        angle.setValue(0);
        turn(TURN);
      });
    turn(restOfTurn.current);
    return () =>
      angle.stopAnimation((turned) => {
        // Halted at 0.25, the record has 0.75 * 5000 = 3750 ms left, which resumes it at the speed
        // of a full turn.
        restOfTurn.current = (1 - turned) * TURN;
      });
  }, [angle, isPlaying]);

  const rotate = angle.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.record}>
      <Image source={require('@assets/img/audio/ic_disc.png')} style={[styles.record, styles.behind]} />
      <Animated.View style={{ transform: [{ rotate }] }}>
        <CachedImage source={image ? { uri: image } : nobody} placeholder={nobody} style={styles.picture} />
      </Animated.View>
      <Image source={require('@assets/img/audio/ic_needle.png')} style={styles.needle} />
    </View>
  );
}

const styles = StyleSheet.create({
  record: {
    width: scaleSizeW(144),
    height: scaleSizeW(144),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  behind: { position: 'absolute' },
  picture: { width: scaleSizeW(50), height: scaleSizeW(50), borderRadius: scaleSizeW(25) },
  needle: {
    position: 'absolute',
    left: scaleSizeW(29),
    top: scaleSizeW(9),
    width: scaleSizeW(110),
    height: scaleSizeW(105),
  },
});
