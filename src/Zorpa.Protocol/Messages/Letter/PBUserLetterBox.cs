using PB.Enum;
using Zorpa;

namespace PB.Letter;

public sealed partial class PBUserLetterBox : Message
{
    /// <summary>The text's key; empty for no text. A request's text names the sender.</summary>
    public string TextKey() => MessageKey != "" ? MessageKey : LetterType switch
    {
        PBLetterType.Admin => "",
        PBLetterType.Letter or PBLetterType.Present => "#letter_churros_receive",
        PBLetterType.Request => "#letter_churros_ask",
        PBLetterType.AttendanceEvent => "#letter_daily_event_get",
        PBLetterType.InviteReward => "#letter_friend_invite_reweard",
        PBLetterType.InviteEvent => "#letter_friend_invite_evnet_reweard",
        PBLetterType.MigrateReward => "#letter_login_connect_reward",
        PBLetterType.GachaEvent => "#letter_gacha_max_reward",
        PBLetterType.ShopPurchase or PBLetterType.CashPurchase => "#letter_ShopPurchase_reward",
        PBLetterType.MissionReward or PBLetterType.DecoMissionReward or PBLetterType.StoryMissionReward
            or PBLetterType.CharacterMissionReward => "#letter_MissionReward_reward",
        _ => $"#letter_{LetterType}_reward",
    };

    public long SecondsLeft() => RemainTime?.Seconds ?? 0;

    public long DaysLeft() => SecondsLeft() / (24 * 60 * 60);

    /// <summary>Hours and minutes left, some seconds after the letter was first shown.</summary>
    public string ClockLeft(long secondsShown)
    {
        var minutes = Math.Max(SecondsLeft() - secondsShown, 0) / 60;
        return $"{minutes / 60:00}:{minutes % 60:00}";
    }

    public bool HasExpired(long secondsShown) => SecondsLeft() - secondsShown < 1;

    /// <summary>Whether the letter is worth a button that receives all at once.</summary>
    /// <param name="isGoods">The item is plain goods such as coins.</param>
    public bool ComesWithAll(Func<string, bool> isGoods) => LetterType != PBLetterType.Request && isGoods(ItemId);
}
