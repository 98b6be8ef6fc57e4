/*
 * Finds by grade number what replaces a character at its limit.
 */
namespace Zorpa;

public sealed class GachaMaxItemMasterData : BaseMasterData<GachaMaxItemData, GachaMaxItemToken>
{
    protected override string TablePath => "Character/gacha_max_item";
}
