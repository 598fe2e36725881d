/*
 * Draws the visible ways to sign in, either as a row of icons or as a column of wide buttons. Both
 * layouts send their taps through one function, which first looks at the user agreement, then has
 * the user authorised and only then hands the credential to the parent. The login request itself
 * is left to that parent. The screen name decides which icons are left out, and the last login
 * decides which button gets the badge.
 */
import type { List } from 'immutable';
import type { TextStyle, ViewStyle } from 'react-native';
import { Image, ImageBackground, Pressable, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { pressGuard } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientText } from '@/ui/text/GradientText';
import { colors } from '@/ui/theme/theme';
import type { Credential } from '../shared/kits/thirdLogiManager';
import type { LoginButtonEntry } from '../state/loginRecords';
import { authorise } from './signInAttempt';

/** With the width of its label in design units, where that is drawn in a gradient. */
export type WideLoginButtonEntry = LoginButtonEntry & { gradientWidth?: number };

/**
 * With nothing given, this is an icon row for the splash screen without buttons. The agreement
 * counts as not accepted until told otherwise, so taps then go to onOpenAggrement alone.
 */
export interface LoginThirdPartyProps {
  /**
   * The order given is the order on screen. Types serve as keys, so each may come only once.
   */
  thirdPartyList?: List<LoginButtonEntry> | readonly WideLoginButtonEntry[];
  /** 1: a row of round icons; 2: a column of wide buttons with labels. */
  styleStatus?: 1 | 2;
  /** The screen that shows it. */
  form?: string;
  /** The way of the last login, whose button gets a badge. */
  loginType?: string;
  /** The user agreement is accepted. */
  aggrement?: boolean;
  /** A tap came too early. */
  onOpenAggrement?: (entry: LoginButtonEntry) => void;
  /** The user is authorised: here is what the login needs. */
  onPress?: (type: string, credential: Credential) => void;
  /**
   * Goes on the outermost view in both layouts.
   */
  styleContainer?: StyleProp<ViewStyle>;
  /**
   * Laid over the style of each wide button, so it wins where both set the same thing. Icons don't
   * get it.
   */
  loginButton2?: StyleProp<ViewStyle>;
}

/**
 * Also the default form. Any other name brings the title above the icons and another choice of
 * them.
 */
const SPLASH = 'splash';

/** On the splash screen Apple and Facebook have wide buttons; elsewhere the phone has a form of its own. */
const elsewhere = (form: string): readonly string[] =>
  form === SPLASH ? [Constant.APPLE_ID_LOGIN, Constant.FACEBOOK_LOGIN] : [Constant.PHONE_LOGIN];

/** Buttons for ways to sign in. */
export function LoginThirdParty(props: LoginThirdPartyProps) {
  const { thirdPartyList = [], styleStatus = 1, form = SPLASH, loginType, aggrement = false } = props;
  const { onOpenAggrement, onPress, styleContainer, loginButton2 } = props;
  const dispatch = useAppDispatch();

  // Taps from both layouts end here. The entry goes to onOpenAggrement whole, so the parent still
  // knows which way was wanted once the user has agreed.
  const press = (entry: LoginButtonEntry) =>
    pressGuard.onPress(() => {
      // Without onPress nobody would take the credential, so the user is not sent through an
      // authorisation for nothing.
      if (!aggrement) onOpenAggrement?.(entry);
      else if (onPress) dispatch(authorise(entry.type, (credential) => onPress(entry.type, credential)));
    });

  // Spreading turns an immutable List into a plain array as well, so the rest needs to know only
  // one kind.
  const shown = [...thirdPartyList].filter(({ visible }) => visible);
  // The column shows every visible entry; leaving some out by screen happens only for the icons
  // below.
  if (styleStatus === 2) {
    return (
      <View style={[styles.column, styleContainer]}>
        {shown.map((entry) => (
          <WideButton
            key={entry.type}
            entry={entry}
            isLast={entry.type === loginType}
            style={loginButton2}
            onPress={() => press(entry)}
          />
        ))}
      </View>
    );
  }
  // With phone, Apple and Facebook visible, the splash screen keeps only the phone here, and any
  // other form keeps Apple and Facebook.
  const icons = shown.filter(({ type }) => !elsewhere(form).includes(type));
  return (
    <View style={styleContainer}>
      {form === SPLASH ? null : <Text style={styles.title}>{tranlationText('- 其他登录方式 -')}</Text>}
      <View style={styles.row}>
        {icons.map((entry) => (
          <IconButton
            key={entry.type}
            entry={entry}
            isLast={entry.type === loginType}
            onPress={() => press(entry)}
          />
        ))}
      </View>
    </View>
  );
}

