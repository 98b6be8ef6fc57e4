/*
 * Supplies the path of the hints, of which one photo may have several.
 */
namespace Zorpa;

public sealed class PhotoHintMasterData : BaseMasterData<PhotoHintData, PhotoHintToken>
{
    protected override string TablePath => "Photo/photo_hint";
}
