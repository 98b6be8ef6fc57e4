using Zorpa;

namespace PB.Content;

public sealed partial class PBContentRequestEntry : Message;
public sealed partial class PBContentRequest : Message;
public sealed partial class PBGameConfigEntry : Message;
public sealed partial class PBGameConfig : Message;
public sealed partial class PBAttendanceEvent : Message;
public sealed partial class PBInviteEvent : Message;
public sealed partial class PBVictoryEvent : Message;
public sealed partial class PBContentResponse : Message;
public sealed partial class PBStageMaster : Message;
public sealed partial class PBStageContent : Message;
public sealed partial class PBAchievementEvent : Message;
public sealed partial class PBJewelBoxEvent : Message;
public sealed partial class PBPopupEvent : Message;
public sealed partial class PBLimitRewardEvent : Message;
public sealed partial class PBGostopEvent : Message;
public sealed partial class PBGachaEvent : Message;
public sealed partial class PBGachaContent : Message;
public sealed partial class PBItemSaleEvent : Message;
public sealed partial class PBStampEvent : Message;
public sealed partial class PBShopEvent : Message;
