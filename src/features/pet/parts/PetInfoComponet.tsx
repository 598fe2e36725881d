import { memo, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { SexIcon } from '@/ui/pictures/SexIcon';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import type { PetInfo } from '../state/PetInfo';
import { doubleExpDays, getCountdownTime } from '../state/petRules';
import { PetPicture } from './PetPicture';
import { PetStats } from './PetStats';

export const genderTints = { male: '#E6EDFE', female: '#FFECE9' };
export const RELEASE_GREEN = '#51DFA8';

interface PetInfoProps {
  petInfo: PetInfo;
  /** Draws the arrow; the tap belongs to whatever holds the block. */
  canClick?: boolean;
  displayGift?: boolean;
  displaySignature?: boolean;
  /** The form of the detail screen, with the signature below. */
  large?: boolean;
  /** In place of the pet's picture. */
  livePet?: ReactNode;
  /** Of `rowAndWords`, for the name and the ID. */
  words?: ViewProps;
}

/** A pet's picture, name and figures; while it grows or is being released, a countdown in place of the figures. */
export const PetInfoComponet = memo(function PetInfoComponet(props: PetInfoProps) {
  const { petInfo, canClick = false, displayGift = true, displaySignature = true, large = false } = props;
  const sized = large ? largeStyles : smallStyles;
  const isMale = petInfo.profile?.gender === 1;
  const countdown = getCountdownTime(petInfo);
  const days = doubleExpDays(petInfo);
  const signature =
    displaySignature && !countdown && petInfo.profile?.signature ? (
      <Text numberOfLines={2} style={[textStyles.note, sized.signature]}>
        {petInfo.profile.signature}
      </Text>
    ) : null;

  return (
    <>
      <View style={[styles.row, sized.row]}>
        <View style={[styles.petAvatar, sized.petAvatar]}>
          <View
            style={[
              styles.circle,
              sized.circle,
              { backgroundColor: genderTints[isMale ? 'male' : 'female'] },
            ]}
          >
            {props.livePet ?? <PetPicture uri={petInfo.image} width={large ? 145 : 80} />}
          </View>
          <SexIcon male={isMale} style={styles.gender} />
        </View>
        <View style={[styles.column, sized.column]}>
          <View {...props.words}>
            <Text numberOfLines={1} style={[styles.name, days > 0 && styles.nameBesideBadge]}>
              {petInfo.profile?.name}
            </Text>
            <Text style={textStyles.note}>{`ID:${petInfo.pid ?? ''}`}</Text>
          </View>
          {countdown ? (
            <Text
              numberOfLines={1}
              style={[styles.countdown, petInfo.state === 'give_uping' && styles.releasing]}
            >
              {tranlationText(countdown)}
            </Text>
          ) : (
            <PetStats pet={petInfo} displayGift={displayGift} />
          )}
          {large ? null : signature}
        </View>
        {canClick ? <Text style={styles.arrow}>{iconGlyphs.rightArrow}</Text> : null}
        {days > 0 ? (
          <View style={[styles.expView, sized.expView]}>
            <Image source={require('@assets/img/pet/double_exp.png')} style={styles.expPicture} />
            <Text style={styles.expText}>{tranlationText(`剩余${days}天`)}</Text>
          </View>
        ) : null}
      </View>
      {large ? signature : null}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  petAvatar: { alignItems: 'center', marginHorizontal: scaleSizeW(30) },
  circle: { borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
  gender: { marginTop: scaleSizeW(-14) },
  column: { flex: 1 },
  name: { ...textStyles.name, fontSize: setSpText(28), fontWeight: '600', maxWidth: scaleSizeW(340) },
  nameBesideBadge: { maxWidth: scaleSizeW(144) },
  countdown: { ...textStyles.note, marginTop: scaleSizeW(10), color: colors.secondary },
  releasing: { color: RELEASE_GREEN, fontWeight: 'bold' },
  arrow: {
    alignSelf: 'center',
    marginRight: scaleSizeW(20),
    fontFamily: 'iconfont',
    fontSize: setSpText(28),
    color: colors.quiet,
  },
  expView: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  expPicture: { width: scaleSizeW(76), height: scaleSizeW(46) },
  expText: { ...textStyles.caption, marginLeft: scaleSizeW(6), color: '#FA742B' },
});

const smallStyles = StyleSheet.create({
  row: { paddingTop: scaleSizeW(28), paddingBottom: scaleSizeW(22) },
  petAvatar: {},
  circle: { width: scaleSizeW(100), height: scaleSizeW(100) },
  column: {},
  signature: { marginTop: scaleSizeW(4) },
  expView: { left: scaleSizeW(310), top: scaleSizeW(26) },
});

const largeStyles = StyleSheet.create({
  row: { height: scaleSizeW(340), overflow: 'hidden' },
  petAvatar: { alignSelf: 'center', marginTop: scaleSizeW(14) },
  circle: { width: scaleSizeW(176), height: scaleSizeW(176) },
  column: { marginTop: scaleSizeW(50) },
  signature: { marginHorizontal: scaleSizeW(40), marginBottom: scaleSizeW(24), textAlign: 'center' },
  expView: { left: scaleSizeW(380), top: scaleSizeW(40) },
});
