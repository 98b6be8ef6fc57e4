/*
 * Gives a mission decoration, known by number, its motion and speech key.
 */
namespace Zorpa;

public sealed class MissionDecoTouchToken : BaseToken
{
    public int mission_deco_speech_no;
    public int mission_deco_no;
    public string? motion;
    public string? speech_key;
}
