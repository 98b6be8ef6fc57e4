namespace Zorpa;

// In front of what a bubble is drawn. Its pictures change layers together.
public partial class Bubble
{
    private string _beforeSortingLayer = "";
    private int _savedOrder;

    public override void SetSort(string layerName)
    {
        _beforeSortingLayer = SortLayerName;
        SetSortOfAll(layerName);
    }

    /// <summary>Back to where it was before.</summary>
    public void ResetSort()
    {
        var isKnown = BubbleType != BubbleType.MusicNote && _beforeSortingLayer != "";
        SetSort(isKnown ? _beforeSortingLayer : SortingLayer.BUBBLE);
    }

    /// <summary>Above the board for a while. One that is there already comes down as it was planned.</summary>
    public void Raise(float seconds)
    {
        if (SortLayerName == SortingLayer.ONINGAMEUI) return;
        SetSort(SortingLayer.ONINGAMEUI);
        DelayedAction(ResetSort, seconds);
    }

    public override void PullUpToHigherLayer() => ChangeLayerOfAll(GetHigherLayerName);

    public override void RestoreHigherOrder() => ChangeLayerOfAll(GetNormalLayerName);

    public void AttachWithSortLayer(SceneObject parent, string layer)
    {
        Attach(parent);
        SetSort(layer);
    }

    /// <summary>The order that <see cref="ResetOrder"/> gives it back.</summary>
    public void RenewOrder(int order) => _savedOrder = order;

    public void ResetOrder() => SetOrder(_savedOrder);
}
