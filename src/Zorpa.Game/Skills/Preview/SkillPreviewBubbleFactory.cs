namespace Zorpa;

/// <summary>A preview needs few bubbles, and begins at once.</summary>
public class SkillPreviewBubbleFactory : BubbleFactory
{
    public override int MAX_NORMAL_POOL_CAPACITY => 1;

    public override int SPARE_NORMAL_POOL_CAPACITY => 1;

    public override Bubble BuildRandomBubbleExcept(IEnumerable<BubbleID> exceptHashList) => BuildRandomBubble();

    /// <summary>The first one on every board is the visitor's own.</summary>
    protected override List<string> ChooseColours() => CharacterManager.GetBubbleBallIds([Game.Character.GetGroupId()]);

    protected override void BuildSpecialBombBubblePool() { }
}
