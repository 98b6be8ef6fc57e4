/*
 * Binds the coins per left bubble to Stage/clear_bonus_bubble, a path that differs from the class
 * name.
 */
namespace Zorpa;

public sealed class ClearBonusCoinMasterData : BaseMasterData<ClearBonusCoinData, ClearBonusCoinToken>
{
    protected override string TablePath => "Stage/clear_bonus_bubble";
}
