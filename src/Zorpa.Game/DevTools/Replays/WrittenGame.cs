using System.Text.Json;
using System.Text.Json.Nodes;
using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>With what a game began: the first record of a replay.</summary>
public sealed record WrittenGame
{
    public required int Seed { get; init; }
    public required int Stage { get; init; }
    public required PBStageType Type { get; init; }
    public int EventNo { get; init; }
    public int Step { get; init; }

    /// <summary>What the server said of the stage, and its map.</summary>
    public required JsonObject Balance { get; init; }

    public required string Map { get; init; }
    public required string Visitor { get; init; }

    /// <summary>How often the player has won it, which decides how strong it is.</summary>
    public int Copies { get; init; }

    /// <summary>What the player took along.</summary>
    public List<string> Items { get; set; } = [];

    /// <summary>The running one, which has just got its map.</summary>
    public static WrittenGame Current(int seed) => new()
    {
        Seed = seed,
        Stage = StageManager.GetStageNum(),
        Type = StageManager.GetStageType(),
        EventNo = StageManager.GetStageEventNo(),
        Step = StageManager.GetAchievementSeq(),
        Balance = JsonNode.Parse(ObjectMapper.Write(Game.StageBalanceInfo))!.AsObject(),
        Map = Server.GetLocalRequest<PBGetStageResponse>(ServerAPI.STAGE_RAWDATA)?.MapRawData ?? "",
        Visitor = Game.Character.GetId(),
        Copies = CharacterManager.GetCharacter(Game.Character.GetId())?.Amount ?? 0,
        Items = [.. InGameItem.TakenAlong],
    };

    /// <summary>Makes its stage the current one, and its visitor the player's.</summary>
    public void Choose()
    {
        StageManager.SetStageInfo(Stage, Type, EventNo, Step);
        StageManager.BalanceInfo = Message.Create<PBGetStageBalanceResponse>(Balance.ToJsonString())
            ?? throw new JsonException("Nothing is known of the stage.");
        Server.SetLocalRequest(ServerAPI.STAGE_RAWDATA, new PBGetStageResponse { MapRawData = Map });
        StageManager.SelectedOutGameItems = [.. Items];
        AppDirector.Player!.InGameCharacterId = Visitor;
        var missing = Copies - (CharacterManager.GetCharacter(Visitor)?.Amount ?? 0);
        if (missing > 0) CharacterManager.AddCharacter(Visitor, missing);
    }
}
