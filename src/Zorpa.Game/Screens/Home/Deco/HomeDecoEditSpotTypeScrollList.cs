namespace Zorpa;

/// <summary>The kinds of places in the town.</summary>
public sealed class HomeDecoEditSpotTypeScrollList : ScrollListLayoutGroup
{
    /// <param name="spotType">One that isn't listed leaves none selected.</param>
    public void InitSelection(string spotType) => Select(FindRow<SpotTypeData>(type => type.Id == spotType));
}
