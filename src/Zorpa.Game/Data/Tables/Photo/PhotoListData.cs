/*
 * Holds one photo with its set, grade and order, filled by Parse; Validate then checks that the
 * set exists.
 */
namespace Zorpa;

public sealed class PhotoListData : BaseData<PhotoListToken>
{
    /// <summary>
    /// Parse doesn't hold Grade to these three values; it keeps the number from the table.
    /// </summary>
    public const int NORMAL_GRADE = 0, RARE_GRADE = 1, SUPER_RARE_GRADE = 2;

    public string Id { get; private set; } = "";
    public int SetNo { get; private set; }
    public int Grade { get; private set; }
    /// <summary>Shown as earned when the photo's story ends.</summary>
    public int Heart { get; private set; }
    public int Order { get; private set; }

    protected override string Key => Id;

    public override void Parse(PhotoListToken token)
    {
        Id = token.photo_id ?? "";
        SetNo = token.set_no;
        Grade = token.grade;
        Heart = token.mission_heart;
        Order = token.order;
    }

    /// <summary>
    /// Needs the photo sets loaded, although PhotoList comes before PhotoSet in MasterTables.All.
    /// </summary>
    public override void Validate() => CheckPhotoSet(SetNo);
}
