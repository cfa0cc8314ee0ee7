import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** `tckn` and `vkn` are encrypted, `password` is the encrypted digest. */
export interface LoginRequest {
  tckn: string;
  password: string;
  vkn?: string;
  captcha?: string;
}

/** A refusal carries the envelope alone. */
export interface LoginResponse extends ApiResponseEnvelope {
  /** The phone number must be updated before the member may come in. */
  gsmGuncellemeGerekli?: boolean;
  rolId?: number;
  passwordExpired?: boolean;
  nameSurname?: string;
  minorUpdateHatirlatmaGoster?: boolean;
  /** The member number. */
  sealMemberId?: string;
  /** 0 while the member has chosen no security question. */
  securityQuestionId?: number;
  securityQuestionContent?: string;
  chooseSecurityQuestion?: boolean;
  /** The dashboard tells of the last failed login. */
  hataliGirisGoster?: boolean;
  lastLoginErrorTime?: string;
  sonHataliGirisKanal?: string;
  lastLoginTime?: string;
  authorizedUser?: boolean;
  errorTitle?: string;
  subErrorCode?: string;
  showSecurityImage?: boolean;
  securityImage?: string;
  showCaptcha?: boolean;
}

export interface ProfileBean {
  /** "G" for a person, "T" for a company's member. */
  memberType?: string;
  nameSurname?: string;
  tckn?: string;
  vkn?: string;
  orgName?: string;
  membershipDate?: string;
}

export interface UserProfileResponse extends ApiResponseEnvelope {
  profileBean?: ProfileBean;
  contactInformation?: { email?: string; cellPhone?: string; maskedCellPhone?: string };
}

export interface UserInfoResponse extends ApiResponseEnvelope {
  /** A changed membership agreement waits for approval. */
  showAgreement?: boolean;
}

export interface CaptchaRequest {
  tckn?: string;
  vkn?: string;
  islemKodu?: string;
}

export interface TextCaptchaData extends ApiResponseEnvelope {
  captchaId?: number;
  /** A JPEG picture as Base64 text. */
  captchaByteDataStr?: string;
}

export interface VerifyCaptchaRequest extends CaptchaRequest {
  captchaId?: number;
  cevap: string;
}

/** The pictures and measures come only with "E000". */
export interface PuzzleCaptchaData extends ApiResponseEnvelope {
  captchaId?: number;
  puzzleResmi?: string;
  puzzleParcasiResmi?: string;
  resimGenislik?: number;
  resimYukseklik?: number;
  parcaResmiGenislik?: number;
  parcaResmiYukseklik?: number;
  cevapKoordinatY?: number;
}

export interface CaptchaConfirmationRequest extends CaptchaRequest {
  captchaId: number;
  /** How long the drag took, in milliseconds. */
  cozumSuresi: number;
  /** The scale at which the picture was drawn. */
  buyutmeOrani: number;
  cevapKoordinatX: number;
}

export interface OtpSendRequest {
  islemKodu?: string;
  /** Sign-up alone names the phone. */
  otpTelefonu?: string;
}

export interface OtpSendResponse extends ApiResponseEnvelope {
  /** The phone that the code went to, masked. */
  iletisimTelefonu?: string;
  otpId?: number;
  otpSiraNo?: number;
  /** In seconds. */
  otpGecerlilikSuresi?: number | string;
}

export interface OtpVerifyRequest {
  otpDegeri: string;
  islemKodu?: string;
  otpId?: number | null;
  otpSiraNo?: number;
}

export interface RegisterRequest {
  tckn: string;
  vkn: string;
  dogumTarihi: string;
  gsmNo: string;
  eposta: string;
  iletisimTercihleriMobilBildirim: boolean;
  iletisimTercihleriEPosta: boolean;
  iletisimTercihleriTelefon: boolean;
  iletisimTercihleriSms: boolean;
  uyelikSozlesmesi: boolean;
  aydinlatmaMetniTiklandi: boolean;
  acikRizaVeriErisim: boolean;
  acikRizaVeriIsleme: boolean;
  islemKodu: string;
  islemiYapanKullanici: string;
}

export interface PhoneCheckResponse extends ApiResponseEnvelope {
  /** The number is known to be the person's. */
  gsmDogrulandi?: boolean;
}

export interface AgreementRequest {
  agreementType: string;
  email?: string;
  phone?: string;
}

export interface AgreementResponse extends ApiResponseEnvelope {
  agreementContent?: string;
}

export interface BankCardRequest {
  /** The first eight digits, whatever the name says. */
  kartIlkAltiHane: string;
  kartSonDortHane: string;
  islemKodu: string;
}

export interface BankCardResponse extends ApiResponseEnvelope {
  /** The phone that the bank knows for the card. */
  gsmNo?: string;
}

export interface KrsQuestionRequest {
  islemKodu: string;
  soruKodu: string;
  soruCevabi: string;
}

export interface NewPasswordRequest {
  /** The encrypted digest. */
  parola: string;
  islemKodu: string;
  /** In months; only when an expired password is renewed. */
  parolaPeriyod?: number;
}

export interface ConfirmUserResponse extends ApiResponseEnvelope {
  adSoyad?: string;
  guvenlikSorusuSec?: boolean;
  rolId?: number;
  yetkiliKullanici?: boolean;
  uyeId?: number;
}

export interface IdentityRequest {
  tckn: string;
  vkn?: string;
  dogumTarihi: string;
  islemKodu: string;
}

export interface ForgotPasswordResponse extends ApiResponseEnvelope {
  gsmGuncellemeGerekli?: boolean;
}

export interface SecurityQuestionInfo {
  guvenlikSoruId: number;
  soruIcerik: string;
}

export interface SecurityQuestionResponse extends ApiResponseEnvelope {
  guvenlikSorusu?: SecurityQuestionInfo;
}

export interface VerifySecurityQuestionRequest {
  girilenCevap: string;
  guvenlikSoruId: number;
  islemKodu: string;
}

export interface SecurityQuestionListResponse extends ApiResponseEnvelope {
  soruList?: { soruId: number; soruIcerik: string }[];
}

export interface UpdateSecurityQuestionRequest {
  islemKodu: string;
  soruId: number;
  girilenCevap: string;
}

export interface VerifyCellPhoneRequest {
  /** Ten digits. */
  gsmNo: string;
  islemKodu: string;
}

export interface VerifyCellPhoneNonLoginRequest extends VerifyCellPhoneRequest {
  tckn?: string;
  vkn?: string;
}

/** Both passwords are encrypted digests. */
export interface ChangePasswordRequest {
  yeniParola: string;
  yeniParolaTekrar: string;
  parolaPeriyod: number;
  islemKodu: string;
}
