/*
 * Gathers the toggles once at creation, then renews their check marks at each showing.
 */
namespace Zorpa;

/// <summary>The languages that the game speaks.</summary>
public sealed class HomeSettingLanguage : HomeSettingPanel
{
    private List<HomeSettingLanguageToggle> _toggles = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        // Inactive toggles must be found too.
        _toggles = Object.FindAll<HomeSettingLanguageToggle>(withInactive: true);
    }

    protected override void OnShow() => _toggles.ForEach(toggle => toggle.Check());
}
