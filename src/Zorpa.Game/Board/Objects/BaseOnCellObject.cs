namespace Zorpa;

/// <summary>Something that lies over one or more cells and feels what happens to them.</summary>
public class BaseOnCellObject : BaseAnimatingSprite
{
    [Authored] public OnCellObjectType Type;

    /// <summary>Under which its pops are counted.</summary>
    [Authored] public string Name = "";

    /// <summary>What it lies over.</summary>
    public List<Cell> ParentCells { get; } = [];

    public int Life { get; set; }

    public virtual void OnGameStart() { }

    public virtual void OnReady() { }

    /// <summary>Bubbles are about to flow.</summary>
    public virtual void OnArrange() { }

    /// <summary>Something popped in one of its cells.</summary>
    public virtual void OnPop() { }

    public virtual void OnReadyToNextTurn() { }

    /// <summary>The number that the stage's map gives it.</summary>
    public virtual void SetValue(int value) { }

    public virtual bool IsSkillTargetType() => false;

    public virtual void OnHammerUsed() { }

    public virtual void OnBigHammerUsed() { }

    /// <summary>The stage is seen again.</summary>
    public virtual void ReOpenInGame() { }

    /// <summary>Lies over that cell, too, and moves to the middle of all of them.</summary>
    public void AddParent(Cell parent)
    {
        if (CoverToo(parent)) Attach(parent.Object);
    }

    /// <summary>The same, but it stays where it is seen.</summary>
    public void AddParentWithoutUpdatePosition(Cell parent)
    {
        if (CoverToo(parent)) base.Attach(parent.Object);
    }

    /// <summary>Only it forgets the cell; the cell doesn't forget it.</summary>
    public void RemoveParent(Cell parent) => ParentCells.Remove(parent);

    public override void Attach(SceneObject parent)
    {
        base.Attach(parent);
        UpdatePostion();
        Transform.LocalScale = System.Numerics.Vector3.One;
    }

    /// <summary>To the middle of its cells.</summary>
    public virtual void UpdatePostion()
    {
        if (ParentCells.Count == 0) return;
        var places = ParentCells.ConvertAll(cell => cell.Transform.Position);
        var x = (places.Min(place => place.X) + places.Max(place => place.X)) / 2;
        var y = (places.Min(place => place.Y) + places.Max(place => place.Y)) / 2;
        Transform.Position = new System.Numerics.Vector3(x, y, 0);
        Transform.LocalPosition = Transform.LocalPosition with { Z = 0 };
    }

    public void UseSkill(SkillUseType useType, float delayTime)
    {
        if (useType == SkillUseType.HAMMER) Util.DelayedAction(OnHammerUsed, delayTime);
        else if (useType == SkillUseType.BIG_HAMMER) Util.DelayedAction(OnBigHammerUsed, delayTime);
    }

    public override void SetSort(string layerName) => SetSortOfAll(layerName);

    public override void SetOrder(int order)
    {
        foreach (var picture in FindPictures()) picture.Order = order;
    }

    public override void PullUpToHigherLayer() => ChangeLayerOfAll(GetHigherLayerName);

    public override void RestoreHigherOrder() => ChangeLayerOfAll(GetNormalLayerName);

    private bool CoverToo(Cell parent)
    {
        if (ParentCells.Contains(parent)) return false;
        ParentCells.Add(parent);
        parent.PushCellObject(this);
        return true;
    }
}
