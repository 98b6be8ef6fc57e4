/*
 * Carries a character's action with its motion and speech key.
 */
namespace Zorpa;

public sealed class CharacterActionToken : BaseToken
{
    public int char_action_no;
    public string? char_id;
    public string? action_type;
    public string? motion;
    public string? speech_key;
}
