namespace Zorpa;

/// <summary>A question of a story, or one of the answers to the question before it.</summary>
public sealed class MissionStorySpeechData : BaseData<MissionStorySpeechToken>
{
    /// <summary>Shared by all rows of one story.</summary>
    public int No { get; private set; }
    public string MotionName { get; private set; } = "";
    public string AskKey { get; private set; } = "";
    public string AnswerKey { get; private set; } = "";
    /// <summary>What the character says to this answer.</summary>
    public string ResultKey { get; private set; } = "";
    /// <summary>The right answer.</summary>
    public bool IsCheck { get; private set; }

    protected override string Key => No.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(MissionStorySpeechToken token)
    {
        No = token.mission_story_no;
        MotionName = token.motion ?? "";
        AskKey = token.ask ?? "";
        AnswerKey = token.answer ?? "";
        ResultKey = token.result ?? "";
        IsCheck = token.check;
    }
}
