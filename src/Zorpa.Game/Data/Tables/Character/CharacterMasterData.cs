namespace Zorpa;

public sealed class CharacterMasterData : BaseMasterData<CharacterData, CharacterToken>
{
    protected override string TablePath => "Character/char_list";

    public int MaxOrder() => Datas.Select(character => character.Order).DefaultIfEmpty().Max();

    /// <summary>Below 0: the last character of all has -1.</summary>
    public int GetBubbleOrder(string id) => (GetData(id)?.Order ?? 0) - MaxOrder() - 1;
}
