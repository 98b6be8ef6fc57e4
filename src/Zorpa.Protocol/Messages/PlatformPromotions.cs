using Zorpa;

namespace PB.Platform;

public sealed partial class PBPromotionsResponse : Message;
