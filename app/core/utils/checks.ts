import { getModel } from '@/platform/device';

export const checkPhoneNumber = (phoneNumber: string, diallingCode: number) =>
  (diallingCode === 86 ? /^\d{11}$/ : /^\d{6,16}$/).test(phoneNumber);

/**
 * Numbers arrive from the clipboard and from autofill with blanks and their dialling code, and from
 * Chinese keyboards with wide digits. A number that is too long isn't cut, because the rest could be
 * another person's.
 */
export const toPhoneDigits = (text: string, diallingCode: number | string) => {
  const digits = text
    .normalize('NFKC')
    .trim()
    .replace(new RegExp(`^(\\+|00)${diallingCode}`), '')
    .replace(/\D/g, '');
  return Number(diallingCode) === 86 ? digits.replace(/^86(?=\d{11}$)/, '') : digits;
};

export const validatePassword = (password: string): { isValid: boolean; message?: string } => {
  if (password.length < 6) return { isValid: false, message: '密码长度不能少于6位' };
  if (!/^\d+$/.test(password)) return { isValid: true };
  const digits = [...password].map(Number);
  const steps = new Set(digits.slice(1).map((digit, index) => digit - digits[index]));
  if (steps.size > 1) return { isValid: true };
  if (steps.has(0)) return { isValid: false, message: '密码不能为重复数字' };
  if (steps.has(1) || steps.has(-1)) return { isValid: false, message: '密码不能为连续数字' };
  return { isValid: true };
};

const harmonyModels =
  'CLS-AL00 PLR-AL00 PLA-AL10 PLU-AL00 BRA_AL00 ALN-AL00 ALN-AL80 ALN-AL10 ICL-AL10 ICL-AL20 ALT-AL10 ADY-AL00 HBN-AL00 HBN-AL10 HBN-AL80 HBP-AL00 ADY-AL10 LEM-AL00 LEM-AL50 ADA-AL00U WEB-W00 WEB-AL00 XYAO-W00 GRL-AL10 PLR-AL50 BLK-AL80 MIS-AL00 BLK-AL00 ADA-AL00 MRDI-W00 MRO-W00 BKY-W00 TGR-W10 DMG-W00'.split(
    ' ',
  );

export const checkIsHarmonyOS = async () => harmonyModels.includes(await getModel());
