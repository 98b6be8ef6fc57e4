namespace Zorpa;

/// <summary>Looks closely at a visitor of the town.</summary>
[Bundleable("Home_EditCostume")]
public sealed class HomeCostumeEditList : BaseUI
{
    public void InitList(HomeCharacter character, bool isLongTab) { }
}
