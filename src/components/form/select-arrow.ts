import chevronDown from 'icons/chevron-down.svg';

/** For `toggleIcon` of Ionic's select, which takes a drawing in this form. */
export const selectArrow = `data:image/svg+xml;utf8,${chevronDown}`;
