using Zorpa;

namespace PB.Mission;

public sealed partial class PBUserMission : Message;

public sealed partial class PBMissionClearRequest : Message;

public sealed partial class PBMissionClearResponse : Message;

public sealed partial class PBUserMissionChar : Message;
