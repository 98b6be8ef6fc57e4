namespace Zorpa;

// How a cell is singled out: raised above a dimmed screen, and marked by the animations of what lies in it.
public partial class Cell
{
    private IEnumerable<BaseOnCellObject> SkillTargetObjects => _attachedObjects.Where(thing => thing.IsSkillTargetType());

    /// <summary>With all that hangs on it.</summary>
    public override void PullUpToHigherLayer() => ChangeLayerOfAll(GetHigherLayerName);

    public override void RestoreHigherOrder() => ChangeLayerOfAll(GetNormalLayerName);

    /// <summary>Only what a skill can hit; the cell itself stays.</summary>
    public void PullUpToSelectLayer()
    {
        foreach (var bubble in _bubbles) bubble.PullUpToHigherLayer();
        foreach (var thing in SkillTargetObjects) thing.PullUpToHigherLayer();
    }

    public void PlaySelectItemAnim()
    {
        PullUpToSelectLayer();
        foreach (var bubble in _bubbles) bubble.Select();
        foreach (var thing in SkillTargetObjects) thing.PlayAnimation(Bubble.BubbleAnimation.Select(thing.Life));
    }

    public void RestoreDefaultAnim() => RestoreDefaultAnim(kept: 0);

    /// <summary>The uppermost thing goes on with what it plays.</summary>
    public void RestoreDefaultAnimExceptFirst() => RestoreDefaultAnim(kept: 1);

    public void RestoreDefaultAnimTutorial()
    {
        ResetTargetLayers();
        foreach (var bubble in _bubbles) bubble.Default();
        foreach (var thing in SkillTargetObjects) PlayDefault(thing);
    }

    public void ResetSelectLayer()
    {
        RestoreHigherOrder();
        ResetTargetLayers();
    }

    public void PullUpToTutorial()
    {
        PullUpToHigherLayer();
        foreach (var bubble in _bubbles) bubble.PullUpToHigherLayer();
        foreach (var thing in _attachedObjects) thing.PullUpToHigherLayer();
    }

    public void RestoreTutorial()
    {
        RestoreHigherOrder();
        foreach (var bubble in _bubbles) bubble.RestoreHigherOrder();
        foreach (var thing in _attachedObjects) thing.RestoreHigherOrder();
    }

    /// <summary>A skill is about to strike here.</summary>
    public void SelectCellBySkill(float animTime)
    {
        if (!IsBuilder()) Bubble?.Select();
    }

    private void RestoreDefaultAnim(int kept)
    {
        ResetTargetLayers();
        foreach (var bubble in _bubbles.Skip(kept)) bubble.RestoreDefaultAnim();
        foreach (var thing in SkillTargetObjects.Skip(kept - _bubbles.Count)) PlayDefault(thing);
    }

    private void ResetTargetLayers()
    {
        foreach (var bubble in _bubbles) bubble.RestoreHigherOrder();
        foreach (var thing in SkillTargetObjects) thing.RestoreHigherOrder();
    }

    private static void PlayDefault(BaseOnCellObject thing) => thing.PlayAnimation(Bubble.BubbleAnimation.Default(thing.Life));
}
