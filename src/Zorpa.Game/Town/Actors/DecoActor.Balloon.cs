/*
 * Keeps at most one balloon for a decoration. The methods that show something get it from
 * InitDecoBalloon, which leaves an existing one alone, and stop a collection that is still
 * pending, so that it can't take away the new content. CollectDecoBalloon gives the effect back to
 * the factory and forgets it, so the next call fetches another.
 */
using System.Numerics;

namespace Zorpa;

// The balloon over a decoration tells what kind of place it is, or what a visitor gave for it.
public partial class DecoActor
{
    private const string DecoBalloonName = "DecoSpeechBalloon";
    private const float DecoBalloonInstanceTime = 0.5f;

    private static readonly Vector3 DecoBalloonScale = new(0.666f, 0.666f, 1);

    /// <summary>Takes the balloon away that a finger brought up.</summary>
    private Routine? _decoBalloonCollectAction;

    /// <summary>Only while the balloon is seen.</summary>
    protected HomeDecoBalloon? DecoBalloon { get; private set; }

    public void ShowSpotBalloon(bool autoCollect)
    {
        if (SpotData is not { } spot) return;
        InitDecoBalloon();
        DecoBalloon?.ShowForSpotActor(spot.SpotType);
        // A second touch starts the time anew: after touches at 0 and 0.3 seconds the balloon goes
        // at 0.8, not at 0.5.
        _decoBalloonCollectAction?.Stop();
        if (autoCollect) _decoBalloonCollectAction = Util.Run(Util.Delay(CollectDecoBalloon, DecoBalloonInstanceTime));
    }

    public void ShowDecoBalloon()
    {
        if (Data is null) return;
        _decoBalloonCollectAction?.Stop();
        InitDecoBalloon();
        DecoBalloon?.ShowForDecoActor(Id);
    }

    public void CollectDecoBalloon()
    {
        if (DecoBalloon.Exists()) EffectFactory.Instance.Collect(DecoBalloon.Object.Need<EffectIdentifier>());
        DecoBalloon = null;
    }

    /// <summary>Where in the world the heart is.</summary>
    public Vector3 ShowBigHeart()
    {
        _decoBalloonCollectAction?.Stop();
        InitDecoBalloon();
        // Without a balloon the answer is the origin of the world, not null.
        return DecoBalloon?.ShowBigHeart() ?? Vector3.Zero;
    }

    public void PutUpHeartText() => DecoBalloon?.PutUpHeartText();

    public void RestoreHeartTextLayer() => DecoBalloon?.RestoreHeartText();

    protected virtual void InitDecoBalloon()
    {
        if (DecoBalloon.Exists()) return;
        var effect = EffectFactory.Instance.InstantiateEffect(DecoBalloonName);
        DecoBalloon = effect.Object.Get<HomeDecoBalloon>();
        var icon = Object.At("Icon Point");
        effect.Object.SetParent(icon ?? Object, keepWorld: false);
        // An icon point already marks the right height, so nothing is added; otherwise the balloon
        // sits at the top of the touch outline, or at 0 if there is none.
        var height = icon.Exists() ? 0 : Object.Get<TouchPolygon>()?.Outline.Bounds.Max.Y ?? 0;
        effect.Transform.LocalPosition = new Vector3(0, height, 0);
        effect.Transform.LocalScale = DecoBalloonScale;
    }
}
