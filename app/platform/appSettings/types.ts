/** Opens the app's page in the phone's settings, where the user can change its permissions. */
export type OpenAppSettings = () => void;
