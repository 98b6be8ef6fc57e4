namespace Zorpa.Engine;

/// <summary>Lets a finger move a slider. It is a part of its own so that gauges let touches pass.</summary>
internal sealed class SliderGrip : Component, IPressed, IDragged
{
    public void OnPressed(Touch touch) => Follow(touch);
    public void OnDragged(Touch touch) => Follow(touch);

    protected override void OnCreated() => TouchArea.Cover(Object);

    private void Follow(Touch touch)
    {
        if (Object.Get<Slider>() is not { Knob.Object.Parent.Area: { } track } slider || track.Size.X <= 0) return;
        slider.Share = (track.Transform.ToLocal(touch.World).X - track.Rect.Min.X) / track.Size.X;
    }
}
