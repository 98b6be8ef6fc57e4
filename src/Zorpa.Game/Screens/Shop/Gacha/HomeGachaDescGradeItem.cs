namespace Zorpa;

/// <summary>What somebody of a grade brings who has nothing more to learn.</summary>
[Bundleable("Home_GachaDescGradeItem")]
public sealed class HomeGachaDescGradeItem : GachaDescRow
{
    [Authored] private List<Text> _gradeTxt = [];
    [Authored] private List<Text> _itemTxt = [];

    public void UpdateItem(GachaMaxItemData data, bool isLast)
    {
        SetRow(isLast);
        Write(_gradeTxt, CharacterData.GetGradeKey(data.Grade));
        Write(_itemTxt, StringHelper.Format("{0} X{1}", MasterData.GetItem(data.RewardId)?.Name, data.RewardCount));
    }
}
