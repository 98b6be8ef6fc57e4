using PB.Content;
using PB.Event;

namespace PB.Character;

/// <summary>The chances that a gacha shows. The server draws; nothing here does.</summary>
public static class GachaOdds
{
    public static List<GachaContentData> Odds(this PBGachaContent content, PBGachaEventMaster gacha) =>
    [
        .. content.GachaMaster
            .Where(row => row.GachaNo == gacha.GachaNo)
            .OrderBy(row => row.Order)
            .Select(row => new GachaContentData(row.GachaNo, row.CharId, gacha.IsSubEvent ? row.Prob2 : row.Prob)),
    ];

    public static int Total(this IEnumerable<GachaContentData> rows) => rows.Sum(row => row.CharProb);

    /// <param name="grade">A character's grade; null for an unknown character, which has none.</param>
    public static int Total(this IEnumerable<GachaContentData> rows, int ofGrade, Func<string, int?> grade) =>
        rows.Where(row => grade(row.CharId) == ofGrade).Total();

    /// <summary>The order of the list: the best grade first, unknown characters last.</summary>
    public static IEnumerable<GachaContentData> BestFirst(
        this IEnumerable<GachaContentData> rows, Func<string, int?> grade) =>
        rows.OrderByDescending(row => grade(row.CharId) ?? int.MinValue);

    public static string Chance(int weight, int total) => $"{(total == 0 ? 0 : weight * 100.0 / total):0.00}%";
}
