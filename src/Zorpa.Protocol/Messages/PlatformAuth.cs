using Zorpa;

namespace PB.Platform;

public sealed partial class PBSignInRequest : Message;

public sealed partial class PBSignInResponse : Message;
