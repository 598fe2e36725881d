import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';

interface StarsProps {
  /** Any fraction shows as one partial star. */
  star?: number;
  /** Of one star, in design units. */
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** The stars of a gift collection's level, along the lower edge of its picture. */
export function Stars({ star = 0, size, style }: StarsProps) {
  const picture = { width: scaleSizeW(size), height: scaleSizeW(size), marginHorizontal: scaleSizeW(2) };
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: Math.ceil(star) }, (_, index) => (
        <Image
          key={index}
          style={picture}
          source={
            index + 1 <= star
              ? require('@assets/img/profile/star.png')
              : require('@assets/img/profile/star_part.png')
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
});
