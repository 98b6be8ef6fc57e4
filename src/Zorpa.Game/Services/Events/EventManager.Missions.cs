using PB.Mission;

namespace Zorpa;

// What the visitors ask for.
public static partial class EventManager
{
    /// <summary>Only photos are still to be fetched.</summary>
    public static bool MissionCompleted => UserEventInfo is not { UserMissionCleared: false };

    public static bool IsAvailableMission(PBUserMission mission) => UserEventInfo?.Offers(mission, TimeManager.Now) is true;

    public static List<PBUserMission> GetMissions() => [.. UserEventInfo?.UserMission.Where(IsAvailableMission) ?? []];

    public static bool ExistMissionOf(string characterId) => GetCurrentMissionOf(characterId) is not null;

    public static bool ExistMissionOf(int seq) => GetMissions().Exists(mission => mission.Seq == seq);

    /// <summary>The one that a visitor shows now.</summary>
    public static PBUserMission? GetCurrentMissionOf(string characterId) => UserEventInfo?.CurrentMission(
        characterId, TimeManager.Now, TutorialData.IsSuddenlyCompleted(TutorialData.HOME_SUDDENLY_TUTO_CHAR_MISSION_START));

    public static void AddMission(PBUserMission mission) => UserEventInfo?.UserMission.Add(mission);

    public static void RemoveMission(PBUserMission mission) => UserEventInfo?.RemoveMission(mission.Seq);

    /// <summary>A photo waits to be fetched.</summary>
    public static void AddStoryReward(int seq, string characterId) => UserEventInfo?.AddStoryReward(seq, characterId);

    /// <summary>The visitors couldn't be fonder of the player: they ask for nothing more.</summary>
    public static void OnMaxHeart() => UserEventInfo?.CompleteMissions();

    /// <summary>New photos have brought new stories since, so the last heart lacks one again. The wallet is older than that.</summary>
    private static void ReopenHeart()
    {
        if (!MissionCompleted && AppDirector.Player?.Wallet is { IsMaxHeart: true } wallet) wallet.SetHeart(wallet.Hearts - 1);
    }

    /// <summary>Who has kept whom company.</summary>
    public static void SetUserMissionChar(IEnumerable<PBUserMissionChar> pairs) => Current.Pairs = [.. pairs.Select(Pair)];

    public static void AddUserMissionChar(string fromId, string toId)
    {
        if (PairOf(fromId, toId) is { } pair) Current.Pairs?.Add(pair);
    }

    public static bool ExistUserMissionChar(string fromId, string toId) =>
        PairOf(fromId, toId) is { } pair && Current.Pairs?.Contains(pair) is true;

    /// <summary>A new character brings a mission along.</summary>
    public static void AddMissionByGacha(PBUserMission mission) => UserEventInfo?.AddCharacterMission(mission);

    public static void ValidateCharMission() => UserEventInfo?.KeepOneStarterMission();

    public static void InitializeMission() => UserEventInfo?.OpenReserved();

    private static (int From, int To) Pair(PBUserMissionChar pair) => (pair.FromCharNo, pair.ToCharNo);

    /// <summary>Null when somebody isn't in the tables.</summary>
    private static (int From, int To)? PairOf(string fromId, string toId) =>
        (MasterData.GetCharacter(fromId), MasterData.GetCharacter(toId)) is ({ } from, { } to) ? (from.No, to.No) : null;
}
