using PB.Mission;

namespace Zorpa;

// What the visitors ask for.
public static partial class EventManager
{
    public static bool ExistMissionOf(string characterId) => false;

    public static bool ExistMissionOf(int seq) => false;

    /// <summary>The one that a visitor shows now.</summary>
    public static PBUserMission? GetCurrentMissionOf(string characterId) => null;

    public static void RemoveMission(PBUserMission mission) { }

    /// <summary>A photo waits to be fetched.</summary>
    public static void AddStoryReward(int seq, string characterId) { }

    /// <summary>Who has kept whom company.</summary>
    public static void SetUserMissionChar(IEnumerable<PBUserMissionChar> pairs) { }

    public static void AddUserMissionChar(string fromId, string toId) { }

    public static bool ExistUserMissionChar(string fromId, string toId) => false;

    /// <summary>A new character brings a mission along.</summary>
    public static void AddMissionByGacha(PBUserMission mission) { }

    public static void ValidateCharMission() { }

    public static void InitializeMission() { }
}
