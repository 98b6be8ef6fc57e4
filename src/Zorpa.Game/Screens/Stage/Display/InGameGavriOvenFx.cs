using System.Numerics;

namespace Zorpa;

/// <summary>The oven comes down and opens, and what it has baked hangs in the air.</summary>
[Bundleable("Ingame_GavriOven_FX")]
public partial class InGameGavriOvenFx : BaseUI
{
    /// <summary>Pictures for one thing, for two and for three.</summary>
    [Authored] private List<SceneObject> _pointSets = [];

    private List<Image> _pictures = [];

    public void Show(IReadOnlyList<string> itemIds)
    {
        var count = Math.Min(itemIds.Count, _pointSets.Count);
        if (count == 0) return;
        _pictures = _pointSets[count - 1].FindAll<Image>(withInactive: true);
        for (var i = 0; i < count; i++) _pictures[i].Sprite = QuentaResources.Thumbnail(itemIds[i], 1);
        PlayAnimation($"Default{count}");
    }

    /// <summary>Where one of them hangs. Null for what there was no picture for.</summary>
    public Vector3? PlaceOf(int index) => index < _pictures.Count ? _pictures[index].Transform.Position : null;
}
