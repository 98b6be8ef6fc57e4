namespace Zorpa.Sdk;

public sealed class BillingProductInfoVector : List<BillingProductInfo>;
