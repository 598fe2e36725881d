import { membersOf } from '../../scripts/lib/declared.mjs';
import { anyNative } from './anyNative.mjs';

/** A host that has just what docs/host.md lists for its platform. It does nothing, and answers no call. */
export function hostParts(platform, onFault) {
  const namesOf = (type) =>
    membersOf(type)
      .filter((member) => (member.platform ?? platform) === platform)
      .map(({ name }) => name.replaceAll("'", ''));
  const [calls, messages] = [namesOf('HostCalls'), namesOf('HostMessages')];
  const unlisted = (name) => onFault(`docs/host.md does not list "${name}" for ${platform}`);

  const call = (name) => (first) => {
    if (!calls.includes(name)) unlisted(name);
    const action = name === 'sendMessageToNative' && JSON.parse(first).action;
    if (action && !messages.includes(action)) unlisted(action);
  };
  return {
    modules: { [platform === 'ios' ? 'MainViewController' : 'NativeJSModule']: anyNative(call) },
    views: namesOf('HostViews'),
  };
}
