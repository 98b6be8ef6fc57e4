/*
 * Holds one decoration wish, copied from its token by Parse and keyed by its number as text.
 */
namespace Zorpa;

public sealed class MissionDecoData : BaseData<MissionDecoToken>
{
    public int No { get; private set; }
    /// <summary>Where the character wants a decoration.</summary>
    public string SpotType { get; private set; } = "";

    protected override string Key => No.ToString();

    public override void Parse(MissionDecoToken token)
    {
        No = token.mission_deco_no;
        // A missing spot type becomes "", so readers need no null check.
        SpotType = token.spot_type ?? "";
    }
}
