namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>From here on lessons come when their moment does, and not one after the other.</summary>
    private const int FirstSuddenLesson = 10000;

    /// <summary>
    /// Gives the item that the result of a stage explains: whoever closes the game before has it, too. The lesson is still to come.
    /// </summary>
    public void GiveNewItem(int stageNo)
    {
        foreach (var row in _tables.Lessons.Where(row => row.location == "ingame_popup" && row.start_stage == $"{stageNo}"))
        {
            if (row.clear_item_id is not { Length: > 0 } item || Home.UserSuddenlyTutorialList.Contains(row.tutorial_no)) continue;
            Account.PaidLessons.Add(row.tutorial_no);
            Give(item, 1);
        }
    }

    /// <summary>Nobody forgets what he has learned: of the lessons that follow one another, the last one counts.</summary>
    public void Learn(int lesson)
    {
        var sudden = Home.UserSuddenlyTutorialList;
        if (lesson >= FirstSuddenLesson ? sudden.Contains(lesson) : lesson <= Home.UserTutorial) return;
        if (lesson >= FirstSuddenLesson) sudden.Add(lesson);
        else Home.UserTutorial = lesson;
        // Whoever hears of a new item gets one to try.
        if (Account.PaidLessons.Remove(lesson)) return;
        if (_tables.Lessons.FirstOrDefault(row => row.tutorial_no == lesson)?.clear_item_id is { Length: > 0 } item) Give(item, 1);
    }
}
