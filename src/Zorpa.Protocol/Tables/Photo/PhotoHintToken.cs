/*
 * Ties a photo to the motion and speech key of a hint.
 */
namespace Zorpa;

public sealed class PhotoHintToken : BaseToken
{
    public string? photo_id;
    public string? motion;
    public string? speech_key;
}
