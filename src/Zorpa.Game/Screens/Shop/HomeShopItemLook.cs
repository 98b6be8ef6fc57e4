namespace Zorpa;

/// <summary>One of the looks of a product. It has its words twice: below a tag, and without one.</summary>
public sealed class HomeShopItemLook : Component
{
    [Authored] private SceneObject _tagged = null!;
    [Authored] private SceneObject _normal = null!;
    [Authored] private Text _tagText = null!;
    [Authored] private List<Text> _titles = [];
    [Authored] private List<Text> _descriptions = [];
    [Authored] private List<Text> _bonuses = [];

    /// <param name="tag">Its key; empty for a product without one.</param>
    public void Show(string tag, string title, string description = "", string bonus = "")
    {
        Object.IsActive = true;
        (_tagged.IsActive, _normal.IsActive) = (tag != "", tag == "");
        _tagText.Value = Localizator.ToLocalString(tag);
        foreach (var (texts, words) in new[] { (_titles, title), (_descriptions, description), (_bonuses, bonus) })
            foreach (var text in texts) text.Value = words;
    }
}
