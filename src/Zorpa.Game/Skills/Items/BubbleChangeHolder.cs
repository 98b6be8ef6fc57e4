using System.Numerics;

namespace Zorpa;

/// <summary>Where the player chooses another colour for the ball. To close it is to choose none.</summary>
[Bundleable("Ingame_BallChange")]
public partial class BubbleChangeHolder : BaseUI
{
    /// <summary>As many are seen as there are colours to choose from. The ball lies in the part "Ball".</summary>
    [Authored] private List<Button> _holders = [];

    private List<Bubble> _bubbles = [];
    private Action<BubbleID>? _callback;
    private BubbleID? _taught;

    /// <summary>The stage's colours, without those of the two balls.</summary>
    public static List<BubbleID> Colours =>
        Game.BubbleFactory.GetAllBubbleHashs().FindAll(colour => colour != Game.Shooter.ShootBubbleId && colour != Game.Shooter.NextBubbleId);

    /// <summary>Tells which colour it shall be.</summary>
    /// <param name="taught">In a lesson it must be this one, and there is no way around it.</param>
    public void Show(Action<BubbleID> callback, BubbleID? taught)
    {
        (_callback, _taught) = (callback, taught);
        Game.Shooter.UpwardBallLayer();
        Fill(Colours.ConvertAll(colour => Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null)));
    }

    public SceneObject GetHolderById(BubbleID colour) => _holders[_bubbles.FindIndex(bubble => bubble.ID == colour)].Object;

    public void Cancel()
    {
        if (_taught is null) UIManager.Close(this);
    }

    public override void OnClickClose()
    {
        if (_taught is null) base.OnClickClose();
    }

    public void Choose(BubbleID colour)
    {
        if (_taught is not null && _taught != colour) return;
        Game.Tell(ChoiceType.Colour, colour.BubbleIdStr);
        _callback?.Invoke(colour);
    }

    protected override void OnInit()
    {
        foreach (var holder in _holders) holder.Clicked += () => Choose(_bubbles[_holders.IndexOf(holder)].ID!);
    }

    protected override void OnClose()
    {
        _callback = null;
        if (Game.HasInstance()) GiveBack();
    }

    private void Fill(List<Bubble> bubbles)
    {
        _bubbles = bubbles;
        for (var i = 0; i < _holders.Count; i++)
        {
            _holders[i].Object.IsActive = i < bubbles.Count;
            if (i >= bubbles.Count) continue;
            bubbles[i].AttachWithSortLayer(_holders[i].Object.FindRecursively("Ball")!, SortingLayer.COVER);
            var place = bubbles[i].Transform;
            (place.LocalPosition, place.LocalRotation, place.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        }
    }

    private void GiveBack()
    {
        foreach (var bubble in _bubbles)
        {
            bubble.SetSort(SortingLayer.BUBBLE);
            bubble.RemoveSelfWithoutMissionUpdate(0);
        }
        _bubbles = [];
        Game.Shooter.RestoreBallLayer();
    }
}
