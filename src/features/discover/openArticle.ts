import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

export const openArticle = (key: string) => navigate(ScreenNames.VeltoraAcademyDetail, { id: key });
