/*
 * Binds photo list rows to the table at Photo/photo_list; the base class does the rest.
 */
namespace Zorpa;

public sealed class PhotoListMasterData : BaseMasterData<PhotoListData, PhotoListToken>
{
    protected override string TablePath => "Photo/photo_list";
}
