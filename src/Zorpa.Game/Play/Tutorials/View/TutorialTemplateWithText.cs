namespace Zorpa;

/// <summary>Words in a balloon that grows with them.</summary>
public sealed class TutorialTemplateWithText : TutorialTemplate
{
    [Authored] private Text _text = null!;

    public void SetText(string text) => _text.Value = text;

    public override void OnClick()
    {
        base.OnClick();
        SoundManager.PlayButtonGlobalDefault();
    }
}
