/*
 * Lets a row's Validate confirm that the rows it names in other tables exist. Each check asks
 * MasterData and throws at the first missing row, and the table that runs the validation adds its
 * path to the message. The tables asked must be loaded before, since an empty one finds nothing.
 */
namespace Zorpa;

public abstract partial class BaseData<TK>
{
    protected void CheckTown(string id) => Check(MasterData.ExistTown(id), $"Not exist town. : Key={Key}, TownId={id}");

    protected void CheckZone(string id) => Check(MasterData.ExistZone(id), $"Not exist zone. : Key={Key}, ZoneId={id}");

    protected void CheckSpotType(string id) => Check(MasterData.ExistSpotType(id), $"Not exist spot type. : Key={Key}, SpotType={id}");

    protected void CheckSpot(string id) => Check(MasterData.ExistSpot(id), $"Not exist spot. : Key={Key}, SpotId={id}");

    protected void CheckLevel(int level) => Check(MasterData.ExistLevel(level), $"Not exist level. : Key={Key}, Level={level}");

    /// <summary>
    /// The id must match in letter case, too, although GetData would lower it first.
    /// </summary>
    protected void CheckCharacter(string id) => Check(MasterData.ExistCharacter(id), $"Not exist character. : Key={Key}, CharId={id}");

    protected void CheckPhotoSet(int no) => Check(MasterData.ExistPhotoSet(no), $"Not exist photo set. : Key={Key}, PhotoSetNo={no}");

    protected void CheckItem(string id) => Check(MasterData.ExistItem(id), $"Not exist item. ( Key={Key} , ItemId={id} )");

    private static void Check(bool exists, string problem)
    {
        if (!exists) throw new MasterDataTableException(problem);
    }
}
