/*
 * Checks the odds table of a gacha event: Odds picks the rows of one gacha number and one of two
 * weight columns, BestFirst sorts them, and Total with Chance turns weights into percentages.
 */
using PB.Character;
using PB.Content;
using PB.Event;

namespace Zorpa.Tests;

public class GachaTests
{
    /// <summary>
    /// Prob adds up to 10, with 6 in grade 2: 60%. In a sub event Prob2 adds up to 4, with 1 in
    /// grade 0: 25%.
    /// </summary>
    [Theory]
    [InlineData(false, "60.00%", "10.00%")]
    [InlineData(true, "0.00%", "25.00%")]
    public void Chances_are_shown_by_grade_best_first(bool subEvent, string best, string worst)
    {
        var grades = new Dictionary<string, int> { ["a"] = 0, ["s"] = 1, ["ss"] = 2, ["ss2"] = 2 };
        int? Grade(string id) => grades.TryGetValue(id, out var grade) ? grade : null;
        var content = new PBGachaContent
        {
            GachaMaster =
            {
                new PBGachaMaster { GachaNo = 1, CharId = "new", Order = 1, Prob2 = 2 },
                new PBGachaMaster { GachaNo = 1, CharId = "a", Order = 2, Prob = 1, Prob2 = 1 },
                new PBGachaMaster { GachaNo = 1, CharId = "ss2", Order = 5, Prob = 2 },
                new PBGachaMaster { GachaNo = 1, CharId = "s", Order = 3, Prob = 3, Prob2 = 1 },
                new PBGachaMaster { GachaNo = 1, CharId = "ss", Order = 4, Prob = 4 },
                new PBGachaMaster { GachaNo = 2, CharId = "a", Prob = 90, Prob2 = 90 },
            },
        };

        var rows = content.Odds(new PBGachaEventMaster { GachaNo = 1, IsSubEvent = subEvent });

        // Equal grades follow Order, and a character without a grade comes last, yet its weight
        // counts in the total.
        Assert.Equal(["ss", "ss2", "s", "a", "new"], rows.BestFirst(Grade).Select(row => row.CharId));
        Assert.Equal(best, GachaOdds.Chance(rows.Total(ofGrade: 2, Grade), rows.Total()));
        Assert.Equal(worst, GachaOdds.Chance(rows.Total(ofGrade: 0, Grade), rows.Total()));
    }
}
