using Zorpa;

namespace PB.Resource;

public sealed partial class PBResourceRdeploy : Message;

public sealed partial class PBResourceResponse : Message;
