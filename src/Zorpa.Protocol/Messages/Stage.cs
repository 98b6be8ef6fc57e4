using Zorpa;

namespace PB.Stage;

public sealed partial class PBGameStartRequest : Message;

public sealed partial class PBGameStartResponse : Message;

public sealed partial class PBUserChurros : Message;

public sealed partial class PBBubbleBonus : Message;

public sealed partial class PBGameEndResponse : Message;

public sealed partial class PBGameContinueRequest : Message;

public sealed partial class PBStageBalance : Message;

public sealed partial class PBStageGoal : Message;

public sealed partial class PBGetStageResponse : SavingMessage;

public sealed partial class PBGameItemUseRequest : Message;

public sealed partial class PBStageUsedItem : Message;

public sealed partial class PBUsedItem : Message;

public sealed partial class PBChurrosActionResponse : Message;

public sealed partial class PBExtraStageRewardResponse : Message;
