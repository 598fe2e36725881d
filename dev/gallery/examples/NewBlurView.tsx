/*
 * Lays a blurred strip over a photo and a line of text.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { NewBlurView } from '@/ui/pictures/NewBlurView';
import { pictures } from '../pictures';
import { Wide } from '../Wide';

export const title = '实时模糊';

export const examples = {
  // The strip comes last and so lies on top. The text starts 24 down at size 20, which puts it
  // within the strip's height of 64.
  标题栏后面: () => (
    <Wide height={180}>
      <Image source={pictures.photo('beach')} style={StyleSheet.absoluteFill} />
      <Text style={{ marginTop: 24, textAlign: 'center', fontSize: 20, color: '#fff' }}>被模糊的文字</Text>
      <NewBlurView
        blurType="light"
        blurRadius={40}
        blurAmount={20}
        opacity={1}
        style={{ position: 'absolute', top: 0, left: 0, right: 0, height: 64 }}
      />
    </Wide>
  ),
};
