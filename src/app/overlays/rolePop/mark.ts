/** The pop-up's name as the current dialog. It stands apart, so that the pop-up's code runs only when one is shown. */
export const ROLE_POP = 'RolePopModal';
