/** The warm colours of the birthday pages. */
export const party = { accent: '#E96D65', ink: '#8A3A5E', soft: '#FFE9F0', faint: '#B58A9C' } as const;
