/*
 * Fills a popup with the chance of each grade, a row for each possible visitor and a row for each
 * present. SetData picks the gacha and Invalidate builds both lists from it. While the popup is
 * open the effects of HomeGacha are off, and OnClose switches them on again.
 */
using PB.Character;

namespace Zorpa;

/// <summary>Who can come with the saucer, how likely it is, and what those bring who have nothing more to learn.</summary>
[Bundleable("Home_P_GachaDesc")]
public sealed partial class HomeGachaDesc : BaseViewController
{
    [Authored] private ScrollView _scroll = null!;
    [Authored] private SceneObject _scrollContents = null!;
    [Authored] private SceneObject _gradeScrollContents = null!;
    [Authored] private Text _rankProbA = null!;
    [Authored] private Text _rankProbS = null!;
    [Authored] private Text _rankProbSS = null!;

    private int _gachaNo;

    public void SetData(int gachaNo)
    {
        _gachaNo = gachaNo;
        Invalidate();
        // Only here does it go to the top; OnPopUI fills the lists again but leaves the scroll
        // position alone.
        _scroll.Position = new(0, 1);
    }

    protected override void OnPopUI()
    {
        OnShow();
        Invalidate();
    }

    /// <summary>Effects lie above all popups.</summary>
    protected override void OnShow() => UIManager.GetUI<HomeGacha>()?.SetActiveGachaEfx(false);

    protected override void OnClose()
    {
        base.OnClose();
        UIManager.GetUI<HomeGacha>()?.SetActiveGachaEfx(true);
    }

    private void Invalidate()
    {
        // Invalidate can run more than once, so the rows of the last time are collected before new
        // ones are taken.
        CollectAll();
        var rows = EventManager.GetGachaContent(_gachaNo);
        var total = rows.Total();
        _rankProbA.Value = ChanceOf(CharacterGrade.A);
        _rankProbS.Value = ChanceOf(CharacterGrade.S);
        // Both grades share one line, so their weights are added before the division: 2 and 1 of
        // 100 give the chance of 3 in 100.
        _rankProbSS.Value = ChanceOf(CharacterGrade.SS, CharacterGrade.SS_PLUS);

        // Rows go to the holder set last, so each list sets its own before its first row.
        SetHolder(_scrollContents);
        GetContentItem<HomeGachaDescItem>()?.SetFirstRow();
        foreach (var (place, row) in rows.BestFirst(GradeOf).Index())
            GetContentItem<HomeGachaDescItem>()?.UpdateItem(row, total, isLast: place == rows.Count - 1);

        SetHolder(_gradeScrollContents);
        var presents = MasterData.GetGachaMaxItems();
        GetContentItem<HomeGachaDescGradeItem>()?.SetFirstRow();
        foreach (var present in presents) GetContentItem<HomeGachaDescGradeItem>()?.UpdateItem(present, isLast: present == presents[^1]);

        string ChanceOf(params CharacterGrade[] grades) =>
            GachaOdds.Chance(grades.Sum(grade => rows.Total((int)grade, GradeOf)), total);
    }

    private static int? GradeOf(string characterId) => MasterData.GetCharacter(characterId)?.Grade;
}
