import { StyleSheet, Text, View } from 'react-native';
import { setSpText } from '@/core/utils/screen';
import { Spinner } from '@/ui/controls/Spinner';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { GREY_COLOR_3 } from '@/ui/theme/theme';
import { AvatarCircle, type AvatarCircleProps, AvatarPicture } from './AvatarCircle';
import type { PictureSource } from './CachedImage';
import { useLoadStatus } from './useLoadStatus';

export interface LoadingRadiusImageProps extends AvatarCircleProps {
  /** Shown after a failure; without it an error sign. */
  defaultImg?: PictureSource | null;
}

/** A circular avatar with a grey disc while it loads. */
export function LoadingRadiusImage({ defaultImg, ...props }: LoadingRadiusImageProps) {
  const [status, setStatus] = useLoadStatus(props.source);
  return (
    <AvatarCircle {...props}>
      {status !== 'failed' ? (
        <AvatarPicture {...props} placeholder={props.defaultSource} onEnd={setStatus} />
      ) : defaultImg ? (
        <AvatarPicture {...props} source={defaultImg} />
      ) : (
        <Text style={styles.glyph}>{iconGlyphs.pictureError}</Text>
      )}
      {status === 'loading' ? (
        <View style={styles.loading} pointerEvents="none">
          <Spinner color="#b2b2b2" {...props.indicatorProps} />
        </View>
      ) : null}
    </AvatarCircle>
  );
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily: 'iconfont',
    fontSize: setSpText(40),
    marginTop: setSpText(6),
    color: '#ededed',
    textAlign: 'center',
  },
  loading: { ...StyleSheet.absoluteFill, backgroundColor: GREY_COLOR_3 },
});
