/** The wolf cub that stands for the zuvovere game, 200 by 200. Plain SVG: the stand-in service lets it hop. */
const wolfCub = `<defs>
<linearGradient id="wolfFur" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#C9CCF2"/><stop offset="1" stop-color="#8F90D6"/></linearGradient>
<linearGradient id="wolfCream" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#EAE4FF"/></linearGradient>
<linearGradient id="wolfCape" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FF8FBE"/><stop offset="1" stop-color="#E0407F"/></linearGradient>
<linearGradient id="wolfEye" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#241457"/><stop offset="1" stop-color="#6A4FE0"/></linearGradient>
</defs>
<path d="M132 186Q196 190 192 122Q184 130 176 126Q176 152 134 154Z" fill="url(#wolfFur)"/>
<path d="M192 122Q193 142 188 155L183 148L176 152L174 144L169 143Q176 136 176 126Q184 130 192 122Z" fill="#fff"/>
<path d="M68 124Q44 156 44 186Q100 202 156 186Q156 156 132 124Z" fill="url(#wolfCape)"/>
<path d="M78 128Q64 160 70 188H130Q136 160 122 128Z" fill="url(#wolfFur)"/>
<ellipse cx="100" cy="168" rx="19" ry="22" fill="url(#wolfCream)"/>
<g fill="url(#wolfCream)"><ellipse cx="79" cy="190" rx="15" ry="9"/><ellipse cx="121" cy="190" rx="15" ry="9"/><ellipse cx="127" cy="163" rx="9" ry="10"/></g>
<path d="M62 122Q100 146 138 122L140 134Q100 158 60 134Z" fill="#FF6FA6"/>
<circle cx="100" cy="144" r="7" fill="#FFD05C"/><circle cx="98" cy="142" r="2.200" fill="#FFF6D6"/>
<g transform="rotate(-16 44 148)"><rect x="25" y="122" width="38" height="52" rx="7" fill="#FFE9A8"/><rect x="28.500" y="125.500" width="31" height="45" rx="4.500" fill="#3A2794"/><path d="M47 137A11 11 0 1 0 54 153A9 9 0 0 1 47 137Z" fill="#FFD976"/></g>
<ellipse cx="62" cy="166" rx="10" ry="9" fill="url(#wolfCream)"/>
<g stroke-linejoin="round" stroke-width="8"><path d="M48 62Q40 30 46 10Q70 16 86 38ZM152 62Q160 30 154 10Q130 16 114 38Z" fill="#A3A5E0" stroke="#A3A5E0"/>
<path d="M55 52Q51 36 53 24Q65 29 73 40ZM145 52Q149 36 147 24Q135 29 127 40Z" fill="#FFB9D4" stroke="#FFB9D4" stroke-width="4"/></g>
<path d="M100 30L96 20L107 27L111 19L114 31Q152 38 159 78L174 92L162 95L170 108L155 109Q138 134 100 134Q62 134 45 109L30 108L38 95L26 92L41 78Q48 32 100 30Z" fill="url(#wolfFur)" stroke="url(#wolfFur)" stroke-width="3" stroke-linejoin="round"/>
<path d="M100 90Q92 64 72 65Q52 68 50 90L38 96L30 108L45 109Q62 134 100 134Q138 134 155 109L170 108L162 96L150 90Q148 68 128 65Q108 64 100 90Z" fill="url(#wolfCream)"/>
<path d="M104 40A9.500 9.500 0 1 0 109.500 54A8 8 0 0 1 104 40Z" fill="#FFE28A"/>
<g fill="#fff"><ellipse cx="74" cy="55" rx="6.500" ry="3.500" transform="rotate(10 74 55)"/><ellipse cx="126" cy="55" rx="6.500" ry="3.500" transform="rotate(-10 126 55)"/></g>
<g fill="url(#wolfEye)"><ellipse cx="75" cy="88" rx="10" ry="12.500"/><ellipse cx="125" cy="88" rx="10" ry="12.500"/></g>
<g fill="#fff"><circle cx="78" cy="83" r="4.200"/><circle cx="128" cy="83" r="4.200"/><circle cx="71.500" cy="93" r="1.900"/><circle cx="121.500" cy="93" r="1.900"/></g>
<g fill="#FF9FC0" opacity="0.7"><ellipse cx="61" cy="106" rx="9" ry="5.500"/><ellipse cx="139" cy="106" rx="9" ry="5.500"/></g>
<path d="M89 112Q95 114 100 109Q105 114 111 112Q110 126 100 126Q90 126 89 112Z" fill="#7A2552"/>
<path d="M93 122Q100 115 107 122Q100 130 93 122Z" fill="#FF8FAE"/><path d="M104 112L109 113L106.500 118Z" fill="#fff"/>
<path d="M84 109Q92 117 100 108Q108 117 116 109" fill="none" stroke="#2A1B6B" stroke-width="2.600" stroke-linecap="round"/>
<path d="M92 99Q100 95 108 99Q107 106 100 108Q93 106 92 99Z" fill="#2A1B6B" stroke="#2A1B6B" stroke-width="1.500" stroke-linejoin="round"/><ellipse cx="98" cy="99.500" rx="3" ry="1.200" fill="#fff" opacity="0.6"/>`;

/** Centred on cx, cy. */
export const wolf = (cx, cy, size) =>
  `<g transform="translate(${cx - size / 2} ${cy - size / 2}) scale(${size / 200})">${wolfCub}</g>`;
