/*
 * Carries a character's message and motion; without its column, enable is false.
 */
namespace Zorpa;

public sealed class CharacterSpeechToken : BaseToken
{
    public int speech_no;
    public string? ch_id;
    public string? motion;
    public string? message;
    public bool enable;
}
