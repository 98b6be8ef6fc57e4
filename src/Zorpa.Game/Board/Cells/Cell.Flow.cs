using System.Collections;
using System.Numerics;

namespace Zorpa;

public partial class Cell
{
    /// <summary>Of what a builder shows beside itself, until it has left.</summary>
    protected static readonly Vector3 SmallScale = new(0.6f);

    /// <summary>So far bubbles sink into a warp before they come out of its other end.</summary>
    private const float WarpDepth = 0.36f;

    /// <summary>World units a step. In full flow they would be through before anybody saw them sink.</summary>
    private const float WarpSpeed = WarpDepth / 4;

    /// <summary>
    /// So much faster bubbles flow with every further combo, up to a limit: a chain reaction gathers speed, and the longest
    /// ones don't keep players waiting for their next shot.
    /// </summary>
    private const float Haste = 0.1f, MostHaste = 0.6f;

    /// <summary>From this cell back to where its bubbles come from.</summary>
    private List<Cell> _movePath = [];

    /// <summary>Who is on the way. A quick shot can land here before it arrives, and takes its place.</summary>
    private Bubble? _traveller;

    private double _startTime;

    /// <summary>
    /// How far the bubbles may still go in this step. What a reached cell leaves of it is gone on the way to the next one:
    /// that is what makes many cells one even flow.
    /// </summary>
    private float _reach;

    public void SetMovePath(List<Cell> path) => _movePath = [.. path];

    public void StartMove() => Util.Run(MoveBubbleByPath());

    /// <summary>Shows the bubbles of this cell on their way here.</summary>
    public IEnumerator MoveBubbleByPath()
    {
        try
        {
            BeginMove();
            for (var i = _movePath.Count - 1; i >= 0; i--)
            {
                var origin = i + 1 < _movePath.Count ? _movePath[i + 1] : null;
                if (origin is { Type: CellType.WARPSTART }) SoundManager.PlaySfx("bubble_warp");
                while (!MoveBubble(_movePath[i], origin))
                {
                    yield return null;
                    _reach = GetReach();
                }
                SoundManager.PlaySfx("bubble_fall");
            }
            OnDropEnd();
        }
        finally
        {
            // Whatever happened here, the board mustn't wait for it.
            _movePath.Clear();
            _traveller = null;
            if (Game.HasInstance()) Game.Grid.EndMove(this);
        }
    }

    /// <summary>Goes on towards the next cell of the way. False when this step doesn't reach it.</summary>
    public bool MoveBubble(Cell destination, Cell? origin)
    {
        if (!_traveller.Exists() || Bubble != _traveller) return true;
        var type = GetMoveType(destination, origin);
        var place = destination.Transform.Position;
        if (type == BubbleMoveType.WARP) return !origin.Exists() || Warp(place, origin.Transform.Position);
        if (!Approach(place)) return false;
        if (type is BubbleMoveType.TO_BUILDER or BubbleMoveType.TO_SPECIAL_BUILDER) LeaveBuilder(type);
        return true;
    }

    /// <summary>The bubbles of this cell have arrived.</summary>
    public void OnDropEnd()
    {
        foreach (var bubble in _bubbles) bubble.Stop();
    }

    /// <summary>All that lies here shows the same, each for the lives it has.</summary>
    protected void PlayOnContent(Func<int, string> animation)
    {
        foreach (var bubble in _bubbles) bubble.PlayAnimation(animation(bubble.Life));
        foreach (var thing in _attachedObjects) thing.PlayAnimation(animation(thing.Life));
    }

    private void BeginMove()
    {
        _traveller = Bubble;
        _startTime = Host.Clock.GameTime;
        _reach = GetReach();
        var isHidden = _movePath[^1].IsBuilder();
        foreach (var bubble in _bubbles)
        {
            bubble.Move();
            if (isHidden) bubble.Deactive();
        }
    }

    /// <summary>
    /// Every way begins gently and has its full speed after a second at the latest. Nothing flows while the game is paused.
    /// </summary>
    private float GetReach() =>
        Game.Grid.GetMoveSpeed((float)Math.Min(Host.Clock.GameTime - _startTime, 1)) * Host.Clock.Scale
        * (1 + Math.Min(Haste * Math.Max(Game.Pops.ComboCount - 1, 0), MostHaste));

    private bool Approach(Vector3 goal)
    {
        var place = Bubble!.Transform.Position;
        var distance = Vector2.Distance(place.AsVector2(), goal.AsVector2());
        var hasArrived = distance <= _reach;
        PlaceBubbles(hasArrived ? goal : Vector3.Lerp(place, goal, _reach / distance));
        _reach = hasArrived ? _reach - distance : 0;
        return hasArrived;
    }

    private bool Warp(Vector3 destination, Vector3 origin)
    {
        var depth = new Vector3(0, WarpDepth, 0);
        var bubble = Bubble!;
        _reach = Math.Min(_reach, WarpSpeed);
        if (bubble.WarpMovePhase == Bubble.MOVEPHASE_START) EnterWarpPhase(Bubble.MOVEPHASE_WARP, "WarpStart");
        if (bubble.WarpMovePhase == Bubble.MOVEPHASE_WARP)
        {
            if (!Approach(origin - depth)) return false;
            PlaceBubbles(destination + depth);
            EnterWarpPhase(Bubble.MOVEPHASE_END, "WarpEnd");
        }
        if (!Approach(destination)) return false;
        bubble.WarpMovePhase = Bubble.MOVEPHASE_START;
        return true;
    }

    private void EnterWarpPhase(int phase, string animation)
    {
        Bubble!.WarpMovePhase = phase;
        foreach (var bubble in _bubbles) bubble.PlayAnimation(animation);
    }

    /// <summary>What waited unseen above the builder is seen from here on.</summary>
    private void LeaveBuilder(BubbleMoveType type)
    {
        foreach (var bubble in GetBubbles())
        {
            if (type == BubbleMoveType.TO_BUILDER) bubble.Active();
            else Grow(bubble);
            bubble.Move();
        }
    }

    private static void Grow(Bubble bubble)
    {
        SoundManager.PlaySfx("bubble_builder");
        bubble.ActiveWithoutComponent();
        bubble.Transform.LocalScale = SmallScale;
        Tween.Scale(bubble.Transform, Vector3.One, 0.3f).Ease(Ease.Out);
    }

    private void PlaceBubbles(Vector3 place)
    {
        foreach (var bubble in _bubbles) bubble.Transform.Position = place;
    }
}
