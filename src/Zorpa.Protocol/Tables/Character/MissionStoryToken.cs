/*
 * Ties a mission story's number to the id of a photo.
 */
namespace Zorpa;

public sealed class MissionStoryToken : BaseToken
{
    public int mission_story_no;
    public string? photo_id;
}
