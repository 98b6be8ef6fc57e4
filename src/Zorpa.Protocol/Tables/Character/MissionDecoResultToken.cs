/*
 * Ties a decoration's id to a motion and speech key.
 */
namespace Zorpa;

public sealed class MissionDecoResultToken : BaseToken
{
    public int mission_deco_speech_no;
    public string? mission_deco_id;
    public string? motion;
    public string? speech_key;
}
