/*
 * Supplies the path of the story dialogue, where several rows can share one story number.
 */
namespace Zorpa;

public sealed class MissionStorySpeechMasterData : BaseMasterData<MissionStorySpeechData, MissionStorySpeechToken>
{
    protected override string TablePath => "Character/mission_story_speech";
}
