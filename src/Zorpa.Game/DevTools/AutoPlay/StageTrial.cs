namespace Zorpa;

/// <summary>One game of a drawn stage with everything that plays in it, but without a server and without pictures.</summary>
public sealed class StageTrial : IDisposable
{
    /// <summary>A game that lasts longer has lost its way.</summary>
    private const int MostTurns = 300;

    private const double MostSeconds = 20 * 60;

    /// <summary>Who plays when nobody was asked for.</summary>
    private const string AnyVisitor = "wenri_basic";

    /// <summary>Seconds from the moment in which a person can shoot until they do. Only what is in a hurry doesn't wait for them.</summary>
    private const int TimeToShoot = 2;

    /// <summary>Below the folder in which the program was started.</summary>
    private const string ReplayFolder = "replays";

    private readonly Host _host;
    private readonly string _stage;
    private readonly string? _visitor;
    private readonly CasualPlayer _player = new();
    private readonly List<double> _waves = [];
    private readonly Func<Agent>? _createAgent;
    private Agent? _agent;
    private string? _fault;
    private int _turns;
    private int _longestCombo;
    private double _shotAt;

    /// <param name="stage">Such as "main/3".</param>
    /// <param name="seed">Repeats the whole game.</param>
    /// <param name="agent">Plays in place of the casual player, who only helps out where nothing pops.</param>
    /// <param name="visitor">
    /// Such as "istel_skater", who casts its skill as soon as it can. Without one nobody casts, which tells how hard the stage
    /// itself is.
    /// </param>
    public StageTrial(HostSettings settings, string stage, int seed, Func<Agent>? agent = null, string? visitor = null)
    {
        (_stage, _createAgent, _visitor) = (stage, agent, visitor);
        // Whatever it saves goes with it, and settings may have been made once for many that play at the same time.
        _host = new Host(settings with { Seed = seed, StorageFolder = new HostSettings().StorageFolder, Time = new SteppedTime() });
        _host.Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) _fault ??= text;
        };
        ReplayWriter.WriteGames(_host);
    }

    /// <summary>Hears of every shot before it is made.</summary>
    public event Action<Cell.PopInfo>? Shooting;

    /// <summary>The visitor casts its skill.</summary>
    public event Action? Casting;

    private static bool IsOver => MainGameManager.HasBegunTurns && (!Game.Cycle.IsUnderPlay() || Game.Cycle.IsContinue());

    private static bool IsShotAwaited => Game.Cycle.IsShotAwaited
        && !Game.Cycle.IsSkillCycle() && !Game.Cycle.IsWaiting() && !Game.Shooter.SelectedCell.Exists();

    /// <summary>The skill that was cast asks where.</summary>
    private static bool IsPlaceAwaited => Game.Cycle.IsSkillCycle() && Game.Shooter.IsChanging && !Game.Shooter.SelectedCell.Exists();

    /// <summary>A boss creeps on, and time that stands still soon goes on.</summary>
    private static bool IsInHurry => Game.Stage is SnakeStageManager || Game.IsTimeStopped;

    /// <summary>Plays to the end, or to the first fault: one that is broken costs one game, not the run.</summary>
    public PlayedGame Play()
    {
        try
        {
            Enter();
            while (!IsOver && _fault is null) GoOn();
            if (_turns > 0) _agent?.EndTurn();
            _agent?.EndGame();
        }
        catch (Exception error)
        {
            _fault ??= error is InvalidDataException or IOException ? error.Message : error.ToString();
        }
        return _fault is not null
            ? new PlayedGame(_host.Settings.Seed, IsWon: false, 0, _turns, _longestCombo, _waves, _fault)
            : new PlayedGame(_host.Settings.Seed, Game.StageClear.IsClear(), Game.Shooter.GetRemainTurn(), _turns, _longestCombo, _waves);
    }

    /// <summary>Leaves the game as a file that others can watch, and tells where; null for one that never began.</summary>
    public string? KeepReplay()
    {
        if (ReplayRecorder.Instance.CaptureDataDict.Count == 0) return null;
        var file = $"{_stage.Replace('/', '-')}-{_host.Settings.Seed}.json";
        ReplayRecorder.Export(new Folder(ReplayFolder), file);
        return $"{ReplayFolder}/{file}";
    }

    public void Dispose()
    {
        _host.Dispose();
        if (Directory.Exists(_host.Storage.Location)) Directory.Delete(_host.Storage.Location, recursive: true);
    }

    private void Enter()
    {
        AppDirector.Player = new Player { InGameCharacterId = _visitor ?? AnyVisitor };
        DrawnStage.Choose(_stage);
        CheckVisitor();
        var scene = _host.Scenes.Load(Scene.GAME_SCENE);
        _host.StepUntil(() => scene.IsDone);
    }

    /// <summary>Wenri would stand in for somebody whom nobody knows, and all numbers would be hers.</summary>
    private void CheckVisitor()
    {
        if (_visitor is null || MasterData.ExistCharacter(_visitor)) return;
        var known = string.Join(", ", MasterData.GetAllCharacters().Select(character => character.Id));
        throw new InvalidDataException($"There is no character \"{_visitor}\"; take one of {known}.");
    }

    private void GoOn()
    {
        _host.Step();
        _longestCombo = Math.Max(_longestCombo, Game.Pops.ComboCount);
        if (IsPlaceAwaited) Game.Shooter.SelectCellByOthers(_player.ChoosePlace().Pos3);
        if (IsShotAwaited) TakeTurn();
        if (_turns > MostTurns || _host.Clock.GameTime > MostSeconds)
            _fault ??= $"The game doesn't end. After {_turns} turns and {_host.Clock.GameTime:0} seconds it is in {Game.Cycle.CurrentCycleName}.";
    }

    private void TakeTurn()
    {
        if (_waves.Count < _turns) _waves.Add(_host.Clock.GameTime - _shotAt);
        if (_visitor is not null && Game.Character.IsUsable() && !Game.Character.IsSkillException()) Cast();
        if (IsShotAwaited) Shoot();
    }

    /// <summary>Taps the medal of the skill, within a step as fingers do it.</summary>
    private void Cast()
    {
        _host.Post(UIManager.GetUI<CharacterSkillGauge>()!.UseCharacterSkill);
        _host.Step();
        if (Game.Cycle.IsSkillCycle()) Casting?.Invoke();
    }

    private void Shoot()
    {
        if (IsInHurry && _host.StepUntil(() => !IsShotAwaited, TimeToShoot * Clock.StepsPerSecond)) return;
        var shot = Choose();
        if (shot.Cell is not { } cell) return;
        if (shot.BubbleID != Game.Shooter.ShootBubbleId)
        {
            Game.Shooter.ExchangeBubble();
            _host.StepUntil(() => !Game.Shooter.IsChanging);
        }
        Shooting?.Invoke(shot);
        Game.Shooter.SelectCellByOthers(cell.Pos3);
        _turns++;
        _shotAt = _host.Clock.GameTime;
    }

    private Cell.PopInfo Choose()
    {
        if (_createAgent is null) return _player.Choose();
        if (_agent is null) (_agent = _createAgent()).Init();
        else _agent.EndTurn();
        _agent.Ready();
        _agent.Run();
        return _agent.FindTargetCell() is { Cell: not null } shot ? shot : _player.Choose();
    }
}
