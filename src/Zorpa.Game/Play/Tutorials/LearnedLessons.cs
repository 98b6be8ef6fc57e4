using System.Globalization;
using PB.Common;

namespace Zorpa;

/// <summary>Remembers what the player has learned, and tells the server. What that never heard is told again, so no lesson comes back.</summary>
public static class LearnedLessons
{
    private const char Seam = ',';

    private static string UnsentKey => $"{User.UID}UNSENT_LESSONS";

    private static IEnumerable<int> Unsent
    {
        get => Host.Current.Preferences.Text(UnsentKey).Split(Seam, StringSplitOptions.RemoveEmptyEntries)
            .Select(id => int.Parse(id, CultureInfo.InvariantCulture));
        set => Host.Current.Preferences.Set(UnsentKey, string.Join(Seam, value.Distinct()));
    }

    public static void Add(int id)
    {
        TutorialData.SetClearTutorial(id);
        Unsent = [.. Unsent, id];
        Send(id, null);
    }

    /// <summary>Before the server tells how far the player is; calls, whatever comes of it.</summary>
    public static void SendAgain(Action done)
    {
        var waiting = Unsent.ToList();
        if (waiting is [])
        {
            done();
            return;
        }
        var left = waiting.Count;
        foreach (var id in waiting)
            Send(id, () =>
            {
                if (--left == 0) done();
            });
    }

    /// <summary>The server's word on the player has come, and may lack what it hasn't heard.</summary>
    public static void Restore()
    {
        foreach (var id in Unsent) TutorialData.SetClearTutorial(id);
    }

    private static void Send(int id, Action? done) => Server.RequestQuietly<PBSuccessResponse>(
        ServerAPI.TUTORIAL_COMPLETE,
        _ =>
        {
            Unsent = Unsent.Where(unsent => unsent != id).ToList();
            done?.Invoke();
        },
        _ => done?.Invoke(),
        $"tutorialNo={id}");
}
