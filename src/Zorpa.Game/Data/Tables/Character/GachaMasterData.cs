namespace Zorpa;

/// <summary>The odds that players meet come from the server; these are for looking things up.</summary>
public sealed class GachaMasterData : BaseMasterData<GachaData, GachaToken>
{
    protected override string TablePath => "Character/gacha";

    public int GetTotalProbability(int gachaNo) => GetDataGroup(gachaNo).Sum(row => row.Probability);

    public int GetRankProbability(int gachaNo, int grade) =>
        GetDataGroup(gachaNo).Where(row => MasterData.GetCharacter(row.CharId)?.Grade == grade).Sum(row => row.Probability);
}
