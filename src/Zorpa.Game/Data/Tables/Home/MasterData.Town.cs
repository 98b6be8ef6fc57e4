/*
 * Answers questions about towns, zones, spots, spot types and decorations by passing them to the
 * tables of the running game. Single rows are found by id, lists by a condition on the rows. The
 * stage lists compare strictly with the stage played next, so a town with Stage_No 5 appears once
 * stage 6 is next, which means 5 has been cleared.
 */
namespace Zorpa;

public static partial class MasterData
{
    public static TownData? GetTown(string id) => Tables.Town.GetData(id);

    public static bool ExistTown(string id) => Tables.Town.ExistsData(id);

    /// <param name="stageNo">The main stage that the player plays next.</param>
    public static IReadOnlyList<TownData> GetTowns(int stageNo) => Tables.Town.FindAll(town => town.Stage_No < stageNo);

    public static ZoneData? GetZone(string id) => Tables.Zone.GetData(id);

    public static bool ExistZone(string id) => Tables.Zone.ExistsData(id);

    /// <param name="stageNo">The main stage that the player plays next.</param>
    public static IReadOnlyList<ZoneData> GetZones(int stageNo) => Tables.Zone.FindAll(zone => zone.Stage_No < stageNo);

    /// <summary>
    /// The row comes back whatever its Stage_No is; whether the spot can be decorated yet is up to
    /// the caller.
    /// </summary>
    public static SpotData? GetSpot(string id) => Tables.Spot.GetData(id);

    public static bool ExistSpot(string id) => Tables.Spot.ExistsData(id);

    /// <summary>
    /// Compares exactly, case included, as SpotType keeps the table's spelling.
    /// </summary>
    public static IReadOnlyList<SpotData> GetSpots(string spotType) => Tables.Spot.FindAll(spot => spot.SpotType == spotType);

    /// <summary>
    /// Includes spots whose stage the player hasn't reached.
    /// </summary>
    public static IReadOnlyList<SpotData> GetAllSpots() => Tables.Spot.GetAllData();

    public static SpotTypeData? GetSpotType(string id) => Tables.SpotType.GetData(id);

    public static bool ExistSpotType(string id) => Tables.SpotType.ExistsData(id);

    public static IReadOnlyList<SpotTypeData> GetAllSpotType() => Tables.SpotType.GetAllData();

    public static DecoData? GetDeco(string id) => Tables.Deco.GetData(id);

    /// <summary>
    /// Looks only at the spot, so decorations whose Stage_No is still ahead are in the list too.
    /// </summary>
    public static IReadOnlyList<DecoData> GetDecos(string spotId) => Tables.Deco.FindAll(deco => deco.Spot_Id == spotId);
}
