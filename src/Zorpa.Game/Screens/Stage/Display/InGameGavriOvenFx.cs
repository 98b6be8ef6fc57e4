namespace Zorpa;

/// <summary>The oven comes down and opens, and what it has baked hangs in the air.</summary>
[Bundleable("Ingame_GavriOven_FX")]
public partial class InGameGavriOvenFx : BaseUI
{
    /// <summary>Pictures for one thing, for two and for three.</summary>
    [Authored] private List<SceneObject> _pointSets = [];

    public void Show(IReadOnlyList<string> itemIds)
    {
        if (itemIds.Count == 0 || itemIds.Count > _pointSets.Count) return;
        var pictures = _pointSets[itemIds.Count - 1].FindAll<Image>(withInactive: true);
        for (var i = 0; i < itemIds.Count; i++) pictures[i].Sprite = QuentaResources.Thumbnail(itemIds[i], 1);
        PlayAnimation($"Default{itemIds.Count}");
    }
}
