import { act } from '@testing-library/react-native';
import { newActionTypes } from '@/constants/actionTypes';
import { standInForHost } from '@/core/platform/host';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { getUserInfo } from '@/socialData/state/userActions';
import { ming, ok, setPlatform } from '@/testing';
import { openHome } from '@/testing/home';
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

test('the host gets the colour of a name as six bare digits, also on a themed home', async () => {
  const colours = new Set<string | undefined>();
  const hostView = ({ newNameColor, setStyle = '' }: { newNameColor?: string; setStyle?: string }) => {
    colours.add(newNameColor).add(JSON.parse(setStyle).color);
    return null;
  };
  standInForHost({}, { RNShimmerLabel: hostView });
  const data = { list: [{ type: 'starry', title: '星夜' }] };
  await openHome('menu', {
    actions: [
      { type: newActionTypes.UPDATE_APP_THEME_LIST, response: { data } },
      { type: newActionTypes.UPDATE_APP_THEME_STATUS, payload: { theme: 'starry' } },
    ],
  });
  expect([...colours]).toEqual(['FFFFFF']);
});

test("the host gets the height of a name's pendant in points", async () => {
  const heights = new Set<number>();
  const hostView = ({ decorJson = '' }) => {
    heights.add(JSON.parse(decorJson).height);
    return null;
  };
  standInForHost({}, { DecorCommonView: hostView });
  const { open } = await openProfileScreens({}, { pendant_effect: { decor_type: 'rose' } });
  await open('Me');
  expect([...heights]).toEqual([25]);
});
