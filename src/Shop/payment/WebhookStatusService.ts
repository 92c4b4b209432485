import { Application, Managers, Service } from "framework";
import type { PlatformReply } from "platform-client";
import { AppConfig } from "../../Common/AppConfig";

export interface PaymentStatusReply {
  /** "SUCCESSFUL" and "REJECTED" are final; anything else, or nothing, is a payment still pending. */
  status?: { createdPaymentOutput?: { paymentStatusCategory?: string } };
}

/** Asks what has become of a hosted checkout. Nobody but the caller hears of a failure. */
export class WebhookStatusService extends Service {
  constructor() {
    super(Application.current.resolve(Managers.HTTP_MANAGER));
  }

  async get(
    body: { PspTransactionId: string },
    onAnswer: (reply?: PaymentStatusReply) => void,
    onFailure: () => void,
  ) {
    const path = `payment/api/Webhook/Status/${AppConfig.tenantId}`;
    const response = await this._httpClient.quiet<PlatformReply<PaymentStatusReply>>(
      "post",
      path,
      [],
      body,
      onFailure,
    );
    if (response) onAnswer(response.data?.data);
  }
}
