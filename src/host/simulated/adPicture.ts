// A pillow with a character on it.
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="320" viewBox="0 0 640 320">
<rect width="640" height="320" rx="24" fill="#bfe6ff"/>
<circle cx="540" cy="70" r="40" fill="#ffd95a"/>
<path d="M0 250Q160 200 320 250T640 240V320H0Z" fill="#8fd16a"/>
<path d="M190 90Q320 60 450 90Q480 165 450 240Q320 270 190 240Q160 165 190 90Z" fill="#fffdf4" stroke="#d9a860" stroke-width="10"/>
<g stroke="#5b2d10" stroke-width="16" stroke-linecap="round" fill="none">
<path d="M265 135H375M320 105V215M320 140Q300 185 262 205M320 140Q340 185 378 205M296 195H344"/></g>
</svg>`;

/**
 * The colours hold the sign # which in an address begins a fragment and would cut the drawing off
 * there. Encoding it, along with quotes and line breaks, keeps the whole drawing in the data.
 */
export const adPicture = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
