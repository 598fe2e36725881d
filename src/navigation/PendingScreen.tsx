/*
 * Fills the screen with the logo, a short notice and the route's own name, so that one component
 * can serve any number of routes. A back button appears only where going back makes sense. The
 * route name is also part of the testID, which lets a test tell one such page from another.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { BLACK_COLOR_2, GREY_COLOR_3, GREY_COLOR_7, PURPLE_COLOR_4 } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

/**
 * Only the members used here are declared, so the component does not depend on the types of one
 * kind of navigator.
 */
interface Props {
  route: { name: string };
  navigation: { canGoBack: () => boolean; goBack: () => void; getState: () => { type: string } };
}

/** Stands where a page is registered but not built yet. */
export default function PendingScreen({ route, navigation }: Props) {
  // Inside a tab navigator canGoBack can be true because of tab history or a parent stack, so the
  // navigator's type is checked first and a tab shows no back button.
  const isTab = navigation.getState().type === 'tab';
  return (
    <View style={styles.page} testID={`pending-${route.name}`}>
      <Image source={require('@assets/img/logo.png')} style={styles.mark} />
      <Text style={styles.title}>{tranlationText('即将开放')}</Text>
      <Text style={styles.name}>{route.name}</Text>
      {!isTab && navigation.canGoBack() ? (
        <Pressable accessibilityRole="button" onPress={navigation.goBack} style={styles.back}>
          <Text style={styles.backText}>{tranlationText('返回')}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: GREY_COLOR_3 },
  mark: { width: scaleSizeW(160), height: scaleSizeW(160), opacity: 0.9 },
  title: { marginTop: scaleSizeW(32), fontSize: setSpText(34), fontWeight: '600', color: BLACK_COLOR_2 },
  name: { marginTop: scaleSizeW(12), fontSize: setSpText(24), color: GREY_COLOR_7 },
  back: {
    marginTop: scaleSizeW(48),
    paddingHorizontal: scaleSizeW(64),
    paddingVertical: scaleSizeW(20),
    borderRadius: scaleSizeW(48),
    backgroundColor: PURPLE_COLOR_4,
  },
  backText: { fontSize: setSpText(28), color: '#fff' },
});
