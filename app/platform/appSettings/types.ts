/** Opens the app's own page in the phone's settings, where its permissions are changed. */
export type OpenAppSettings = () => void;
