/** The covers of a user's own page: the system's, and what the user chose. */
export function coversOf(state, user) {
  return state.part(`covers ${user.id}`, () => ({
    defaultBgImgs: {
      default: '/img/photo/pagecover-750x560.svg',
      feed_type_2: '/img/photo/songcover-750x560.svg',
    },
    userBgImgs: {
      default: { use_sys: false, url: `/img/photo/cover${user.uid}-750x560.svg`, image_id: '' },
      feed_type_2: { use_sys: true, url: '', image_id: '' },
    },
  }));
}
