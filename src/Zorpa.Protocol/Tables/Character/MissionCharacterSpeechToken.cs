/*
 * Carries a mission character's speech by dialogue and character type, with motion and speech key.
 */
namespace Zorpa;

public sealed class MissionCharacterSpeechToken : BaseToken
{
    public int mission_char_speech_no;
    public int mission_char_no;
    public string? dialogue_type;
    public string? char_type;
    public string? motion;
    public string? speech_key;
    public string? char_exclude;
}
