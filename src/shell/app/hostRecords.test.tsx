import { act } from '@testing-library/react-native';
import { standInForHost } from '@/core/platform/host';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { getUserInfo } from '@/socialData/state/userActions';
import { ming, ok, setPlatform } from '@/testing';
import { openProfileScreens } from '@/testing/profiles';
import { pass } from '@/testing/screens';

jest.useFakeTimers();

/** Fields that hold something else than their names promise, and entries that keep a place. */
const odd = { icon: { zh: 'a.png', zh_tw: 'b.png' }, title: 7, image: [null, { url: 3 }, null], name: null };

const config = { ...odd, host_entrance: [odd, null, odd] };
const { token: _token, ...known } = ming;
const user = {
  ...known,
  avatar_box: { ...odd, avatar_box_type: 'rose' },
  special_id_info: { ...odd, sid: 8 },
  group: { _id: 'g', name: '家族', group_decor: { ...odd, group_avatar: 'gold' } },
  photos: [null, odd],
};

test('the host gets its records byte by byte as the service sent them', async () => {
  // Only there the family's frame takes the whole record.
  setPlatform('ios');
  const drawn = new Set<string | undefined>();
  const hostView = (props: { setDecor?: string; setSpecial?: string }) => {
    drawn.add(props.setDecor ?? props.setSpecial);
    return null;
  };
  standInForHost({}, { HeadDecorView: hostView, FamilyDecorView: hostView, RNSpecialLable: hostView });
  const { store, host, open } = await openProfileScreens({ '/config': ok(config), '/user/info': ok(user) });

  act(() => {
    store.dispatch(checkOpenRegister());
    store.dispatch(getUserInfo(ming.id));
  });
  await pass();
  const lastSent = (action: string) => JSON.stringify(host.sent(action).at(-1));
  expect(lastSent('ACTION_RACT_APP_CONFIG')).toBe(JSON.stringify(config));
  expect(lastSent('ACTION_UPDATE_USER_INFO')).toBe(JSON.stringify(user));

  await open('PersonalInfo', { userId: ming.id });
  const records = [user.avatar_box, user.special_id_info, user.group.group_decor];
  expect([...drawn]).toEqual(expect.arrayContaining(records.map((record) => JSON.stringify(record))));
});
