/** Of two pagers, one inside the other, the inner one gets a swipe as long as it has a page on that side. */
export const innerPagerSwipesFirst: boolean = true;
