/*
 * Renders one template or scene into a picture file. Run splits the options in two: size and
 * language shape the settings before the host is made, and the rest is a script that Do carries
 * out step by step on the opened showcase. An error in the log along the way makes the exit code
 * 1, but the picture is saved all the same.
 */
namespace Zorpa;

/// <summary>Makes a picture of one thing alone, without a window.</summary>
internal sealed class LookCommand : ICommand
{
    private static readonly Option Settling = new("wait", "1");

    public string Help => """
        look NAME FILE.png [--size 640x1136] [--lang en|ja|ko|th|tw] [--wait SECONDS | --tap X,Y | --play CLIP] …
          Makes a picture of one template or scene. A screen opens as in the game, filled with a sample; others of its
          samples stand behind its name: Ingame_P_Continue:Sale. A name that there isn't leads to the nearest one.
          Waits, taps and clips happen in the order in which they stand here; points are pixels of the picture, from its
          upper left corner. Unless a wait comes first, it is one second, which is too long for most effects: write
          --wait 0.2.
        """;

    public Task<int> Run(string[] words)
    {
        if (words is not [var name, var file, .. var rest]) throw new UsageException($"Write it like this: zorpa {Help}");
        var options = Option.Read(rest).ToLookup(option => option.Name is "size" or "lang");
        var script = options[false].ToList();
        // An empty script gets this wait too. One that begins with its own wait is left alone, so
        // "--wait 0.2" isn't lengthened by a second.
        if (script is not [{ Name: "wait" }, ..]) script.Insert(0, Settling);

        using var host = new Host(options[true].Aggregate(Beginning.Settings, With));
        var hasFailed = false;
        host.Log.Written += (level, text) =>
        {
            hasFailed |= level == LogLevel.Error;
            Console.Error.WriteLine(text);
        };

        var showcase = Samples.Show(host, name);
        foreach (var action in script)
        {
            Do(action, host, showcase);
            showcase.Focus();
        }
        host.Picture().Save(file);
        return Task.FromResult(hasFailed ? 1 : 0);
    }

    /// <summary>
    /// Run lets only size and lang through to here, so the last case means lang. When an option is
    /// repeated, the later one wins.
    /// </summary>
    private static HostSettings With(HostSettings settings, Option option) => option.Name switch
    {
        "size" => settings with { ScreenSize = option.Size },
        _ => settings with { Language = option.Language },
    };

    private static void Do(Option action, Host host, Showcase showcase)
    {
        switch (action.Name)
        {
            case "wait": host.Step((int)(action.Seconds * Clock.StepsPerSecond)); break;
            // The command line counts down from the upper edge, the host up from the lower one: on
            // a display 1136 high, 100 becomes 1036.
            case "tap": host.Tap(action.Point with { Y = host.Display.Size.Y - action.Point.Y }); break;
            case "play": Play(action.Value, showcase); break;
            // An unknown option is noticed only when its turn comes, after the steps before it
            // have run.
            default: throw action.Unknown;
        }
    }

    private static void Play(string clip, Showcase showcase)
    {
        // Without a single thing to search, the animators of all open scenes are candidates; the
        // first that has the clip plays it.
        var animators = showcase.Thing?.FindAll<Animator>() ?? Host.Current.Scenes.FindAll<Animator>();
        var animator = animators.Find(animator => animator.Has(clip))
            ?? throw new UsageException($"Nothing here has a clip \"{clip}\"; {Nearest.Hint(clip, animators.SelectMany(animator => animator.Clips?.States ?? []))}");
        animator.Play(clip);
    }
}
