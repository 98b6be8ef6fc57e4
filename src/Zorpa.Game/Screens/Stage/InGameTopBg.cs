namespace Zorpa;

/// <summary>The bar above the board.</summary>
[Bundleable("Ingame_UI_Top")]
[Later("the bar itself")]
public class InGameTopBg : BaseUI
{
    /// <summary>Seconds for which the board is dimmed while the goals are told.</summary>
    public const float MISSION_DIMMED_DELAY = 0.4f;

    /// <summary>The player looks at something else than the game.</summary>
    public static bool IsApplicationPaused => false;

    public RainbowBombGauge? RainbowGauge { get; private set; }

    /// <summary>What the boss has left.</summary>
    public PercentClearChecker? HpMissionChcker { get; private set; }

    /// <summary>Makes room for so many goals.</summary>
    public void InitMission(int goalCount, GameMode mode) { }

    public SceneObject GetMissionHolder(int number) => Object;

    public SceneObject GetCoinHolder() => Object;

    /// <summary>The coins of the bonus take the place of the goals.</summary>
    public void CloseMissions() { }

    public void HidePause() { }
}
