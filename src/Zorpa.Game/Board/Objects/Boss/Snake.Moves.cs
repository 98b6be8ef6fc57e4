using System.Collections;

namespace Zorpa;

// Where it is follows from the seconds that it has spent on its way, whichever way it went.
public partial class Snake
{
    /// <summary>It is thrown back so many times as fast as it creeps.</summary>
    private const float ThrowSpeed = 20;

    /// <summary>Steps in which a continue takes it back.</summary>
    private const int ContinueSteps = 45;

    /// <summary>Seconds of the way that lie behind it.</summary>
    private float _moveTime;

    /// <summary>Seconds of the way that it still has to go back.</summary>
    private float _upTime;

    private MoveState _motion;
    private bool _isPaused;
    private bool _isTimeStopped;
    private Routine? _moveRoutine;

    public enum MoveState
    {
        /// <summary>The first turn has not begun.</summary>
        WAIT,

        /// <summary>Towards the pot.</summary>
        DOWN,

        /// <summary>A skill has stopped the time.</summary>
        SUSPEND,

        /// <summary>A bomb throws it back.</summary>
        UP,
        GAME_PAUSE,

        /// <summary>A continue takes it back.</summary>
        UP_CONTINUE,
    }

    /// <summary>What it does now. A skill pauses the game, but what it blows up throws the boss back at once.</summary>
    public MoveState State =>
        _isTimeStopped ? MoveState.SUSPEND : _isPaused && _motion != MoveState.UP ? MoveState.GAME_PAUSE : _motion;

    /// <summary>How many cells the head is away from the first one.</summary>
    private float Reach => _moveTime * LastCell / SNAKE_TIME;

    /// <summary>Whole cells. What was added up from many steps may lack a trace of the last one.</summary>
    private int Walked => (int)(Reach + 0.001f);

    private int LastCell => _path.Count - 1;

    private float TimePerCell => (float)SNAKE_TIME / LastCell;

    private bool IsAtPot => _moveTime >= SNAKE_TIME;

    public void StartMove()
    {
        _moveRoutine?.Stop();
        _moveRoutine = Run(Move());
    }

    public void TimeStop() => _isTimeStopped = true;

    public void TimeResume() => _isTimeStopped = false;

    public void GamePause() => _isPaused = true;

    public void GameResume()
    {
        _isPaused = false;
        if (_motion == MoveState.WAIT && Game.Cycle.CurrentCycleName != nameof(MainGameManager.GameStart)) _motion = MoveState.DOWN;
    }

    public void MoveBack() => GoBack(MoveState.UP, SNAKE_UP_TIME);

    /// <summary>The whole body, one cell on.</summary>
    public void MoveToNextCellImmediately() => SnakeMoveDown(TimePerCell);

    public void MoveToPrevCellImmediately() => SnakeMoveUp(TimePerCell);

    public void MoveBackInPreview()
    {
        GoTo(0);
        GoBack(MoveState.UP, TimePerCell);
    }

    private void GoBack(MoveState motion, float seconds) => (_motion, _upTime) = (motion, seconds);

    private IEnumerator Move()
    {
        while (true)
        {
            if (Game.Cycle.IsUnderPlay() && Game.Instance is not SkillPreviewGame) MoveOn(Host.Clock.Delta);
            yield return null;
        }
    }

    private void MoveOn(float seconds)
    {
        switch (State)
        {
            case MoveState.DOWN when !InGameTutorialManager.IsBusy: SnakeMoveDown(seconds); break;
            case MoveState.UP: GoBackBy(seconds * ThrowSpeed); break;
            case MoveState.UP_CONTINUE: GoBackBy(TimePerCell * _lastContinueCount / ContinueSteps); break;
        }
    }

    private void SnakeMoveDown(float seconds)
    {
        if (IsAtPot) return;
        GoTo(_moveTime + seconds);
        if (_moveTime >= SNAKE_TIME - WARNING_TIME && _animState == AnimState.DEFAULT) Warn();
        if (IsAtPot) TakePot();
    }

    private void SnakeMoveUp(float seconds)
    {
        GoTo(_moveTime - seconds);
        if (_moveTime <= SNAKE_TIME - WARNING_TIME && _animState == AnimState.WARNING) CalmDown();
    }

    /// <summary>No further than it has to.</summary>
    private void GoBackBy(float seconds)
    {
        SnakeMoveUp(Math.Min(seconds, _upTime));
        _upTime -= seconds;
        if (_upTime > 0) return;
        if (_motion == MoveState.UP_CONTINUE) PlayAllDefault();
        _motion = MoveState.DOWN;
    }

    private void GoTo(float seconds)
    {
        _moveTime = Math.Clamp(seconds, 0, SNAKE_TIME);
        while (_bodies.Count <= Walked) AddTail();
        while (_bodies.Count > Walked + 1) RemoveTail();
        Cover((int)(Reach + 0.5f) + 1);
    }

    /// <summary>It lies on the next cell as soon as its head is nearer to that one.</summary>
    private void Cover(int count)
    {
        while (ParentCells.Count < count) AddParentWithoutUpdatePosition(Game.Grid.GetCell(_path[ParentCells.Count])!);
        while (ParentCells.Count > count)
        {
            var cell = ParentCells[^1];
            cell.PopCellObject(this);
            RemoveParent(cell);
        }
    }

    private void AddTail()
    {
        var tail = (SnakeBody)Make(SNAKE_BODY_NAME, _path[0]);
        tail.Transform.SetLocalPositionZ(_bodies.Count);
        var look = RandomHelper.Random(1, 4);
        tail.PlayDefault($"Appear0{look}", $"Default0{look}");
        if (_animState != AnimState.DEFAULT) PlayMood(tail);
        SoundManager.PlaySfx("bubble_boss_appear");
        _bodies.Insert(0, tail);
    }

    private void RemoveTail()
    {
        var tail = (SnakeBody)_bodies[0];
        _bodies.RemoveAt(0);
        _hit.Remove(tail);
        SoundManager.PlaySfx("bubble_boss_disappear");
        tail.Leave();
    }
}
