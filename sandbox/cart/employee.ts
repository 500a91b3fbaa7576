import { kept } from "../state";
import { type Cents, centsOf } from "./cents";

/** What an employee may still save this month, and the number that spends it. */
export interface EmployeeToken {
  number: string;
  balance: Cents;
}

export const EMPLOYEE_PERCENT = 10;

export const employeeTokens = kept((): EmployeeToken[] => [
  { number: "445566", balance: centsOf(85_400.5) },
]);

export function employeeTokenWith(number?: string): EmployeeToken | undefined {
  return employeeTokens().find((token) => token.number === number);
}
