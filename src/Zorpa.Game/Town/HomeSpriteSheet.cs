using System.Numerics;

namespace Zorpa;

/// <summary>Lays out the pictures below it like the cells of a sheet, from the left and from above.</summary>
public sealed class HomeSpriteSheet : Component
{
    private const float PixelsPerUnit = 100;

    /// <summary>The cell that lies where the sheet is.</summary>
    [Authored] public int CenterRow { get; set; }
    [Authored] public int CenterColumn { get; set; }

    /// <summary>So many cells make a row.</summary>
    [Authored] public int Column { get; set; } = 1;

    public void AdjustSheet()
    {
        var images = Object.FindAll<Image>(withInactive: true);
        for (var i = 0; i < images.Count; i++)
        {
            var cell = new Vector2(i % Column - CenterColumn, CenterRow - i / Column);
            images[i].Transform.LocalPosition = new Vector3(cell * images[i].Sprite!.Size / PixelsPerUnit, 0);
        }
    }
}
