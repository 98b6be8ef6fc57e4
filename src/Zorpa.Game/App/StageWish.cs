namespace Zorpa;

/// <summary>The stage that the program was told to begin with: the player goes straight into it, and comes home afterwards.</summary>
public sealed class StageWish
{
    /// <summary>Null for none.</summary>
    public int? Stage { get; set; }

    /// <summary>Whoever has one sees neither film nor story first.</summary>
    internal static bool IsOpen => Host.Current.Service<StageWish>().Stage is not null;

    /// <summary>Without a wish, or when it can't be granted, the player goes on as always. It counts once.</summary>
    internal void Follow(Action otherwise)
    {
        if (Stage is not { } stage)
        {
            otherwise();
            return;
        }
        Stage = null;
        HomeEntryPopup.Begin(stage, failed: message => AppDirector.ShowNews(message, otherwise));
    }
}
