namespace Zorpa;

/// <summary>The places of one kind, each with what fits there.</summary>
public sealed class HomeDecoEditHeaderScrollList : ScrollListLayoutGroup
{
    /// <summary>Empty for none.</summary>
    public string SelectedDecoId { get; private set; } = "";

    /// <summary>The last place can be scrolled to the upper edge, too, unless it is folded.</summary>
    protected override float Foot =>
        Statuses is [.., { Expanded: true } last] ? Math.Max(base.Foot, ViewSize - Padding.Top - last.Height) : base.Foot;

    /// <summary>Opens a place of the list, and selects one of its decorations.</summary>
    public void InitSelection(string spotId, string decoId)
    {
        SelectedDecoId = decoId;
        var row = FindRow<SpotData>(spot => spot.Id == spotId);
        Select(row);
        if (row < 0) return;
        Expand(row, true);
        GlideToRow(row);
    }

    public void Expand(int row, bool isExpanded)
    {
        if (Statuses[row].Expanded == isExpanded) return;
        Statuses[row].Expanded = isExpanded;
        (GetElement(row) as HomeDecoEditHeaderItem)?.UpdateExpanded();
        UpdateLayout();
    }
}
