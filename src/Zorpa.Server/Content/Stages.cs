using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Backend;

/// <summary>All stages there are. Each is read whenever somebody plays it, so that a changed one shows at once.</summary>
internal sealed class Stages(Func<string, string?> content)
{
    /// <summary>The first main stage; the others follow without a gap. Before it, the game shows how to shoot.</summary>
    public const int First = 1;

    public IEnumerable<Stage> Main => InOrder(PBStageType.Main, First);

    public IEnumerable<Stage> Challenges => InOrder(PBStageType.Extra, 1);

    public Stage? Find(PBStageType type, int number) =>
        content($"stages/{type.ToString().ToLowerInvariant()}/{number}") is { } json ? Stage.Read(type, number, json) : null;

    /// <summary>The stage, or the end of a request that should know better.</summary>
    public Stage Get(PBStageType type, int number) =>
        Find(type, number) ?? throw new Refusal(ErrorCode.BadRequest, $"There is no stage {type} {number}.");

    private IEnumerable<Stage> InOrder(PBStageType type, int first)
    {
        for (var number = first; Find(type, number) is { } stage; number++) yield return stage;
    }
}
