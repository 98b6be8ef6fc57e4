/*
 * Puts together one reply with all content for a player, then stamps each section and the whole
 * with a hash. News has ContentFor build it and hands it to NewsFor together with what the game
 * asked. The player's day and progress decide which events get in. The stage list and a challenge
 * count above 0 are kept once computed, while the reply is made anew for each call.
 */
using Google.Protobuf;
using Google.Protobuf.Reflection;
using PB.Content;
using PB.Stage;

namespace Zorpa.Backend;

/// <summary>What the server offers to a player. Each section bears a mark that changes with it.</summary>
internal sealed class Catalog(Stages stages, Gachas gachas)
{
    /// <summary>
    /// Takes the last entry, not the greatest number, so it relies on stages.Main being in
    /// ascending order.
    /// </summary>
    public int LastStage => Masters.LastOrDefault()?.StageNo ?? 0;

    /// <summary>Only whole groups count.</summary>
    public int ChallengeCount => field == 0 ? field = stages.Challenges.Count() / PBExtraStageResponse.GroupSize * PBExtraStageResponse.GroupSize : field;

    /// <summary>
    /// Built on first use, then the same objects go into each reply, so they must not be changed
    /// there.
    /// </summary>
    private List<PBStageMaster> Masters => field ??= [.. stages.Main.Select(stage => new PBStageMaster
    {
        StageNo = stage.Balance.StageNo,
        GameMode = stage.Balance.GameMode,
        Difficulty = stage.Balance.Difficulty,
    })];

    /// <summary>Only what has changed since the game asked last.</summary>
    public PBContentResponse News(Player player, Ask ask) => ContentFor(player).NewsFor(ask.Read<PBContentRequest>());

    /// <summary>They are for whoever has won everything else.</summary>
    public bool HasChallenges(Player player) => player.Home.MaxStageNo >= LastStage && ChallengeCount > 0;

    private PBContentResponse ContentFor(Player player)
    {
        // Asked once, so that config and announcements agree; a count of 0 switches the challenges
        // off in the config.
        var hasChallenges = HasChallenges(player);
        // The gacha content is cloned because the loop below writes a hash into it. In the kept
        // object that hash would be part of the next one, which would then differ without any new
        // content.
        var content = new PBContentResponse
        {
            GameConfig = GameConfig.Create(LastStage, hasChallenges ? ChallengeCount : 0),
            StageContent = new PBStageContent { StageMaster = { Masters } },
            InviteEvent = new PBInviteEvent { Event = { InviteEvents.On(player.Today) } },
            GachaEvent = new PBGachaEvent { Event = { gachas.On(player.Today) } },
            GachaContent = gachas.Content.Clone(),
            ShopEvent = new PBShopEvent { Event = { Shelves.For(player) } },
            PopupEvent = new PBPopupEvent { Event = { Sales.For(player), Announcements.For(player, hasChallenges) } },
            AttendanceEvent = new PBAttendanceEvent { Event = { Running(Attendance.All) } },
            StampEvent = new PBStampEvent { Event = { Running(StampCards.All) } },
            AchievementEvent = new PBAchievementEvent { Event = { Running(Achievements.All) } },
            JewelBoxEvent = new PBJewelBoxEvent { Event = { Running(JewelBoxes.All) } },
            LimitRewardEvent = new PBLimitRewardEvent { Event = { Running(WinterPalace.All) } },
            GostopEvent = new PBGostopEvent { Event = { Running(OldOak.All) } },
            VictoryEvent = new PBVictoryEvent { Event = { Running(Oven.All) } },
        };
        var fields = PBContentResponse.Descriptor.Fields.InFieldNumberOrder();
        foreach (var field in fields.Where(field => field.FieldType == FieldType.Message))
        {
            // Without any event, too, a section is sent: it takes the place of what the game may hold from before.
            var section = (IMessage?)field.Accessor.GetValue(content) ?? field.MessageType.Parser.ParseFrom(ByteString.Empty);
            // The bytes are taken before the hash is set, so it doesn't cover itself. A message
            // field whose type has no "hash" makes this throw.
            section.Descriptor.FindFieldByName("hash").Accessor.SetValue(section, Marks.Of(section.ToByteArray()));
            field.Accessor.SetValue(content, section);
        }
        // Must follow the loop, so that it covers the hashes of the sections too.
        content.TotalHash = Marks.Of(content.ToByteArray());
        return content;

        IEnumerable<T> Running<T>(Recurring<T> events) where T : class => player.Running(events) is { } running ? [running] : [];
    }
}
