using Zorpa;

namespace PB.Platform;

public sealed partial class PBNoticeRequest : Message;

public sealed partial class PBNoticeBoard : Message;

public sealed partial class PBNotice : Message;

public sealed partial class PBNoticeBanner : Message;

public sealed partial class PBNoticeButton : Message;
