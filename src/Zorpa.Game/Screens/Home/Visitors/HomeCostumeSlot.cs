namespace Zorpa;

/// <summary>One of the looks that the player has of a visitor. A touch leads to who wears it.</summary>
[Bundleable("Home_CostumeSlot")]
public sealed class HomeCostumeSlot : BaseView
{
    [Authored] private Button _button = null!;
    [Authored] private Image _picture = null!;
    [Authored] private Image _grade = null!;
    [Authored] private Text _level = null!;

    /// <summary>What the screen is about right now.</summary>
    [Authored] private SceneObject _use = null!;
    [Authored] private SceneObject _mark = null!;

    private string _characterId = "";

    public void Show(Character character, bool isCurrent)
    {
        _characterId = character.Id;
        _picture.Sprite = QuentaResources.Thumbnail(character.Id, 1);
        if (MasterData.GetCharacter(character.Id) is { } data) _grade.Sprite = QuentaResources.GradeThumbnail($"{(CharacterGrade)data.Grade}");
        _level.Value = $"LV.{character.Level}";
        _use.IsActive = _mark.IsActive = isCurrent;
    }

    protected override void OnInit() => _button.Clicked += () =>
    {
        SoundManager.PlayButtonGlobalDefault();
        ((HomeCostumeEditList)_parent!).OnChangeCostumeSlot(_characterId);
    };
}
