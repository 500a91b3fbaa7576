/** What replaces missing data of an order, and how many degrees the map shows. */
export const DEFAULT_VALUES = {
  LATITUDE: 0,
  LATITUDE_DELTA: 0.05,
  LONGITUDE_DELTA: 0.05,
  PICKUP_LATITUDE_DELTA: 0.1,
  PICKUP_LONGITUDE_DELTA: 0.1,
  EMPTY_STRING: "",
};
