import { useState } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle } from 'react-native';
import { CachedImage, retryOnReturn } from '@/ui/pictures/CachedImage';
import type { ThemeIcons } from './tabLook';

interface Props {
  selected: boolean;
  /** The app's own pictures, unselected and selected. */
  images: readonly [ImageSourcePropType, ImageSourcePropType];
  size: ImageStyle;
  theme: ThemeIcons;
  themeSize: ImageStyle;
}

/** The theme's icon, or the app's own where the theme has none or its picture can't be loaded. */
export function TabIcon({ selected, images, size, theme, themeSize }: Props) {
  const [failed, setFailed] = useState('');
  const own = images[selected ? 1 : 0];
  const address = selected ? theme.selected : theme.plain;
  if (!theme.plain || !address || failed === address) {
    return <Image source={own} style={size} resizeMode="contain" />;
  }
  return (
    <CachedImage
      source={{ uri: address }}
      placeholder={own as number}
      style={themeSize}
      resizeMode="contain"
      onError={() => {
        setFailed(address);
        retryOnReturn(address, () => setFailed(''));
      }}
    />
  );
}
