export function AnimatedSplash() {
  return null;
}
