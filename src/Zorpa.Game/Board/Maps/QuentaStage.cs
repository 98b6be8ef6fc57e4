namespace Zorpa;

/// <summary>The map of a stage: its grids, each with its cells and what lies on them, and its colours.</summary>
public sealed partial class QuentaStage : QuentaDataRevision, IQuentaStageConverter
{
    public int StageNo { get; set; }

    public string? StageType { get; set; }

    /// <summary>Colours in play.</summary>
    public int StageBubbleTypeCount { get; set; } = 7;

    /// <summary>The first one is played.</summary>
    public List<Template> Templates { get; set; } = [];

    /// <summary>The balls that the shooter begins with.</summary>
    public List<MapEditor_BubbleColor>? SelectedColor { get; set; }

    public Dictionary<BubbleType, int>? BubbleTypeCount { get; set; }

    public Dictionary<Cell.CellType, int>? CellTypeCount { get; set; }

    public Dictionary<OnCellObjectType, int>? OnCellObjectTypeCount { get; set; }

    public QuentaStage ToQuentaStage() => this;

    /// <summary>Counts anew what the map holds of each kind.</summary>
    public void UpdateTypeCount()
    {
        var units = Templates.SelectMany(template => template.Units).ToList();
        BubbleTypeCount = Count(units.SelectMany(unit => unit.Bubbles ?? []).Select(bubble => bubble.BubbleType));
        CellTypeCount = Count(units.Select(unit => unit.CellType));
        OnCellObjectTypeCount = Count(units.SelectMany(unit => unit.OnCellObjects ?? []).Select(thing => thing.OnCellObjectType));
    }

    public void Clear()
    {
        StageBubbleTypeCount = 0;
        foreach (var template in Templates) template.Clear();
        Templates.Clear();
    }

    private static Dictionary<T, int> Count<T>(IEnumerable<T> kinds) where T : notnull =>
        kinds.CountBy(kind => kind).ToDictionary();
}
