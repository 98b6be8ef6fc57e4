using Zorpa;

namespace PB.Platform;

public sealed partial class PBStoreRequest : Message;

public sealed partial class PBStoreResponse : Message;

public sealed partial class PBStoreProduct : Message;

public sealed partial class PBPaidOrder : Message;
