namespace Zorpa;

/// <summary>One of the languages. The game begins anew in it.</summary>
public sealed class HomeSettingLanguageToggle : Component
{
    /// <summary>Everybody finds theirs, whatever the game speaks now.</summary>
    [Authored] private Text _name = null!;

    [Authored] private SceneObject _check = null!;

    /// <summary>One of <see cref="Setting.Languages"/>.</summary>
    [Authored] public string Language { get; set; } = "";

    public void OnClick()
    {
        if (Language == Setting.Language) return;
        SoundManager.PlayButtonGlobalDefault();
        Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_option_langauge_change"), Change);
    }

    public void Check() => _check.IsActive = Setting.Language == Language;

    protected override void OnCreated()
    {
        _name.Language = Language;
        Object.Need<Button>().Clicked += OnClick;
    }

    private void Change()
    {
        Setting.Language = Language;
        Setting.Save();
        OstrelService.SyncUILanguageToOstrel();
        Object.FindAbove<HomeSettingLanguage>()?.CloseUI();
        AppDirector.GotoLogin();
    }
}
