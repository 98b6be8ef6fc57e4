namespace Zorpa;

/// <summary>The player finds the right answer, in as many tries as it takes.</summary>
public sealed class StoryMissionSelectAnswerStepTutorialComponent : TutorialComponent
{
    private TutorialView? _view;

    public StoryMissionSelectAnswerStepTutorialComponent() => (ProcessType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, true);

    public override bool IsPossible => UIManager.IsActivated<HomeStoryChoice>();

    /// <summary>What is said about a wrong one.</summary>
    [Authored] public string MessageTagFail { get; set; } = "";

    public override void Init(TutorialView? view) => _view = view;

    public override void GoNextPhase()
    {
        (SpeechType, MessageTag) = (TutorialSpeechType.Normal_4, MessageTagFail);
        if (_view.Exists()) _view.InitTutorialView(this);
    }
}
