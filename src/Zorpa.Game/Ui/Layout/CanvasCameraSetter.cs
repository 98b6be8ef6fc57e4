namespace Zorpa;

/// <summary>Hangs every canvas below its object on the main camera.</summary>
public sealed class CanvasCameraSetter : Component
{
    protected override void OnCreated()
    {
        foreach (var canvas in Object.FindAll<Canvas>(withInactive: true)) canvas.IsFixed = false;
    }
}
