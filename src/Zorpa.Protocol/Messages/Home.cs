using Zorpa;

namespace PB.Home;

public sealed partial class PBHomeResponse : Message;
