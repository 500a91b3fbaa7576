const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

/** The ends of a horizontal gradient, named after the side of its first colour. */
export const fromLeft = { start: left, end: right };
export const fromRight = { start: right, end: left };
