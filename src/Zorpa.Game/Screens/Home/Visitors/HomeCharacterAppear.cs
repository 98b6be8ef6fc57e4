namespace Zorpa;

/// <summary>Introduces a visitor, who then steps into the town.</summary>
[Bundleable("Home_CHAppear")]
public sealed class HomeCharacterAppear : BaseUI
{
    public void Appear(string characterId) { }
}
