import { StyleSheet, View, type ViewProps } from 'react-native';
import { CachedImage, type PictureSource, type ResizeMode } from '@/ui/pictures/CachedImage';

interface PlateProps extends ViewProps {
  source: PictureSource;
  resizeMode?: ResizeMode;
}

/** A view on a packaged picture, which stretches with its content. */
export function Plate({ source, resizeMode = 'stretch', children, ...view }: PlateProps) {
  return (
    <View {...view}>
      <CachedImage source={source} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
