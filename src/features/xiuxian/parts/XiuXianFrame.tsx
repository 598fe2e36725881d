import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { sized } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { HEADER_HEIGHT, inks, writing } from './look';
import { Plate } from './Plate';

interface XiuXianFrameProps {
  /** The Chinese source text. */
  title: string;
  onBack: () => void;
  /** Over the still background, under all else. */
  backdrop?: ReactNode;
  right?: ReactNode;
  children: ReactNode;
}

/** The page of the cultivation screens: mountains, a way back, a hanging title. */
export function XiuXianFrame({ title, onBack, backdrop, right, children }: XiuXianFrameProps) {
  return (
    <View style={[styles.page, { paddingTop: NAV_PADDING }]}>
      <CachedImage source={require('@assets/img/xiuxian/home_bg.jpg')} style={StyleSheet.absoluteFill} />
      {backdrop}
      <View style={styles.header}>
        <Pressable role="button" aria-label={tranlationText('返回')} onPress={onBack} style={styles.side}>
          <Image source={require('@assets/img/xiuxian/back.png')} style={sized(60)} />
        </Pressable>
        <Plate source={require('@assets/img/xiuxian/title_bg.png')} size={[380, 92]}>
          <Text numberOfLines={1} style={writing(32, inks.gold, '700')}>
            {tranlationText(title)}
          </Text>
        </Plate>
        <View style={styles.side}>{right}</View>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#4A4C9E' },
  header: { height: HEADER_HEIGHT, flexDirection: 'row', justifyContent: 'space-between' },
  side: { ...sized(95, 77), alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1 },
});
