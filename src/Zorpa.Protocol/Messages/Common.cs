using Zorpa;

namespace PB.Common;

public sealed partial class PBFailResponse : Message;

public sealed partial class PBSuccessResponse : Message;

public sealed partial class PBStringResponse : Message;

public sealed partial class PBLongListResponse : Message;

public sealed partial class PBValidationResponse : Message;

public sealed partial class PBIntegerResponse : Message;
