using Zorpa;

namespace PB.Item;

public sealed partial class PBUserDeco : Message;

public sealed partial class PBUserPhoto : Message;

public sealed partial class PBUserItem : Message;

public sealed partial class PBPurchaseRequest : Message;

public sealed partial class PBPurchaseResponse : Message;

public sealed partial class PBItemReward : Message;

public sealed partial class PBItemRewardList : Message;

public sealed partial class PBEventPurchaseRequest : Message;

public sealed partial class PBListShopResponse : Message;

public sealed partial class PBUserSalesPopupEvent : Message;

public sealed partial class PBESalesPopupEventPurchaseResponse : Message;

public sealed partial class PBBuyDecoResponse : Message;

public sealed partial class PBPurchaseReserveRequest : Message;

public sealed partial class PBPurchaseReserveResponse : Message;
