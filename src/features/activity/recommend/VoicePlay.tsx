import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import { ReactGifImageView } from '@/ui/hostViews/ReactGifImageView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import type { VoiceIntroduceFields } from '../state/recommendRecords';

interface VoicePlayProps {
  voice?: VoiceIntroduceFields | null;
  playMusic: (voice: VoiceIntroduceFields) => void;
}

const APPROVED = 1;

function isHeard(
  { squareMedia: { audioInfo, currentMoment, loadedMoment } }: RootState,
  url?: string,
): boolean {
  const isOn = audioInfo?.status === audioStatus.playing || audioInfo?.status === audioStatus.loading;
  // A post's song goes on when the voice that was asked for can't be played.
  return isOn && !loadedMoment && currentMoment?.audios?.[0]?.url === url;
}

/** A user's voice introduction, once it has been approved. */
export function VoicePlay({ voice, playMusic }: VoicePlayProps) {
  const isPlaying = useAppSelector((state) => isHeard(state, voice?.url));
  if (!voice?.url || voice.status !== APPROVED) return null;
  return (
    <View style={styles.pill}>
      <Pressable
        role="button"
        aria-label={tranlationText(isPlaying ? '暂停' : '播放')}
        onPress={() => playMusic(voice)}
        style={styles.button}
      >
        <Text selectable={false} style={styles.glyph}>
          {isPlaying ? iconGlyphs.voicePause : iconGlyphs.voicePlay}
        </Text>
      </Pressable>
      {isPlaying ? (
        <ReactGifImageView loadUrl={`${settings.imageHost}/default/sound_waves.gif`} style={styles.wave} />
      ) : (
        <Image source={require('@assets/img/recommend/sound_wave.png')} style={styles.wave} />
      )}
      <Text selectable={false} style={styles.time}>{`${voice.time} ''`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: scaleSizeW(260),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSizeW(8),
    borderRadius: radii.round,
    backgroundColor: colors.main,
  },
  button: { ...sized(60), alignItems: 'center', justifyContent: 'center' },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(34), color: colors.onMain },
  wave: { width: scaleSizeW(101), height: scaleSizeW(28) },
  time: { flex: 1, textAlign: 'center', fontSize: setSpText(24), color: colors.onMain },
});
