/*
 * Shows one answer of a HomeStoryChoice and reports clicks on it. Init ties it to its owner and
 * its index, SetData fills it anew for each question, and the owner calls OnTrueAnswer or
 * OnFalseAnswer to play the outcome.
 */
namespace Zorpa;

/// <summary>An answer that the player can choose. It is as high as its words.</summary>
public sealed class HomeStoryChoiceContent : Component
{
    private const string DEFAULT_ANIM_NAME = "Default";
    private const string SELECT_ANIM_NAME = "Y";
    private const string UNSELECT_ANIM_NAME = "N";
    private const float BUBBLE_HEIGHT_MIN = 108;
    private const float BUBBLE_HEIGHT_OFFSET = 58;

    [Authored] private Animator _mainAnim = null!;
    [Authored] private Button _button = null!;

    /// <summary>The same words for each of its looks.</summary>
    [Authored] private List<Text> _mainTxt = [];

    private HomeStoryChoice _choice = null!;
    private MissionStorySpeechData? _data;
    private int _index;

    public bool IsRight => _data is { IsCheck: true };

    public void Init(HomeStoryChoice choice, int index)
    {
        (_choice, _index) = (choice, index);
        _button.Clicked += OnClickChoice;
    }

    public void SetData(MissionStorySpeechData data)
    {
        _data = data;
        foreach (var text in _mainTxt) text.Value = Localizator.ToLocalString(data.AnswerKey);
        _mainAnim.Play(DEFAULT_ANIM_NAME);
        ResizeUi();
    }

    public void OnClickChoice()
    {
        // Before the first SetData there is no answer to report, so a click does nothing.
        if (_data is not null) _choice.OnSelectStory(_index, _data);
    }

    public void OnTrueAnswer() => Answer("home_story_correct", SELECT_ANIM_NAME);

    public void OnFalseAnswer() => Answer("home_story_incorrect", UNSELECT_ANIM_NAME);

    private void Answer(string sound, string animation)
    {
        SoundManager.PlaySfx(sound);
        _mainAnim.Play(animation);
    }

    private void ResizeUi()
    {
        var area = Object.Area!;
        // Words 40 high give 40 + 58 = 98, so the minimum of 108 stands; 80 high give 138.
        // Measuring the first text is enough, as SetData gives them the same words.
        area.Resize(area.Size with { Y = Math.Max(BUBBLE_HEIGHT_MIN, _mainTxt[0].PreferredHeight + BUBBLE_HEIGHT_OFFSET) });
    }
}
