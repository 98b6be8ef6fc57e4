/*
 * Draws one place in the visitor list. Show fills it from the character's data, while RenewEmpty
 * hides its contents and forgets the id. Both go through SetBg for the background and switch the
 * same set of objects, so an item can be used again and nothing of the former visitor remains. The
 * stored id is what a touch reports through Selected, so both methods keep it in step with what is
 * seen.
 */
namespace Zorpa;

/// <summary>A visitor in the list, or an empty place.</summary>
[Bundleable("Home_CharacterItem")]
public sealed class HomeCharacterListItem : Component
{
    private static readonly Colour NO_HAVE_COLOR = new(65 / 255f, 65 / 255f, 65 / 255f);

    [Authored] private SceneObject _haveBg = null!;
    [Authored] private SceneObject _useBg = null!;
    [Authored] private SceneObject _lockBg = null!;
    [Authored] private Image _charImg = null!;
    [Authored] private SceneObject _selectedImg = null!;
    [Authored] private SceneObject _useImg = null!;
    [Authored] private Image _gradeImg = null!;
    [Authored] private SceneObject _newImg = null!;
    [Authored] private Text _levelTxt = null!;
    [Authored] private SceneObject _lockTxt = null!;

    /// <summary>
    /// Set by Show and cleared by RenewEmpty, so that OnClickItem knows whether there is anybody to
    /// report.
    /// </summary>
    private string _charId = "";

    private enum CharacterState { Have, Use, Lock, Empty }

    /// <summary>Told whose place was touched.</summary>
    public Action<string>? Selected { get; set; }

    /// <param name="selected">Who stands in the saucer.</param>
    public void Show(string characterId, string selected)
    {
        _charId = characterId;
        // A character that is known but not owned becomes null here, just like an unknown one.
        // Below, null therefore means locked.
        var character = CharacterManager.GetCharacter(characterId) is { IsHave: true } owned ? owned : null;
        var isUse = characterId == CharacterManager.InGameCharacterId;
        // The lock comes first: a visitor who isn't owned gets the locked background even if the
        // id is the one in use.
        SetBg(character is null ? CharacterState.Lock : isUse ? CharacterState.Use : CharacterState.Have);
        _useImg.IsActive = isUse;
        _selectedImg.IsActive = characterId == selected;
        _newImg.IsActive = character is { IsNew: true };

        _levelTxt.Object.IsActive = character is not null;
        _lockTxt.IsActive = character is null;
        // Without a character this gives "LV." and no number, which isn't seen because the text
        // has been hidden above.
        _levelTxt.Value = character is { IsMaxLevel: true } ? "<color=#FFEB30>MAX</color>" : $"LV.{character?.Level}";

        _charImg.Sprite = QuentaResources.Thumbnail(characterId, 1);
        _charImg.Tint = character is null ? NO_HAVE_COLOR : Colour.White;
        _gradeImg.Sprite = QuentaResources.GradeThumbnail(MasterData.GetCharacter(characterId)?.GetGradeKey() ?? "");
        // RenewEmpty hides both pictures, so a place that was empty before needs them switched on
        // again.
        _charImg.Object.IsActive = _gradeImg.Object.IsActive = true;
    }

    public void RenewEmpty()
    {
        _charId = "";
        SetBg(CharacterState.Empty);
        _levelTxt.Object.IsActive = _lockTxt.IsActive = false;
        _useImg.IsActive = _selectedImg.IsActive = _newImg.IsActive = false;
        _charImg.Object.IsActive = _gradeImg.Object.IsActive = false;
    }

    public void OnClickItem()
    {
        if (_charId == "") return;
        SoundManager.PlayButtonGlobalDefault();
        Selected?.Invoke(_charId);
    }

    protected override void OnCreated() => Object.Need<Button>().Clicked += OnClickItem;

    private void SetBg(CharacterState state)
    {
        // Empty matches none of the three, so an empty place has no background at all.
        _haveBg.IsActive = state == CharacterState.Have;
        _useBg.IsActive = state == CharacterState.Use;
        _lockBg.IsActive = state == CharacterState.Lock;
    }
}
