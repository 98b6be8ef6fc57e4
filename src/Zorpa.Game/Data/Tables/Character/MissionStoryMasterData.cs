/*
 * Supplies the path of the story table; the questions and answers live in
 * MissionStorySpeechMasterData.
 */
namespace Zorpa;

public sealed class MissionStoryMasterData : BaseMasterData<MissionStoryData, MissionStoryToken>
{
    protected override string TablePath => "Character/mission_story";
}
