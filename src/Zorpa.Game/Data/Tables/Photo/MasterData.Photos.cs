/*
 * Answers questions about photos, their sets and their hints from the loaded tables. Sets follow
 * the same strict stage rule as towns: StageNoMin 5 counts once stage 6 is next.
 */
namespace Zorpa;

public static partial class MasterData
{
    public static PhotoListData? GetPhotoList(string id) => Tables.PhotoList.GetData(id);

    /// <summary>
    /// Returns photos of all grades, whether or not the set's stage has been reached.
    /// </summary>
    public static IReadOnlyList<PhotoListData> GetPhotosFromSetNo(int setNo) => Tables.PhotoList.FindAll(photo => photo.SetNo == setNo);

    /// <param name="stageNo">The main stage that the player plays next.</param>
    public static IReadOnlyList<PhotoSetData> GetPhotoSetsFromMaxStageNo(int stageNo) =>
        Tables.PhotoSet.FindAll(set => set.StageNoMin < stageNo);

    public static PhotoSetData? GetPhotoSet(int no) => Tables.PhotoSet.GetData(no);

    public static bool ExistPhotoSet(int no) => Tables.PhotoSet.ExistsData(no);

    /// <summary>Any hint about this photo.</summary>
    public static PhotoHintData? GetPhotoHint(string photoId) => AnyOf(Tables.PhotoHint.GetDataGroup(photoId));
}
