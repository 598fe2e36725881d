/*
 * Draws one row of the applicant list: picture, role with comment, and a chat button. The role's
 * title comes from `recruitMap` in the store, while the applicant's own data comes in as a prop.
 * Pressing the picture opens the profile, and pressing the button dispatches `chatWithApplicant`
 * with the name that the row resolved.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { userIdOf } from '@/socialData/state/selectors';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { useShownName } from '@/ui/hooks/useShownName';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import type { RecruitUserModel } from '../state/Activity';
import { chatWithApplicant } from '../state/participation';

/** One applicant: the role offered, and the ways to the profile and to a chat. */
export function RecruitUserCell({ user }: { user: RecruitUserModel }) {
  const dispatch = useAppDispatch();
  const guard = useTapGuard();
  // Undefined when the applicant's type is not a key of `recruitMap`; the row then shows
  // `user.name` in place of a role title.
  const role = useAppSelector(({ activity }) => activity.recruitMap.get(user.type));
  // The signed-in user can be among the applicants; that row gets no chat button.
  const isSelf = useAppSelector((state) => userIdOf(state) === user.user_id);
  // Serves as the picture's label and goes along to the chat, so both use the same name.
  const name = useShownName(user.user_id, user.name);
  return (
    <View style={styles.row}>
      <RadiusImage
        source={user.image ? { uri: user.image } : require('@assets/img/ic_default_user.png')}
        imageWidth={scaleSizeW(90)}
        radiusWidth={0}
        accessibilityLabel={name}
        disabled={false}
        clickFunc={() => guard(() => openProfile(user.user_id))}
      />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.role}>
          {role?.title ?? user.name}
        </Text>
        <Text numberOfLines={2} style={styles.comment}>
          {user.comment}
        </Text>
      </View>
      {isSelf ? null : (
        <GlyphButton
          glyph={iconGlyphs.reply}
          label="发消息"
          size={44}
          color={colors.main}
          onPress={() => onPress(() => dispatch(chatWithApplicant(user, name)))}
          style={styles.chat}
        />
      )}
    </View>
  );
}

/**
 * The widths add up to the row: 10 + 10 padding, 90 for the picture, 360 + 20 + 20 for the words
 * and 60 for the chat button make 570. Change one and another has to give way.
 */
const styles = StyleSheet.create({
  row: {
    width: scaleSizeW(570),
    height: scaleSizeW(130),
    paddingHorizontal: scaleSizeW(10),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: scaleSizeW(2),
    borderBottomColor: '#F9F9F9',
  },
  words: { width: scaleSizeW(360), marginHorizontal: scaleSizeW(20) },
  role: { ...textStyles.body, fontWeight: '700' },
  comment: { ...textStyles.note, lineHeight: setSpText(32) },
  chat: { width: scaleSizeW(60), height: scaleSizeW(80), alignItems: 'center', justifyContent: 'center' },
});
