using Zorpa;

namespace PB.Common;

public sealed partial class PBFailResponse : Message;
