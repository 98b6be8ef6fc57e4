namespace Zorpa;

/// <summary>One game of a drawn stage with everything that plays in it, but without a server and without pictures.</summary>
public sealed class StageTrial : IDisposable
{
    private const int MostTurns = 300;
    private const double MostSeconds = 20 * 60;

    private readonly Host _host;
    private readonly int _seed;
    private readonly CasualPlayer _player = new();
    private string? _fault;
    private int _turns;
    private int _longestCombo;
    private double _longestWave;
    private double _shotAt;

    /// <param name="stage">Such as "main/3".</param>
    public StageTrial(HostSettings settings, string stage, int seed)
    {
        _seed = seed;
        _host = new Host(settings with { Seed = seed });
        _host.Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) _fault ??= text;
        };
        Enter(stage);
    }

    /// <summary>Hears of every shot before it is made.</summary>
    public event Action<Cell.PopInfo>? Shooting;

    private static bool IsShotAwaited =>
        Game.Cycle is { CycleState: CYCLE_STATE.IN_CYCLE, CurrentCycleName: nameof(MainGameManager.WaitForFire) }
        && !Game.Shooter.IsChanging && !Game.Cycle.IsWaiting();

    private static bool IsOver => MainGameManager.HasBegunTurns && (!Game.Cycle.IsUnderPlay() || Game.Cycle.IsContinue());

    public PlayedGame Play()
    {
        while (!IsOver && _fault is null)
        {
            _host.Step();
            _longestCombo = Math.Max(_longestCombo, Game.Pops.ComboCount);
            if (IsShotAwaited && !Game.Shooter.SelectedCell.Exists()) Shoot();
            if (_turns > MostTurns || _host.Clock.GameTime > MostSeconds)
                _fault ??= $"It doesn't end: {_turns} turns, {_host.Clock.GameTime:0} s, {Game.Cycle.CurrentCycleName}.";
        }
        var ending = !IsOver ? GameEnding.None : Game.StageClear.IsClear() ? GameEnding.Won : GameEnding.Lost;
        return new PlayedGame(_seed, ending, Game.Shooter.GetRemainTurn(), _turns, _longestCombo, _longestWave, _fault);
    }

    public void Dispose()
    {
        _host.Dispose();
        if (Directory.Exists(_host.Storage.Location)) Directory.Delete(_host.Storage.Location, recursive: true);
    }

    private void Shoot()
    {
        if (_turns > 0) _longestWave = Math.Max(_longestWave, _host.Clock.GameTime - _shotAt);
        var shot = _player.Choose();
        if (shot.Cell is not { } cell) return;
        if (shot.BubbleID != Game.Shooter.ShootBubbleId)
        {
            Game.Shooter.ExchangeBubble();
            if (!_host.StepUntil(() => !Game.Shooter.IsChanging)) return;
        }
        Shooting?.Invoke(shot);
        Game.Shooter.SelectCellByOthers(cell.Pos3);
        _turns++;
        _shotAt = _host.Clock.GameTime;
    }

    private void Enter(string stage)
    {
        AppDirector.Player = new Player { InGameCharacterId = "wenri_basic" };
        DrawnStage.Choose(stage);
        var scene = _host.Scenes.Load(Scene.GAME_SCENE);
        _host.StepUntil(() => scene.IsDone);
    }
}
