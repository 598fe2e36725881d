/** In a browser the outer pager takes every swipe, unless it is locked. */
export const innerPagerSwipesFirst: boolean = false;
