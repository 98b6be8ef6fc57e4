namespace Zorpa;

// The day ends early in the morning, also for a town that somebody has left open over night.
public sealed partial class Home
{
    /// <summary>Null until the server has told how the player stands on this day.</summary>
    private DateTime? _dayEnds;

    /// <summary>
    /// The player is there. Whoever was so yesterday hears what the new day brings, as soon as nothing else has the player's
    /// attention.
    /// </summary>
    public static void Greet()
    {
        if (Current is not { } home || !(TimeManager.Now >= home._dayEnds)) return;
        if (HomeButtons.IsBusy || UIManager.IsWaitHomeToDo() || AppDirector.IsBillingBusy) return;
        home._dayEnds = null;
        home.AskServer();
    }

    /// <summary>Not every window notices that it was left.</summary>
    protected override void OnUpdate()
    {
        if (Host.Touches.Held.Count > 0) Greet();
    }

    private void StartDay()
    {
        if (_dayEnds is not null) return;
        _dayEnds = Config.RESET_TIME;
        if (_isStarted) EventManager.ShowEventUI();
    }
}
