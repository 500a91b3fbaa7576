// What the fields of the forms accept; each holds for the whole text.

/** Seven or eight characters: an identity number is as long as that. */
export const eightChars = /^.{7,8}$/;

/** 8 to 15 characters with a capital letter and a digit. */
export const passwordChars = /^(?=.*[A-Z])(?=.*[0-9]).{8,15}$/;
