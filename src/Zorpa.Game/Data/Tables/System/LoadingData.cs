/*
 * Holds one loading tip with its picture and texts, and the range of stages it fits.
 * MasterData.GetLoadingData picks among the tips whose range holds the player's stage.
 */
namespace Zorpa;

/// <summary>A tip, shown while something loads.</summary>
public sealed class LoadingData : BaseData<LoadingToken>
{
    public int No { get; private set; }
    /// <summary>
    /// Both bounds are inclusive: 10 and 20 fit stages 10 to 20, but not 21. Zero means "no limit"
    /// only when both are 0; with 10 and 0 no stage fits.
    /// </summary>
    public int Stage_No_Min { get; private set; }
    public int Stage_No_Max { get; private set; }
    public string ResourceId { get; private set; } = "";
    public string TitleKey { get; private set; } = "";
    public string DescriptionKey { get; private set; } = "";

    /// <summary>Fits however far somebody has come.</summary>
    public bool IsBuildInData => Stage_No_Min == 0 && Stage_No_Max == 0;

    protected override string Key => No.ToString();

    public override void Parse(LoadingToken token)
    {
        No = token.scene_no;
        Stage_No_Min = token.stage_no_min;
        Stage_No_Max = token.stage_no_max;
        ResourceId = token.resource_id ?? "";
        TitleKey = token.title_key ?? "";
        DescriptionKey = token.desc_key ?? "";
    }
}
