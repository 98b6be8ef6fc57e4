namespace Zorpa;

/// <summary>Which sound banks come with the program; all others can be downloaded.</summary>
public static class SoundConfig
{
    public static IReadOnlyList<string> InitList { get; } =
        ["global", "in_common", "intro", "Init", "bgm_home", "bgm_in_tutorial", "bgm_intro2", "bgm_mission"];
}
