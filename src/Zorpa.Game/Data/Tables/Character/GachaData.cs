/*
 * Holds one character's entry in a draw; the rows with the same number make up the whole draw, so
 * repeated keys are allowed. With weights 1 and 3, the first has 1 of 4.
 */
namespace Zorpa;

public sealed class GachaData : BaseData<GachaToken>
{
    public int GachaNo { get; private set; }
    public string CharId { get; private set; } = "";
    /// <summary>A weight, not a share.</summary>
    public int Probability { get; private set; }

    protected override string Key => GachaNo.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(GachaToken token)
    {
        GachaNo = token.gacha_no;
        CharId = token.ch_id ?? "";
        Probability = token.prob;
    }
}
