namespace Zorpa;

// In front of what the balls and the visitor are drawn, while a tutorial or an item speaks of them.
public partial class Shooter
{
    private const float RaisedDepth = -80;

    /// <summary>While the player chooses another colour.</summary>
    public void UpwardBallLayer() => SetLayers(SortingLayer.COVER, SortingLayer.COVER);

    public void RestoreBallLayer() => SetLayers(SortingLayer.ONINGAMEUI, SortingLayer.ONINGAMEUI);

    /// <summary>While an item picks its target.</summary>
    public void UpwardShootBubbleOrder() => _shootBubble?.SetSort(SortingLayer.ON_UI);

    public void RestoreShootBubbleOrder() => _shootBubble?.SetSort(SortingLayer.ONINGAMEUI);

    public void UpwardCharacterTutorial(bool withNextBall)
    {
        _shootBubble?.SetSort(SortingLayer.SKILL_PREVIEW);
        if (withNextBall) UpwardNextBall();
        _shooter?.Transform.SetLocalPositionZ(RaisedDepth);
    }

    public void UpwardNextBall() => _nextBubble?.SetSort(SortingLayer.SKILL_PREVIEW);

    /// <summary>Ends the highlight that a tutorial gave the shooter.</summary>
    public void RestoreCharacterTutorial()
    {
        RestoreBallLayer();
        _shooter?.Transform.SetLocalPositionZ(BodyDepth);
    }

    private void SetLayers(string shot, string next)
    {
        _shootBubble?.SetSort(shot);
        _nextBubble?.SetSort(next);
    }
}
