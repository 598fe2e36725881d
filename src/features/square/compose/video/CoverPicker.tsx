import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { pickPicture } from '@/core/host/pictures';
import { tranlationText } from '@/core/language/tranlation';
import { hostPicture } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors, gradients, radii, textStyles } from '@/ui/theme/theme';

interface CoverPickerProps {
  firstCover: string;
  /** "" while the first frame is the cover */
  selectedCover: string;
  /** Of the video, width by height. */
  ratio: number;
  onChange: (selectedCover: string) => void;
  /** From the tap until the picked cover is ready, or none comes. */
  onPicking: (isPicking: boolean) => void;
}

const CROP_WIDTH = 720;

export function CoverPicker({ firstCover, selectedCover, ratio, onChange, onPicking }: CoverPickerProps) {
  const pickSingle = async () => {
    onPicking(true);
    const size = { width: CROP_WIDTH, height: Math.trunc(CROP_WIDTH / ratio) };
    const picture = await pickPicture('photo_album', size, { delay: 50 });
    onPicking(false);
    if (picture) onChange(picture.path);
  };

  return (
    <>
      <Text style={textStyles.name}>{tranlationText('设置封面')}</Text>
      <View style={styles.frame}>
        <CachedImage source={{ uri: hostPicture(selectedCover || firstCover) }} style={styles.picture} />
        <Image source={require('@assets/img/square/video_bg.png')} style={styles.picture} />
        {selectedCover ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={tranlationText('删除封面')}
            hitSlop={8}
            onPress={() => onChange('')}
            style={styles.close}
          >
            <Image source={require('@assets/img/square/close.png')} style={styles.cross} />
          </TouchableOpacity>
        ) : (
          <Text style={styles.caption}>{tranlationText('默认使用视频第一帧')}</Text>
        )}
        <ReactButton
          colorsArray={gradients.main}
          noRepeatTime={1000}
          onPress={pickSingle}
          style={styles.button}
        >
          <Text style={styles.label}>{tranlationText('从相册选择')}</Text>
        </ReactButton>
      </View>
    </>
  );
}

const size = { width: scaleSizeW(220), height: scaleSizeW(294) };

const styles = StyleSheet.create({
  frame: {
    ...size,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: radii.medium,
    backgroundColor: colors.placeholder,
  },
  picture: { ...size, position: 'absolute' },
  close: { position: 'absolute', top: scaleSizeW(6), right: scaleSizeW(6) },
  cross: { width: scaleSizeW(40), height: scaleSizeW(40) },
  caption: { ...textStyles.caption, marginBottom: scaleSizeW(8), textAlign: 'center', color: '#fff' },
  button: { height: scaleSizeW(50), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: setSpText(24), fontWeight: '500', color: colors.onMain },
});
