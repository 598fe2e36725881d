/*
 * Shows one request to settle on a planet: the applicant, the planet's name and the two buttons
 * that decide. The request itself holds only ids as far as this row uses it; the user and the
 * planet are looked up in the store, and the row draws without them until they are there. Profile
 * visits and decisions alike go through the guard that the list hands in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { openProfile } from '@/features/profile/shared/openProfile';
import { PillButton } from '@/ui/controls/PillButton';
import { GradientView } from '@/ui/pictures/GradientView';
import { textStyles } from '@/ui/theme/theme';
import type { PlanetUser } from '../../state/Planet';
import { approvalJoinRequest } from '../../state/universeRequests';
import { FramedAvatar } from '../FramedAvatar';
import { GlowText } from '../GlowText';
import { space } from '../look';

/**
 * Faint at both ends and strong in the middle, for the line under the row.
 */
const ruleColors = ['rgba(143, 232, 255, 0.1)', '#C9A4FF', 'rgba(255, 155, 224, 0.1)'];

export function JoinRequestRow({
  request,
  guard,
}: {
  request: PlanetUser;
  /**
   * Runs the action or holds it back. It comes from the list, so all rows share one guard instead
   * of each having its own.
   */
  guard: (action: () => void) => void;
}) {
  const dispatch = useAppDispatch();
  const applicant = useAppSelector(({ eUniverse }) => eUniverse.starJoinUserMap.get(request.user_id));
  // Selects the name and not the planet, so the row is redrawn only when the text differs. A
  // planet that is not in the list gives an empty name.
  const planetName = useAppSelector(
    ({ eUniverse }) => eUniverse.planets.find(({ _id }) => _id === request.galaxy_id)?.name ?? '',
  );

  // Does nothing until the applicant's record is in the store, since the profile is opened with
  // that record. It is marked as incomplete, being only what the request list brought along.
  const showApplicant = () => {
    if (applicant)
      guard(() => openProfile(request.user_id, { userInfo: applicant.toObject(), isCompleteInfo: false }));
  };
  // Builds either button. The flag picks the colours and is also the answer sent with the request,
  // so the two cannot drift apart.
  const decision = (text: string, accepts: boolean) => (
    <PillButton
      text={text}
      colors={accepts ? space.button : space.quietButton}
      onPress={() => guard(() => dispatch(approvalJoinRequest(request, accepts)))}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  );

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={textOf(applicant?.name) || tranlationText('头像')}
        onPress={showApplicant}
      >
        <FramedAvatar url={applicant?.image} size={144} />
      </Pressable>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {applicant?.name}
        </Text>
        <View style={styles.wish}>
          <Text style={styles.wishText}>{tranlationText('申请入驻')}</Text>
          <GlowText text={tranlationText(planetName)} size={28} />
        </View>
      </View>
      <View style={styles.decisions}>
        {decision('同意', true)}
        {decision('忽略', false)}
      </View>
      <GradientView colorsArray={ruleColors} style={styles.rule} />
    </View>
  );
}

/**
 * The row has a fixed height, and the texts take the width that the picture and the buttons leave
 * over. The rule is positioned absolutely, which keeps it out of the flex row and its gaps.
 */
const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(250),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(45),
  },
  texts: { flex: 1, gap: scaleSizeW(12), overflow: 'hidden' },
  name: { ...textStyles.title, fontSize: setSpText(32), color: '#fff' },
  wish: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scaleSizeW(10) },
  wishText: { ...textStyles.body, color: space.text },
  decisions: { gap: scaleSizeW(32) },
  button: { width: scaleSizeW(129), height: scaleSizeW(44) },
  buttonText: { fontSize: setSpText(24), lineHeight: setSpText(34) },
  rule: {
    position: 'absolute',
    left: scaleSizeW(45),
    bottom: 0,
    width: scaleSizeW(659),
    height: ONE_PIXEL_HEIGHT,
  },
});
