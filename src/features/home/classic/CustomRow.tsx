/*
 * Draws a layout row from what the server sent: a picture that can be tapped, or an embedded web
 * page. A row of another type, or a web page without an address, draws nothing. A picture without
 * an address still shows but can't be tapped.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { navigateByLink } from '@/core/routing/navigationService';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { EmbeddedHtmlView } from '@/ui/webPage/EmbeddedHtmlView';
import type { HomeRow } from '../state/builtInLayout';
import type { BlockProps } from './tileBlocks';

/** A picture or a web page that the server has put into the layout. */
export function CustomRow({ row, onPress }: BlockProps & { row: HomeRow }) {
  const isTourist = useAppSelector(({ userInfoReducer }) => userInfoReducer.isTourist);
  // Tourists see a row only when the server marks it for them. The check stands after the hook,
  // which has to run on every render.
  if (isTourist && !row.tourist_show) return null;
  // A missing measure counts as 0.
  const size = sized(row.width || 0, row.height || 0);

  if (row.type === 'image') {
    return (
      <TouchableOpacity
        testID="home-picture"
        activeOpacity={0.85}
        disabled={!row.app_goto}
        onPress={() => onPress('customClick', row)}
        style={styles.frame}
      >
        <FastImage
          source={row.icon ? { uri: row.icon } : null}
          showLoading={Boolean(row.icon)}
          style={size}
        />
      </TouchableOpacity>
    );
  }
  if (row.type !== 'html' || !row.app_goto) return null;
  return (
    <View style={[styles.frame, size]}>
      <WebRow url={row.app_goto} />
    </View>
  );
}

/**
 * The key joins the address and the user's id, so a change of either mounts a new page, while
 * other changes to the user leave the loaded one in place.
 */
function WebRow({ url }: { url: string }) {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  // The page keeps its first address and token.
  return (
    <EmbeddedHtmlView
      key={`${url} ${user?.id}`}
      url={url}
      userInfo={user}
      navigate={navigateByLink}
      pageStyle={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  frame: { marginVertical: scaleSizeW(8), overflow: 'hidden', borderRadius: scaleSizeW(18) },
  page: { minHeight: 0 },
});
