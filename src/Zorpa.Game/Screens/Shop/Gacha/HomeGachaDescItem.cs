/*
 * Fills one row of the odds list; a character without master data gets an empty name and grade,
 * but still its chance.
 */
using PB.Character;

namespace Zorpa;

/// <summary>Somebody who can come, and how likely.</summary>
[Bundleable("Home_GachaDescItem")]
public sealed class HomeGachaDescItem : GachaDescRow
{
    [Authored] private List<Text> _nameTxt = [];
    [Authored] private List<Text> _gradeTxt = [];
    [Authored] private List<Text> _probTxt = [];

    /// <param name="total">All weights together.</param>
    public void UpdateItem(GachaContentData data, int total, bool isLast)
    {
        SetRow(isLast);
        var character = MasterData.GetCharacter(data.CharId);
        Write(_nameTxt, character?.Name ?? "");
        Write(_gradeTxt, character?.GetGradeKey() ?? "");
        // CharProb is a weight, not a percentage: 5 of a total of 200 is one in forty.
        Write(_probTxt, GachaOdds.Chance(data.CharProb, total));
    }
}
