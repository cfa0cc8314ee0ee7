/*
 * Tells the member that the device is offline, with at most one alert open. A failed request leads
 * to a connectivity check, and only a negative result opens the alert. One flag on the shared
 * instance is raised before the alert opens and lowered by its button.
 */
import { showAlert } from '@/platform/alert/alert';
import { isConnected } from '@/platform/connectivity/connectivity';
import { log } from '@/platform/log/log';

const TITLE = 'Bağlantı Problemi';
const MESSAGE =
  'Veltora mobil uygulamasını kullanabilmeniz için internet bağlantınız olması gerekmektedir. Lütfen bağlantınızı kontrol ederek yeniden deneyiniz.';

class NetworkService {
  private isShowingAlert = false;

  async checkConnectivity(): Promise<boolean> {
    try {
      return await isConnected();
    } catch (error) {
      log.error('Ağ bağlantısı kontrolü başarısız:', error);
      // A check that fails counts as offline, so the caller shows the alert and never has to
      // catch.
      return false;
    }
  }

  /** One at a time, however many requests fail together. */
  showNetworkErrorAlert(custom = false, texts: { title?: string; desc?: string } = {}) {
    if (this.isShowingAlert) return;
    this.isShowingAlert = true;
    showAlert({
      title: (custom && texts.title) || TITLE,
      message: custom ? (texts.desc ?? '') : MESSAGE,
      buttons: [{ text: 'Tamam', onPress: () => this.resetAlertState() }],
    });
  }

  /** What the alert says, while it is up: nobody needs to say it again. */
  get offlineMessage() {
    return this.isShowingAlert ? MESSAGE : undefined;
  }

  async handleNetworkError() {
    // A request that failed while the device is connected opens nothing here.
    if (!(await this.checkConnectivity())) this.showNetworkErrorAlert();
  }

  resetAlertState() {
    this.isShowingAlert = false;
  }
}

export const networkService = new NetworkService();
