/*
 * Rewrites one text at each update during a stage, from the pop counter and, if the scene has one,
 * the boss checker.
 */
namespace Zorpa;

/// <summary>The gauges of a running stage in numbers, for developers.</summary>
[Bundleable("Ingame_Debug")]
public sealed class InGameDebugUI : BaseUI
{
    [Authored] private Text _text = null!;

    private PercentClearChecker? _checker;

    /// <summary>
    /// Looked up at enabling, not at each update; without a checker the boss part stays empty.
    /// </summary>
    protected override void OnEnabled() => _checker = Host.Scenes.Find<PercentClearChecker>();

    protected override void OnUpdate()
    {
        if (!SceneManager.IsIngameScene) return;
        var boss = _checker.Exists() ? $"Boss Gauge : {_checker.Current}/{_checker.Goal}" : "";
        _text.Value = $"Rainbow Gauge : {Game.Pops.RainbowCount}{boss}";
    }
}