interface ButtonProps {
  /**
   * The gradient width matters only to the wide button; the icon ignores it.
   */
  entry: WideLoginButtonEntry;
  /** It was used last. */
  isLast: boolean;
  /**
   * Called without the type, which the parent has already bound to the entry.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * An icon has no text of its own, so its name is given as the accessibility label. The test ID is
 * built from the type as in the wide button, so a way is found alike in either layout.
 */
function IconButton({ entry, isLast, onPress }: ButtonProps) {
  const { type, icon, bgColor, text } = entry;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText(text)}
      testID={`login-${type}`}
      onPress={onPress}
      style={({ pressed }) => [
        styles.icon,
        { backgroundColor: bgColor },
        type === Constant.APPLE_ID_LOGIN && styles.apple,
        pressed && styles.pressed,
      ]}
    >
      <Image source={icon} style={styles.iconPicture} />
      {isLast ? <Badge style={styles.smallBadge} text={styles.smallBadgeText} /> : null}
    </Pressable>
  );
}

/**
 * A gradient label needs its width in advance; an entry without one, or with 0, gets plain text in
 * its own colour. The picture is placed absolutely, which keeps the label centred on the whole
 * button rather than on the space beside the picture.
 */
function WideButton({ entry, isLast, onPress, style }: ButtonProps) {
  const { type, icon, text, textColor, gradientWidth } = entry;
  const label = tranlationText(text);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={`login-${type}`}
      onPress={onPress}
      style={({ pressed }) => [styles.wide, style, pressed && styles.pressed]}
    >
      <Image source={icon} style={styles.widePicture} />
      {gradientWidth ? (
        <GradientText
          text={label}
          colorsArray={['#7C6EFB', '#C65CF0']}
          width={scaleSizeW(gradientWidth)}
          style={styles.wideLabel}
        />
      ) : (
        <Text style={[styles.wideLabel, { color: textColor }]}>{label}</Text>
      )}
      {isLast ? <Badge style={styles.largeBadge} text={styles.largeBadgeText} /> : null}
    </Pressable>
  );
}

/**
 * Takes place and size from the caller, since it is laid over two kinds of buttons. The text is
 * held to one line because the height of the badge is fixed.
 */
function Badge({ style, text }: { style: ViewStyle; text: TextStyle }) {
  return (
    <ImageBackground source={require('@assets/img/login_history_lable.png')} style={[styles.badge, style]}>
      <Text style={[styles.badgeText, text]} numberOfLines={1}>
        {tranlationText('最近登录')}
      </Text>
    </ImageBackground>
  );
}

/**
 * Side of the icon button; half of it rounds the button to a circle and also places the small
 * badge, which starts just left of the middle.
 */
const ICON = scaleSizeW(88);
/**
 * Height of the wide button; half of it as the radius makes the ends fully round.
 */
const WIDE = scaleSizeW(96);

/**
 * Both badges stick out over the top edge of their button: of the large one's 36 units in height
 * 14 lie above the edge and 22 on the button, of the small one's 28 units 16 lie above and 12 on
 * it.
 */
const styles = StyleSheet.create({
  title: {
    marginBottom: scaleSizeW(28),
    fontSize: setSpText(24),
    textAlign: 'center',
    color: colors.secondary,
  },
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(36) },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2, alignItems: 'center', justifyContent: 'center' },
  iconPicture: { width: scaleSizeW(48), height: scaleSizeW(48) },
  apple: { boxShadow: '0px 2px 8px rgba(38, 36, 58, 0.16)' },
  pressed: { opacity: 0.7 },

  column: { alignItems: 'center', gap: scaleSizeW(24) },
  wide: {
    width: scaleSizeW(590),
    height: WIDE,
    borderRadius: WIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  widePicture: { position: 'absolute', left: scaleSizeW(28), width: scaleSizeW(52), height: scaleSizeW(52) },
  wideLabel: { fontSize: setSpText(30), fontWeight: '600', textAlign: 'center' },

  badge: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontWeight: '500', color: '#fff' },
  smallBadge: { top: -scaleSizeW(16), left: ICON / 2 - 4, width: scaleSizeW(92), height: scaleSizeW(28) },
  smallBadgeText: { fontSize: setSpText(18), lineHeight: scaleSizeW(28) },
  largeBadge: { top: -scaleSizeW(14), right: scaleSizeW(20), width: scaleSizeW(126), height: scaleSizeW(36) },
  largeBadgeText: { fontSize: setSpText(20), lineHeight: scaleSizeW(36) },
});
