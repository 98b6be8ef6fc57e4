using Zorpa;

namespace PB.Content;

public sealed partial class PBContentRequestEntry : Message;

public sealed partial class PBGameConfigEntry : Message;

public sealed partial class PBAttendanceEvent : Message, IContentSection;

public sealed partial class PBInviteEvent : Message, IContentSection;

public sealed partial class PBVictoryEvent : Message, IContentSection;

public sealed partial class PBAchievementEvent : Message, IContentSection;

public sealed partial class PBJewelBoxEvent : Message, IContentSection;

public sealed partial class PBPopupEvent : Message, IContentSection;

public sealed partial class PBLimitRewardEvent : Message, IContentSection;

public sealed partial class PBGostopEvent : Message, IContentSection;

public sealed partial class PBGachaContent : Message, IContentSection;

public sealed partial class PBStampEvent : Message, IContentSection;
