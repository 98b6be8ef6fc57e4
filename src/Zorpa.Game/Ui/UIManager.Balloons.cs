/*
 * Moves each balloon between two lists: the pool holds idle ones, the active list those handed
 * out. InstantiateBalloon takes one of the wanted type from the pool, which AddBalloon fills first
 * if none is idle, and CollectBalloon puts it back. Sorting and repositioning touch only active
 * balloons. Without an Instance the public methods do nothing, or return null or false.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Balloons over the town, which are used again and again.</summary>
public sealed partial class UIManager
{
    private readonly List<BaseBalloon> _balloonPool = [];
    private readonly List<BaseBalloon> _activeBalloons = [];

    /// <summary>Still hidden; null for the kinds that the town makes itself.</summary>
    public static BaseBalloon? InstantiateBalloon(BalloonType type, SceneObject pivot, Vector3 offset)
    {
        if (Instance is not { } manager) return null;
        if (!AnyBalloon(type)) manager.AddBalloon(type);
        // Still null when AddBalloon added nothing, because the type has no class in ClassOf, or
        // its canvas or template wasn't found.
        if (manager.PopBalloon(type) is not { } balloon) return null;
        manager._activeBalloons.Add(balloon);
        balloon.SetPivot(pivot, offset);
        return balloon;
    }

    public static void CollectBalloon(BaseBalloon balloon)
    {
        // Remove fails for a balloon that isn't active, so collecting it twice can't pool it
        // twice.
        if (Instance is not { } manager || !manager._activeBalloons.Remove(balloon)) return;
        manager._balloonPool.Add(balloon);
        balloon.DeActive();
    }

    public static bool AnyBalloon(BalloonType type) => Instance?._balloonPool.Exists(balloon => balloon.Type == type) ?? false;

    /// <summary>The newest lies in front of the others, and all of them behind the rest of their canvas.</summary>
    public static void SortBalloons()
    {
        // Each balloon goes to index 0 in turn and pushes up those before it: with OnTime 5, 3, 1
        // the one with 1 ends lowest.
        foreach (var balloon in Instance?._activeBalloons.OrderByDescending(balloon => balloon.OnTime).ToArray() ?? [])
            balloon.Object.SiblingIndex = 0;
    }

    public static void RepositionBalloons()
    {
        if (Instance is not { } manager) return;
        foreach (var balloon in manager._activeBalloons) balloon.RepositionPosition();
    }

    private static Type? ClassOf(BalloonType type) => type switch
    {
        BalloonType.Speech => typeof(HomeSpeechBalloon),
        BalloonType.StoryReward => typeof(HomeStoryRewardBalloon),
        BalloonType.HintSpeech => typeof(HomeHintSpeechBalloon),
        _ => null,
    };

    private void AddBalloon(BalloonType type)
    {
        if (ClassOf(type) is not { } template || GetCanvasTransform(UICanvasType.UI_Buttom) is not { } canvas) return;
        if (QuentaResources.UI(template)?.Get<BaseBalloon>() is not { } balloon) return;
        balloon.Initialize(canvas);
        _balloonPool.Add(balloon);
    }

    private BaseBalloon? PopBalloon(BalloonType type)
    {
        var balloon = _balloonPool.Find(balloon => balloon.Type == type);
        if (balloon.Exists()) _balloonPool.Remove(balloon);
        return balloon;
    }
}
