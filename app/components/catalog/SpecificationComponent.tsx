export function SpecificationComponent() {
  return null;
}
