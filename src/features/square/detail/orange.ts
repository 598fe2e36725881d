/** Behind the white texts of what a post's page offers. */
export const orange = ['#FF9A45', '#F87222'];
