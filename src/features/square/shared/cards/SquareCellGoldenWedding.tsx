import { ImageBackground, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { GoldenWedding, WeddingPartner } from '@/features/square/state/records';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { DecorCommonView } from '@/ui/hostViews/DecorCommonView';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { SexIcon } from '@/ui/pictures/SexIcon';

interface SquareCellGoldenWeddingProps {
  goldenWeddingInfo?: GoldenWedding | null;
  style?: StyleProp<ViewStyle>;
}

/** A couple's anniversary, with their ring between them. */
export function SquareCellGoldenWedding({ goldenWeddingInfo, style }: SquareCellGoldenWeddingProps) {
  const guard = useTapGuard(1000);
  const withAccount = useTouristGate();
  if (!goldenWeddingInfo) return null;

  const { groom, bride, wedding_ring } = goldenWeddingInfo;
  const open = (partner: WeddingPartner) =>
    guard(() => withAccount(() => openProfile(partner.id, { userInfo: partner })));
  return (
    <ImageBackground source={require('@assets/img/square/golden_wedding.png')} style={[styles.card, style]}>
      {groom ? <PartnerBlock partner={groom} style={styles.groom} onPress={open} /> : null}
      {wedding_ring ? (
        <DecorCommonView
          decorJson={JSON.stringify({ decor: wedding_ring, type: 'cp' })}
          style={styles.ring}
        />
      ) : null}
      {bride ? <PartnerBlock partner={bride} style={styles.bride} onPress={open} /> : null}
    </ImageBackground>
  );
}

interface PartnerBlockProps {
  partner: WeddingPartner;
  style: ViewStyle;
  onPress: (partner: WeddingPartner) => void;
}

function PartnerBlock({ partner, style, onPress }: PartnerBlockProps) {
  const { image, name, sex } = partner;
  return (
    <View style={[styles.partner, style]}>
      <RadiusImage
        source={
          image ? { uri: updateImageWithLimit(image, 150, 150) } : require('@assets/img/ic_default_user.png')
        }
        imageWidth={scaleSizeW(100)}
        radiusWidth={scaleSizeW(2)}
        borderColor="#fff"
        accessibilityLabel={textOf(name)}
        disabled={false}
        clickFunc={() => onPress(partner)}
      />
      <View pointerEvents="none" style={styles.sex}>
        <SexIcon male={sex === 1} style={styles.sexIcon} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: scaleSizeW(540), height: scaleSizeW(180), alignItems: 'center', overflow: 'hidden' },
  partner: { position: 'absolute', top: scaleSizeW(27), width: scaleSizeW(104), alignItems: 'center' },
  groom: { left: scaleSizeW(106) },
  bride: { right: scaleSizeW(106) },
  ring: { width: scaleSizeW(98), height: scaleSizeW(98), marginTop: scaleSizeW(48) },
  sex: { position: 'absolute', top: scaleSizeW(104 - 3 - 24) },
  sexIcon: { width: scaleSizeW(24), height: scaleSizeW(24) },
  name: {
    maxWidth: '100%',
    marginTop: scaleSizeW(4),
    fontSize: setSpText(24),
    fontWeight: '500',
    color: '#A8456F',
  },
});
