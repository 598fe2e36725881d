import { StyleSheet } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';

/** The look that the rows of all account forms share. */
export const formRow = StyleSheet.create({
  row: {
    width: scaleSizeW(650),
    height: scaleSizeW(100),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSizeW(30),
    borderRadius: scaleSizeW(20),
    backgroundColor: '#F5F5F9',
  },
  /** Below another row. */
  next: { marginTop: scaleSizeW(24) },
  text: { fontSize: setSpText(30), color: colors.strong },
  field: {
    flex: 1,
    height: '100%',
    padding: 0,
    fontSize: setSpText(30),
    color: colors.strong,
    // Browsers frame a field that has focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  label: { marginRight: scaleSizeW(24), fontSize: setSpText(30), fontWeight: '500', color: colors.strong },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(26), color: colors.quiet },
  pressed: { opacity: 0.7 },
  /** Advice between or below the rows. */
  note: {
    width: scaleSizeW(650),
    alignSelf: 'center',
    fontSize: setSpText(22),
    lineHeight: setSpText(34),
    color: colors.secondary,
  },
  /** The row that is being typed in. */
  focused: { backgroundColor: '#fff', boxShadow: `0px 0px 0px 1.5px ${colors.main}` },
});
