/*
 * Draws the cards of a technique and of an artifact from a server record. Both view that record
 * through one loose type in which every field is optional, so an incomplete record still gives a
 * card. The technique prints the server's own descriptions, while the artifact's two property
 * lines are worked out from its type, value and grade.
 */
import { Image, StyleSheet, View } from 'react-native';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { type CardProps, cardStyles, Words } from './cardParts';
import { type Artifact, getAdditionalPropertyDesc, getBasicPropertyDesc } from './figures';

/** What the news tell of a technique or an artifact. */
interface Thing {
  name?: string;
  image?: string;
  background?: string;
  /**
   * Holds both kinds at once: the artifact's numbers at the top level, and the technique's
   * descriptions under `info`.
   */
  raw_data?: Artifact & { info?: { desc1JianTi?: string; desc2JianTi?: string; getDescJianTi?: string } };
}

export function TechniqueCard({ data }: CardProps) {
  const { name, image, raw_data }: Thing = data;
  // The empty fallback matters, since destructuring undefined would throw when the record has no
  // `raw_data` or no `info`.
  const { desc1JianTi, desc2JianTi, getDescJianTi } = raw_data?.info ?? {};
  // The picture's box keeps its size when there is no picture, so the text below stays in place.
  return (
    <View style={[cardStyles.body, styles.technique]}>
      <Words text={name} style={cardStyles.title} />
      <View style={sized(107, 106)}>
        {image ? <CachedImage source={{ uri: image }} resizeMode="contain" style={sized(107, 106)} /> : null}
      </View>
      <Plate source={require('@assets/img/xiuxian/gongfa_shuxing.png')} size={[450, 52]} style={styles.below}>
        <Words text={desc1JianTi} style={cardStyles.paragraph} />
      </Plate>
      <View style={styles.threeLines}>
        <Words text={desc2JianTi} lines={3} style={cardStyles.paragraph} />
      </View>
      <Image source={require('@assets/img/xiuxian/gongfa_line.png')} style={sized(440, 14)} />
      <Plate source={require('@assets/img/xiuxian/gongfa_title.png')} size={[240, 46]}>
        <Words text="获取方式" style={styles.heading} />
      </Plate>
      <Words text={getDescJianTi} lines={3} style={cardStyles.paragraph} />
    </View>
  );
}

export function ArtifactCard({ data }: CardProps) {
  const { name, image, background, raw_data }: Thing = data;
  // A heading on its plate with one highlighted line below; the basic and the additional property
  // share it.
  const section = (heading: string, text: string) => (
    <View style={styles.section}>
      <Plate source={require('@assets/img/xiuxian/shuxing_bg.png')} size={[450, 50]}>
        <Words text={heading} style={styles.heading} />
      </Plate>
      <Words text={text} style={writing(28, inks.amber, '600')} />
    </View>
  );
  // The background comes first and is positioned absolutely, so it lies behind the picture and the
  // name and takes no part in centring them. The rounded top clips it.
  return (
    <View style={cardStyles.body}>
      <View style={styles.top}>
        {background ? <CachedImage source={{ uri: background }} style={StyleSheet.absoluteFill} /> : null}
        {image ? <CachedImage source={{ uri: image }} resizeMode="contain" style={sized(110)} /> : null}
        <Plate source={require('@assets/img/xiuxian/zongmen_bg.png')} size={[400, 52]}>
          <Words text={name} style={cardStyles.title} />
        </Plate>
      </View>
      {section('基础内容', getBasicPropertyDesc(raw_data ?? {}))}
      {section('附加内容', getAdditionalPropertyDesc(raw_data ?? {}))}
    </View>
  );
}

/**
 * The artifact card fills 3 + 219 for the top and 2 × (34 + 150) for the sections, 590 of its 625,
 * so there is little room for another line. `threeLines` has a fixed height so that the parts
 * below don't move when a description is shorter.
 */
const styles = StyleSheet.create({
  technique: { paddingTop: scaleSizeW(28), gap: scaleSizeW(18) },
  below: { marginTop: scaleSizeW(30) },
  threeLines: { height: scaleSizeW(104), justifyContent: 'center' },
  heading: writing(25, inks.light, '600'),
  top: {
    ...sized(509, 219),
    marginTop: scaleSizeW(3),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(10),
    overflow: 'hidden',
    borderTopLeftRadius: scaleSizeW(25),
    borderTopRightRadius: scaleSizeW(25),
    backgroundColor: '#453C9A',
  },
  section: { height: scaleSizeW(150), marginTop: scaleSizeW(34), alignItems: 'center', gap: scaleSizeW(30) },
});
