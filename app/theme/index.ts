export { colors } from "@/theme/colors";
export { shadows } from "@/theme/shadows";
export { spacing } from "@/theme/spacing";
export { timing } from "@/theme/timing";
export { typography } from "@/theme/typography";
