import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { getGameStatus } from '@/core/utils/gameStatus';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { hasAccount } from '@/socialData/state/selectors';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';
import { night } from '../../parts/NightScreen';
import { getRecommendedExperts } from '../../state/lobbyRequests';

interface Expert {
  id: string;
  name: string;
  image: string;
  status?: string;
}

const MOST_EXCLUDED = 80;

/** Good players who are online; a tap follows one into their room. */
export function RecommendsWolf() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(hasAccount);
  const wolfData = useAppSelector((state) => state.recommendUserReducer.wolfData);
  const strip = useRef<ScrollView>(null);
  const excluded = useRef('');
  const users: Expert[] = readRows(wolfData?.users) ?? [];
  /** Also when nobody was left for another batch. */
  const beginAnew = () => {
    excluded.current = '';
    dispatch(getRecommendedExperts());
  };
  useWhileVisible(beginAnew, { enabled: isSignedIn && users.length === 0 });

  if (!isSignedIn || users.length === 0) return null;

  const excludeShown = () => {
    const ids = excluded.current + users.map(({ id }) => `${id},`).join('');
    excluded.current = ids.split(',').length > MOST_EXCLUDED ? '' : ids;
  };
  const showOthers = () => {
    excludeShown();
    dispatch(getRecommendedExperts(excluded.current));
    strip.current?.scrollTo({ x: 0, animated: true });
  };
  const follow = ({ status }: Expert) => {
    excludeShown();
    const { room_id, type = '', child_type = '' } = getGameStatus(status);
    if (room_id) newRnEnterNativeRoom({ room_id, room_password: '', room_type: type, child_type });
  };

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>{tranlationText('在线高手')}</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={showOthers} style={styles.others}>
          <Text style={styles.othersText}>{tranlationText('换一批')}</Text>
          <Text style={[styles.othersText, styles.glyph]}>{iconGlyphs.refresh}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView ref={strip} horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
        {users.map((user, place) => (
          <TouchableOpacity
            key={`${user.id}-${place}`}
            testID="expert"
            onPress={() => follow(user)}
            style={styles.expert}
          >
            <UserPicture uri={user.image} showLoading style={styles.avatar} />
            <Text numberOfLines={1} style={styles.name}>
              {user.name}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: scaleSizeW(707),
    marginTop: 20,
    marginBottom: BOTTOM_PADDING + scaleSizeW(30),
    paddingBottom: scaleSizeW(24),
    borderRadius: radii.card,
    backgroundColor: night.card,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: scaleSizeW(24),
  },
  title: { fontSize: setSpText(30), fontWeight: '600', color: night.gold },
  others: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  othersText: { fontSize: setSpText(24), color: night.pale },
  glyph: { fontFamily: 'iconfont' },
  expert: { width: 78, alignItems: 'center' },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  name: { maxWidth: 70, marginTop: scaleSizeW(10), fontSize: setSpText(22), color: '#fff' },
});
