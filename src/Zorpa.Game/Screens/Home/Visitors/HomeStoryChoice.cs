namespace Zorpa;

/// <summary>A visitor asks about old times, and the player chooses an answer. Right ones lead to the next question.</summary>
[Bundleable("Home_StoryChoice")]
public sealed partial class HomeStoryChoice : BaseUI
{
    private const float SelectDelay = 3;
    private const string TWO_ANSWER_ANIM_NAME = "2";
    private const string THREE_ANSWER_ANIM_NAME = "3";

    [Authored] private Animator _mainAnim = null!;
    [Authored] private List<HomeStoryChoiceContent> _contents = [];

    private HomeCharacter _target = null!;
    private int _missionNo;
    private int _currentStoryStep;

    /// <summary>The visitor still says what it thinks of an answer.</summary>
    private bool _isSelected;

    private IReadOnlyList<MissionStorySpeechData> CurrentMissionStory => MasterData.GetMissionStorySpeech(_missionNo);

    /// <summary>The player has been through all questions.</summary>
    private bool IsMaxStep => _currentStoryStep == CurrentMissionStory.Count(IsQuestion);

    private static bool IsStoryTutorial => Home.SuddenlyTutorial?.IsStoryMissionTutorial() == true;

    public void SetData(HomeCharacter target, int missionNo)
    {
        (_target, _missionNo, _currentStoryStep) = (target, missionNo, 0);
        Invalidate();
    }

    /// <summary>The answers go, and the screen stays until the story is over.</summary>
    public new void Hide() => UIManager.FadeAway(_mainAnim.Object);

    public void OnSelectStory(int index, MissionStorySpeechData data)
    {
        if (_isSelected) return;
        _isSelected = true;
        _currentStoryStep++;
        Say(data.ResultKey, data.MotionName);
        if (data.IsCheck)
        {
            if (IsMaxStep) _target.OnTrueAnswer();
            if (IsStoryTutorial) Home.SuddenlyTutorial!.ProcessTutorialExternal();
            _contents[index].OnTrueAnswer();
        }
        else if (IsStoryTutorial)
        {
            // Whoever is still learning is asked again.
            Home.SuddenlyTutorial!.GoNextPhase();
            _currentStoryStep--;
            Invalidate();
            return;
        }
        else
        {
            if (IsMaxStep) _target.OnFalseAnswer();
            _contents[index].OnFalseAnswer();
        }
        DelayedAction(() => OnSelectStoryDelay(data), SelectDelay);
    }

    protected override void OnInit()
    {
        for (var i = 0; i < _contents.Count; i++) _contents[i].Init(this, i);
    }

    private static bool IsQuestion(MissionStorySpeechData row) => row.AskKey != "";

    private void OnSelectStoryDelay(MissionStorySpeechData data)
    {
        if (data.IsCheck && !IsMaxStep) Invalidate();
        else _target.EndStoryInteraction(data);
    }

    /// <summary>The next question, with its answers in any order.</summary>
    private void Invalidate()
    {
        _mainAnim.Object.IsActive = true;
        var step = GetStoryStepData();
        Say(step[0].AskKey, step[0].MotionName);
        var answers = step[1..];
        answers.Shuffle();
        _mainAnim.Play(answers.Count == 2 ? TWO_ANSWER_ANIM_NAME : THREE_ANSWER_ANIM_NAME);
        _isSelected = false;
        foreach (var (content, answer) in _contents.Zip(answers)) content.SetData(answer);
    }

    /// <summary>A question, and the answers that follow it in the table.</summary>
    private List<MissionStorySpeechData> GetStoryStepData()
    {
        var step = -1;
        return [.. CurrentMissionStory.Where(row => (IsQuestion(row) ? ++step : step) == _currentStoryStep)];
    }

    private void Say(string key, string motion)
    {
        _target.ShowSpeech(Localizator.ToLocalString(key), 0);
        _target.PlayAnimation(motion);
    }
}
