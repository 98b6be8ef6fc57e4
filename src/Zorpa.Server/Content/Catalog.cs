using Google.Protobuf;
using Google.Protobuf.Reflection;
using PB.Content;

namespace Zorpa.Backend;

/// <summary>What the server offers to everybody. Each section bears a mark that changes with it.</summary>
internal sealed class Catalog(Stages stages)
{
    private (int Month, PBContentResponse Content)? _latest;

    public int LastStage => Masters.LastOrDefault()?.StageNo ?? 0;

    private List<PBStageMaster> Masters => field ??= [.. stages.Main.Select(stage => new PBStageMaster
    {
        StageNo = stage.Balance.StageNo,
        GameMode = stage.Balance.GameMode,
        Difficulty = stage.Balance.Difficulty,
    })];

    /// <summary>Events change with the month.</summary>
    public PBContentResponse On(DateOnly day)
    {
        var month = InviteEvents.NumberOn(day);
        if (_latest?.Month != month) _latest = (month, Create(day));
        return _latest.Value.Content;
    }

    private PBContentResponse Create(DateOnly day)
    {
        var content = new PBContentResponse
        {
            GameConfig = GameConfig.Create(LastStage),
            StageContent = new PBStageContent { StageMaster = { Masters } },
            InviteEvent = new PBInviteEvent { Event = { InviteEvents.On(day) } },
        };
        var fields = PBContentResponse.Descriptor.Fields.InFieldNumberOrder();
        foreach (var field in fields.Where(field => field.FieldType == FieldType.Message))
        {
            // Without any event, too, a section is sent: it takes the place of what the game may hold from before.
            var section = (IMessage?)field.Accessor.GetValue(content) ?? field.MessageType.Parser.ParseFrom(ByteString.Empty);
            section.Descriptor.FindFieldByName("hash").Accessor.SetValue(section, Marks.Of(section.ToByteArray()));
            field.Accessor.SetValue(content, section);
        }
        content.TotalHash = Marks.Of(content.ToByteArray());
        return content;
    }
}
