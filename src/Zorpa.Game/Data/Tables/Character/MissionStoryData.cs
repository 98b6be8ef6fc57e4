/*
 * Links one story to its photo; Parse fills it from a token, and the story number as text is the
 * key.
 */
namespace Zorpa;

public sealed class MissionStoryData : BaseData<MissionStoryToken>
{
    public int No { get; private set; }
    /// <summary>The photo that the story tells about.</summary>
    public string PhotoId { get; private set; } = "";

    protected override string Key => No.ToString();

    public override void Parse(MissionStoryToken token)
    {
        No = token.mission_story_no;
        // A story without a photo id holds "", not null.
        PhotoId = token.photo_id ?? "";
    }
}
