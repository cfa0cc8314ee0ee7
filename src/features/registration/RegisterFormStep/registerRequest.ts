/*
 * Translates the values of the form into the request for the register service.
 */
import type { RegisterRequest } from '@/features/auth/authTypes';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { phoneFormatterForRequests } from '@/services/format';

import type { RegisterFormStepData } from '../registerSection';

/**
 * The ReadEnough marks serve the form's own memory and have no place in the request.
 */
export type RegisterValues = Omit<RegisterFormStepData, `${string}ReadEnough`>;

/**
 * One tick answers several questions: contactAgreement stands for four channels and
 * clarificationText for three fields. The birth date loses its dots, so 05.09.1990 becomes
 * 05091990.
 */
export function registerRequestOf(values: RegisterValues): RegisterRequest {
  const { tckn, clarificationText, contactAgreement } = values;
  return {
    tckn,
    vkn: '',
    dogumTarihi: values.birthDate.replaceAll('.', ''),
    gsmNo: phoneFormatterForRequests(values.phoneNumber),
    eposta: values.email,
    iletisimTercihleriMobilBildirim: contactAgreement,
    iletisimTercihleriEPosta: contactAgreement,
    iletisimTercihleriTelefon: contactAgreement,
    iletisimTercihleriSms: contactAgreement,
    uyelikSozlesmesi: values.membershipAgreement,
    aydinlatmaMetniTiklandi: clarificationText,
    acikRizaVeriErisim: clarificationText,
    acikRizaVeriIsleme: clarificationText,
    islemKodu: TRANSACTIONTYPES.REGISTER,
    islemiYapanKullanici: tckn,
  };
}
