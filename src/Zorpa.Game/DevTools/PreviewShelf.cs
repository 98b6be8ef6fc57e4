namespace Zorpa;

/// <summary>A button for each visitor, to see its skill alone or over a stage.</summary>
public sealed class PreviewShelf : Shelf
{
    protected override void OnStarted()
    {
        SampleGame.Begin();
        foreach (var visitor in MasterData.GetAllCharacters()) Add(visitor.Id, id => SkillPreviewGame.Open(id));
    }
}
