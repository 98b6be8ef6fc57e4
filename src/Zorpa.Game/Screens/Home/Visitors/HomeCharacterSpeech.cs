namespace Zorpa;

/// <summary>A visitor at the edge of the screen who says something.</summary>
[Bundleable("Home_CharacterSpeech")]
public sealed partial class HomeCharacterSpeech : BaseUI
{
    [Authored] private Text _speechText = null!;
    [Authored] private CharacterHolder _characterHolder = null!;

    public void SetSpeechData(string charId, string speechTextKey)
    {
        _speechText.Value = Localizator.ToLocalString(speechTextKey);
        _characterHolder.Show(charId);
        _characterHolder.Character?.ChangeShadowSortingOrder(1);
        _characterHolder.Play("Talk");
    }
}
