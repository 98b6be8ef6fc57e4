using Zorpa;

namespace PB.Platform;

public sealed partial class PBPromotionsResponse : Message;

public sealed partial class PBPromotion : Message;
