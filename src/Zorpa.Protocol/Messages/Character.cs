using Zorpa;

namespace PB.Character;

public sealed partial class PBUserCharacter : Message;

public sealed partial class PBGachaResponse : Message;

public sealed partial class PBGachaMaster : Message;
