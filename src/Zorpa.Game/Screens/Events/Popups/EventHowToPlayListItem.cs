namespace Zorpa;

/// <summary>Something special on the boards of an event, and what to do about it.</summary>
[Bundleable("Event_HowToBubble")]
public sealed class EventHowToPlayListItem : Component
{
    [Authored] private Image _picture = null!;
    [Authored] private Text _name = null!;
    [Authored] private Text _description = null!;

    /// <param name="bubble">"Ice".</param>
    public void SetData(string bubble)
    {
        bubble = bubble.ToLowerInvariant();
        _picture.Sprite = QuentaResources.BubbleThumbnail($"icon_{bubble}");
        _name.Value = Localizator.ToLocalString($"#ui_ingame_bubble_{bubble}");
        _description.Value = Localizator.ToLocalString($"#ui_event_howto_{bubble}");
    }
}
