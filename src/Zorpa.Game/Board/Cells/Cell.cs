namespace Zorpa;

/// <summary>A place of the board, with a stack of bubbles and what lies over them.</summary>
public partial class Cell : BaseAnimatingSprite
{
    public const float CELL_MOVE_TIME = 0.5f;

    [Authored("type")] public CellType Type;

    private readonly List<Pos3> _blockedNeighborList = [];
    private Pos3 _pos3;

    /// <summary>Steps to the neighbours whose bubbles come here when it is empty; the first that can, does.</summary>
    public List<Pos3> NextCellPos3s { get; set; } = [];

    /// <summary>Layers above the lower ends of the flow, from 1.</summary>
    public int HeightFromBottom { get; set; }

    public int DistanceFromBuilder { get; set; }

    public Pos3 Pos3
    {
        get => _pos3;
        set
        {
            _pos3 = value;
            UpdatePosition();
        }
    }

    /// <summary>On which ring its neighbours lie: a large bubble has others than a small one.</summary>
    public int NeighborRadius => Bubble?.Radius ?? 1;

    public Ring NeighborCells() => Game.Grid.NeighborOf(this);

    /// <summary>Whether the cell there doesn't count as a neighbour, although it lies beside this one.</summary>
    public bool IsExceptNeighborPos(Pos3 position) => _blockedNeighborList.Contains(position);

    /// <summary>Whether it belongs to the board that one sees.</summary>
    public bool IsBoundedCell() => Type != CellType.INVISIBLE && !IsBuilder();

    /// <summary>Puts the cell where its position is, and tells its bubbles.</summary>
    public void UpdatePosition()
    {
        Transform.LocalPosition = _pos3.ToVector3();
        foreach (var bubble in _bubbles) bubble.Pos3 = _pos3;
    }

    public override void Attach(SceneObject parent)
    {
        Object.SetParent(parent);
        UpdatePosition();
        Transform.LocalScale = System.Numerics.Vector3.One;
    }

    public virtual void OnGameStart() => DistanceFromBuilder = GetMovePathFromBuilder().Count;

    public virtual void OnReady() { }

    public virtual void OnArrangeEnd() { }

    /// <summary>A pop has reached the cell itself. What lies on top feels it first, and may go.</summary>
    public void OnPop()
    {
        for (var i = _attachedObjects.Count - 1; i >= 0; i--) _attachedObjects[i].OnPop();
    }

    /// <summary>The player aimed here, but the shot can't land.</summary>
    public virtual void OnShootBlocked() => Bubble?.OnShootBlocked();

    /// <summary>The stage's view has opened again.</summary>
    public void ReOpenInGame()
    {
        foreach (var bubble in _bubbles) bubble.ReOpenInGame();
        foreach (var thing in _attachedObjects) thing.ReOpenInGame();
    }

    /// <summary>Whether fire may be shown here.</summary>
    public virtual bool IsBurnPlayable() => true;

    public virtual bool IsBuilder() => false;

    /// <summary>Whether bubbles can come to lie here.</summary>
    public virtual bool IsAttachable() => true;
}
