namespace Zorpa;

/// <summary>Tells which advertisement brought a player, and what became of him.</summary>
[Later("the service")]
public static class AdjustService
{
    public enum Events
    {
        EVENT_NONE = 0,
        EVENT_REGISTRATION_VESSA = 2,
        EVENT_REGISTRATION_GUEST,
        EVENT_REGISTRATION_FB,
        EVENT_REGISTRATION_ALL,
        EVENT_USE_GOLD = 8,
        EVENT_WORLD1_01_CLEAR = 15,
        EVENT_WORLD1_02_CLEAR,
        EVENT_WORLD1_06_CLEAR,
        EVENT_WORLD1_10_CLEAR,
        EVENT_WORLD1_15_CLEAR,
        EVENT_WORLD1_30_CLEAR,
        EVENT_WORLD1_45_CLEAR,
        EVENT_WORLD1_60_CLEAR,
        EVENT_WORLD1_75_CLEAR,
        EVENT_WORLD1_90_CLEAR,
        EVENT_WORLD1_105_CLEAR,
        EVENT_WORLD_CHALLENGE,
        EVENT_CHARACTER_GACHA,
        EVENT_CHARACTER_LEVEL_UP,
        EVENT_CHARACTER_LEVEL_UP_MAX,
        EVENT_STAGE_GOSTOP,
        EVENT_STAGE_LIMITED,
    }

    public static void SendEvent(Events tag) { }
}
