using Zorpa;

namespace PB.Event;

public sealed partial class PBEventImage : Message, ILocalized;

public sealed partial class PBAttendanceEventReward : Message;

public sealed partial class PBUserAttendanceEvent : Message, IEventRecord;

public sealed partial class PBInviteEventReward : Message;

public sealed partial class PBVictoryEventReward : Message;

public sealed partial class PBInviteEventInfo : Message, IEventRecord;

public sealed partial class PBAttendanceEventMaster : Message, IEventMaster;

public sealed partial class PBGostopEventMaster : Message, IHomeEvent;

public sealed partial class PBGostopEvent : Message, IEventStep;

public sealed partial class PBAchievementEvent : Message, IFeat;

public sealed partial class PBAchievementEventMaster : Message, IHomeEvent;

public sealed partial class PBJewelBoxEvent : Message, IFeat;

public sealed partial class PBUserAchievement : Message, IEventStep;

public sealed partial class PBUserAchievementEvent : Message, IEventRecord;

public sealed partial class PBUserAchievementEventReward : Message;

public sealed partial class PBPopupEventContent : Message, ILocalized;

public sealed partial class PBSalesPopupEventContent : Message, ILocalized;

public sealed partial class PBEventRewardItem : Message;

public sealed partial class PBSalesPopupEventItem : Message, IEventStep;

public sealed partial class PBEventStageInfo : Message;

public sealed partial class PBItemSaleInfo : Message;

public sealed partial class PBItemSaleEventMaster : Message, IEventMaster;
