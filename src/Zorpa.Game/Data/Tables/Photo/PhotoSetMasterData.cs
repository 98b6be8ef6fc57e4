/*
 * Binds photo set rows to the table at Photo/photo_set.
 */
namespace Zorpa;

public sealed class PhotoSetMasterData : BaseMasterData<PhotoSetData, PhotoSetToken>
{
    protected override string TablePath => "Photo/photo_set";
}
