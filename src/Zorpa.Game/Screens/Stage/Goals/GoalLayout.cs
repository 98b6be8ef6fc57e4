using System.Numerics;

namespace Zorpa;

/// <summary>
/// Makes a picture and its number as large as their place allows: side by side, or one above the other where that is higher
/// than wide.
/// </summary>
public sealed class GoalLayout : Component
{
    private static readonly Look Wide = new(new(150, 68), new(-36, 0), 1, new(30, 0), 1);
    private static readonly Look High = new(new(104, 184), new(0, 38), 1.5f, new(0, -44), 1.15f);

    [Authored] private Area _picture = null!;
    [Authored] private Area _number = null!;

    protected override void OnCreated()
    {
        Object.Area!.Resized += Arrange;
        Arrange();
    }

    private void Arrange()
    {
        var size = Object.Area!.Size;
        var look = size.Y > size.X ? High : Wide;
        var scale = Math.Max(Math.Min(size.X / look.Size.X, size.Y / look.Size.Y), 0);
        Put(_picture, look.Picture * scale, look.PictureScale * scale);
        Put(_number, look.Number * scale, look.NumberScale * scale);
    }

    private static void Put(Area part, Vector2 place, float scale)
    {
        part.AnchoredPosition = place;
        part.Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    private readonly record struct Look(Vector2 Size, Vector2 Picture, float PictureScale, Vector2 Number, float NumberScale);
}
