namespace Zorpa;

// In what light a spot stands, and how far it is raised. All that stands on it is drawn as one thing.
public sealed partial class SpotActor : IHighlight, ISortingLayer
{
    private const string SelectAnimationName = "Select";

    public SortingLayerType CurrentSortingLayerType { get; private set; }

    public void HighlightOn(string targetId)
    {
        Daylight.Shine(Object, Daylight.Full);
        if (targetId == Id) ShowSelected();
        (AttachedActor as IHighlight)?.HighlightOn(targetId);
    }

    public void HighlightOff()
    {
        Daylight.Shine(Object, Daylight.DarkThing);
        ShowAsUsual();
        (AttachedActor as IHighlight)?.HighlightOff();
    }

    public void HighlightEnd()
    {
        Daylight.Shine(Object, Daylight.Full);
        ShowAsUsual();
        (AttachedActor as IHighlight)?.HighlightEnd();
    }

    public void PutUpToHighLayer() => Raise(SortingLayerType.High);

    public override void PutUpToTutorialLayer() => Raise(SortingLayerType.Tutorial);

    /// <summary>A film can end with its whole town, and then there is nothing to lower.</summary>
    public override void RevertLayer()
    {
        if (Object.Get<SortingGroup>() is not { } picture) return;
        picture.DrawingLayer = DrawingLayers.Lower(picture.DrawingLayer, $"{CurrentSortingLayerType}");
        CurrentSortingLayerType = SortingLayerType.None;
    }

    internal void ShowSelected()
    {
        AttachedActor?.PlayAnimation(SelectAnimationName);
        PreviewActor?.PlayAnimation(SelectAnimationName);
    }

    private void ShowAsUsual()
    {
        AttachedActor?.PlayDefaultAnimation();
        PreviewActor?.PlayDefaultAnimation();
    }

    private void Raise(SortingLayerType type)
    {
        RevertLayer();
        var picture = Object.Need<SortingGroup>();
        picture.DrawingLayer = DrawingLayers.Raise(picture.DrawingLayer, $"{type}");
        CurrentSortingLayerType = type;
    }
}
