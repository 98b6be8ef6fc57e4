namespace Zorpa.Engine;

public sealed partial class Touches
{
    /// <summary>
    /// What the player is busy with. The back key ends that and nothing else; a finger elsewhere ends it, too, before it
    /// does whatever it came for.
    /// </summary>
    internal IFocused? Focus
    {
        get;
        set
        {
            if (field == value) return;
            var before = field;
            field = value;
            before?.OnFocusLost();
        }
    }

    private void LeaveFocus(SceneObject? touched)
    {
        for (var place = touched; place is not null; place = place.Parent)
            if (place == Focus?.Object) return;
        Focus = null;
    }
}
