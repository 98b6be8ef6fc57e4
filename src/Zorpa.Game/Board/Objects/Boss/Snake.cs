using System.Numerics;

namespace Zorpa;

/// <summary>
/// The boss: a garden hose that creeps along its way to a flower pot. This is its head; <see cref="SnakeBody"/>s follow it,
/// and it lies on every cell that they cover.
/// </summary>
public partial class Snake : BaseOnCellObject, ITimeStopable
{
    public const string SNAKE_BODY_NAME = "ingame_bossbaby";
    public const string SNAKE_DEST_NAME = "flowerpot";

    private const string Burrow = "burrow";
    private const float GazeLength = 0.02f;

    /// <summary>So much faster it breathes and flutters while it is thrown back.</summary>
    private const float Excitement = 7;

    /// <summary>From the tail to the head.</summary>
    private readonly List<BaseAnimatingSprite> _bodies = [];

    /// <summary>The cells that it walks over, without that of the pot.</summary>
    private List<Pos3> _path = [];

    /// <summary>The eyes follow the way.</summary>
    [Authored] private SceneObject _gaze = null!;

    private SnakeShape _shape = null!;
    private float _age;
    private BaseAnimatingSprite? _flowerPot;

    /// <summary>From its burrow to the pot. Null on a board where no boss can creep.</summary>
    public static List<Pos3>? Way => Game.Grid.GetAnotherMovePath(Cell.CellType.INVISIBLE);

    public override void Init()
    {
        base.Init();
        Life = SNAKE_LIFE;
        _path = Way![..^1];
        _shape = new SnakeShape(Way, Make(Burrow, _path[0]).Object.Need<Strand>());
        _bodies.Add(this);
        AddParent(Game.Grid.GetCell(_path[0])!);
        PlayAllDefault();
    }

    /// <summary>The pot waits at the end of the way.</summary>
    public override void OnGameStart()
    {
        _flowerPot = Make(SNAKE_DEST_NAME, Way![^1]);
        _flowerPot.PlayAnimation("Default");
        Game.InGameTutorial.SetPot(_flowerPot);
        SNAKE_DAMAGE_MULTIPLIER = 1;
    }

    /// <summary>It sets out with the first turn.</summary>
    public override void OnReady()
    {
        ForgetHits();
        if (_motion == MoveState.WAIT) _motion = MoveState.DOWN;
    }

    public override void OnArrange() => ForgetHits();

    protected override void OnEnabled()
    {
        StartMove();
        foreach (var body in _bodies) PlayMood(body);
        if (_animState == AnimState.WARNING) _flowerPot?.PlayAnimation(Warning);
    }

    protected override void OnLateUpdate()
    {
        if (!_isTimeStopped) _age += Host.Clock.Delta * (_motion == MoveState.UP ? Excitement : 1);
        _shape.Show(_bodies, Reach, _age);
        _gaze.Transform.LocalPosition = new Vector3(_shape.Along(Reach) * GazeLength, 0);
    }

    private static BaseAnimatingSprite Make(string name, Pos3 place)
    {
        var thing = QuentaResources.OnCellObject(OnCellObjectType.Boss, name)!.Need<BaseAnimatingSprite>();
        thing.Object.SetParent(Game.Grid.Object, keepWorld: false);
        thing.Transform.LocalPosition = place.ToVector3();
        return thing;
    }
}
