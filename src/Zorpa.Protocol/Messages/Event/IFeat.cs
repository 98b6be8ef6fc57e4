using PB.Enum;

namespace PB.Event;

/// <summary>Something to be done so and so often, which events reward.</summary>
public interface IFeat : IEventStep
{
    PBAchievementType AchievementType { get; }
    int Goal { get; }
    string ItemId { get; }
    int ItemCount { get; }

    /// <summary>The kind of board object that counts; empty for all.</summary>
    string SubType { get; }
}
