/*
 * Carries a story's question, answer and result; check is false when missing.
 */
namespace Zorpa;

public sealed class MissionStorySpeechToken : BaseToken
{
    public int mission_story_no;
    public string? motion;
    public string? ask;
    public string? answer;
    public string? result;
    public bool check;
}
