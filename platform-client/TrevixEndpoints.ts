/** The families of the platform's API. The token endpoint lies under the last one. */
export const TrevixEndpoints = {
  TREVIX_PAYMENT: "payment/api",
  TREVIX_ORDERING: "ordering/api",
  TREVIX_IDENTITY: "identity/api",
  TREVIX_APP: "app/api",
  TREVIX_APP_WITHOUT_API: "/app",
};
