namespace Zorpa;

/// <summary>An item with how many there are.</summary>
public sealed class TutorialTemplateInGameItem : TutorialTemplate
{
    [Authored] private Text _text = null!;

    public void SetText(string text) => _text.Value = text;
}
