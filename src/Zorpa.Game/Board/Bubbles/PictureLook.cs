namespace Zorpa;

/// <summary>How a picture looked when it was made, to give that back to it.</summary>
internal sealed class PictureLook(Drawable picture)
{
    private readonly string _layer = picture.DrawingLayer;
    private readonly int _order = picture.Order;
    private readonly Colour _tint = picture.Tint;
    private readonly bool _isGrey = picture.IsGrey;
    private readonly float _light = picture.Light;

    public void Restore()
    {
        if (!picture.Exists()) return;
        picture.DrawingLayer = _layer;
        picture.Order = _order;
        picture.Tint = _tint;
        picture.IsGrey = _isGrey;
        picture.Light = _light;
    }
}
