using PB.Letter;

namespace Zorpa;

/// <summary>A letter in the list. Its time runs from the moment when the list came, whoever shows it.</summary>
public sealed class HomeMessageBoxItemData(PBUserLetterBox letter)
{
    private readonly double _arrival = Host.Current.Clock.RealTime;

    public PBUserLetterBox Letter => letter;

    /// <summary>To be put into a sentence. Empty for the town.</summary>
    public string Sender { get; } = Text.Escape(letter.SenderName);

    public bool IsReceived { get; set; }
    public bool HasExpired => letter.HasExpired(SecondsShown);

    /// <summary>Days, or hours and minutes on the last one.</summary>
    public string TimeLeft => letter.DaysLeft() is > 0 and var days
        ? Localizator.ToLocalString("#ui_letterbox_time_info", $"{days}")
        : letter.ClockLeft(SecondsShown);

    private long SecondsShown => (long)(Host.Current.Clock.RealTime - _arrival);
}
