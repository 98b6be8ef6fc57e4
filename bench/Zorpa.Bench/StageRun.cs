namespace Zorpa.Bench;

/// <summary>
/// A long evening: stage after stage as a player plays them. Wanted: steps far below a millisecond, none that is felt,
/// nothing for the collector while the player thinks, and neither memory nor objects that stay behind.
/// </summary>
public static class StageRun
{
    private const string Stages = "stages/main/";

    /// <summary>As many cells as fit on the screen, three goals, and time to fill the air with effects.</summary>
    private const string Busiest = """
        {
          "balance": { "ballCount": 60, "bestPickPer": 100, "comboBlockPer": 0, "maxComboCount": 99 },
          "goals": { "Fenlo": 60, "Pesko": 60, "Leaf": 22 },
          "colours": 5,
          "signs": { "l": { "Bubbles": [{ "Color": 9 }], "OnCellObjects": [{ "OnCellObjectType": 1 }] } },
          "board": [
            "v   v   v   v   v",
            "  v   v   v   v  ",
            "?   ?   ?   ?   ?",
            "  ?   ?   ?   ?  ",
            "?   ?   ?   ?   ?",
            "  ?   ?   ?   ?  ",
            "?   ?   ?   ?   ?",
            "  ?   ?   ?   ?  ",
            "?   ?   ?   ?   ?",
            "  ?   ?   ?   ?  ",
            "?   ?   ?   ?   ?",
            "  l   l   l   l  ",
            "l   l   l   l   l",
            "  l   l   l   l  ",
            "l   l   l   l   l",
            "  l   l   l   l  ",
            "?   ?   ?   ?   ?",
            "  ?   ?   ?   ?  "
          ]
        }
        """;

    public static async Task Report(int count)
    {
        Allocator.Tidy();
        await using var player = new Player(ReadStage);
        using (var rehearsal = new Rehearsal(player.Host)) rehearsal.End.GetAwaiter().GetResult();
        Console.WriteLine("                  step ms   opening       resting     heap  process    scene");
        Console.WriteLine("stage   mean   99 %   max        ms  bytes a step       kB       MB  objects");
        player.SignIn();
        player.ReachShot();
        for (var i = 0; i < count; i++)
        {
            var opening = player.Notes.Sum(note => note.Opening);
            player.Step(5 * Clock.StepsPerSecond);
            var resting = player.Notes.TakeLast(2 * Clock.StepsPerSecond).Average(note => note.Bytes);
            // As the program does when a stage comes in.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            var memory = GC.GetTotalMemory(forceFullCollection: false) >> 10;
            var objects = player.Host.Scenes.FindAll<Component>(withInactive: true).Select(part => part.Object).Distinct().Count();

            player.Notes.Clear();
            player.PlayToResult();
            var steps = player.Notes.Select(note => note.Time).Order().ToList();
            Console.WriteLine(
                $"{i + 1,5}{steps.Average(),7:0.000}{steps[steps.Count * 99 / 100],7:0.00}{steps[^1],6:0.0}"
                + $"{opening,10:0}{resting,14:0.0}{memory,9}{Environment.WorkingSet >> 20,9}{objects,9}");
            player.Notes.Clear();
            player.GoOn();
        }
    }

    /// <summary>All stages are the busiest one, so that nothing but what stays behind makes a difference.</summary>
    private static string? ReadStage(string name) =>
        !name.StartsWith(Stages, StringComparison.Ordinal) ? new Backend.ServerSettings().Content(name)
        : int.Parse(name[Stages.Length..]) < 1000 ? Busiest
        : null;
}
