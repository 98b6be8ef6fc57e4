namespace Zorpa;

/// <summary>Can be raised above what darkens the town.</summary>
public interface ISortingLayer
{
    SortingLayerType CurrentSortingLayerType { get; }

    void PutUpToHighLayer();

    void RevertLayer();
}
