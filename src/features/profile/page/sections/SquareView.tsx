import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { FastImage } from '@/ui/pictures/FastImage';
import { lookOf } from '../../parts/look';
import { defaultPhoto, thumbnailOf } from '../../parts/pictures';
import { SectionNote, SectionPanel } from '../../parts/SectionPanel';
import { entriesOf } from '../../state/ProfileUser';

interface SquareViewProps {
  feedNewest: ProfileUser['feed_newest'];
  isMySelf: boolean;
  mode: string;
  onPress: () => void;
}

/** The latest pictures of the user's posts, or else the latest text. */
export const SquareView = memo(function SquareView({ feedNewest, isMySelf, mode, onPress }: SquareViewProps) {
  const section = { title: '个人动态', mode, arrow: true, onPress };
  const images = entriesOf(feedNewest?.images).slice(0, 4);
  if (images.length === 0) {
    const prompt = isMySelf
      ? '还没有任何动态，赶快去发布有趣的内容吧～'
      : '还没有任何动态，关注后了解他的最新动态～';
    const [latest] = entriesOf(feedNewest?.texts);
    if (latest === undefined) return <SectionNote {...section} text={tranlationText(prompt)} />;
    return <SectionNote {...section} text={latest} color={lookOf(mode).text} />;
  }
  return (
    <SectionPanel {...section} height={180} accessibilityLabel={tranlationText('查看动态')}>
      {images.map((address, index) => (
        <FastImage
          key={index}
          source={thumbnailOf(address, 150)}
          defaultSource={defaultPhoto}
          showLoading={!!address}
          style={styles.picture}
        />
      ))}
    </SectionPanel>
  );
});

const styles = StyleSheet.create({
  picture: {
    width: scaleSizeW(140),
    height: scaleSizeW(140),
    marginRight: scaleSizeW(20),
    borderRadius: scaleSizeW(12),
  },
});
