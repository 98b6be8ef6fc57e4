/*
 * Lets the player choose whether the visitors are sorted by level or by grade. The choice itself
 * is kept by the HomeCharacterList: Select hands it over, and Show reads it back to colour the
 * words. Init has to come before anything else, because every path to Show needs the list.
 */
using CharacterSort = Zorpa.HomeCharacterList.CharacterSort;

namespace Zorpa;

/// <summary>In which order the visitors stand. The order that holds is yellow.</summary>
public sealed class HomeCharacterSortBox : Component
{
    private static readonly Colour SELECT_SORT_COLOR = new(1, 235 / 255f, 48 / 255f);

    [Authored] private Button _box = null!;
    [Authored] private Button _level = null!;
    [Authored] private Button _grade = null!;
    [Authored] private SceneObject _upArrowObj = null!;
    [Authored] private SceneObject _downArrowObj = null!;
    [Authored] private SceneObject _listObj = null!;
    [Authored] private Text _mainTxt = null!;
    [Authored] private Text _levelTxt = null!;
    [Authored] private Text _gradeTxt = null!;

    private HomeCharacterList _list = null!;
    private bool _show;

    /// <summary>
    /// Call it once. A second call would subscribe the handlers again, and one touch on the box
    /// would open and close it.
    /// </summary>
    public void Init(HomeCharacterList list)
    {
        _list = list;
        _box.Clicked += OnClickBox;
        _level.Clicked += OnClickLevel;
        _grade.Clicked += OnClickGrade;
    }

    public void OnClickBox()
    {
        SoundManager.PlayButtonGlobalDefault();
        Show(!_show);
    }

    public void OnClickLevel() => Select(CharacterSort.LEVEL);

    public void OnClickGrade() => Select(CharacterSort.GRADE);

    public void CloseBox() => Show(false);

    /// <summary>Whoever touches the order that holds may still choose another.</summary>
    private void Select(CharacterSort sort)
    {
        if (sort == _list.CurrentSelectedSort) return;
        _list.OnSelectSort(sort);
        // The list is told first because Show, reached from here, asks it for the current order.
        // As this toggles, it closes the box that was open for the choice.
        OnClickBox();
    }

    private void Show(bool isOpen)
    {
        // One value drives the flag, the list and both arrows, so the next toggle starts from what
        // is seen.
        _show = _listObj.IsActive = _upArrowObj.IsActive = isOpen;
        _downArrowObj.IsActive = !isOpen;
        var isByLevel = _list.CurrentSelectedSort == CharacterSort.LEVEL;
        _mainTxt.Value = Localizator.ToLocalString(isByLevel ? "#ui_character_sorting_level" : "#ui_character_sorting_grade");
        _levelTxt.Colour = isByLevel ? SELECT_SORT_COLOR : Colour.White;
        _gradeTxt.Colour = isByLevel ? Colour.White : SELECT_SORT_COLOR;
    }
}
