namespace Zorpa;

/// <summary>The bar above the board of a skill's preview. There is nothing to pause: the player only watches, and can go back.</summary>
[Bundleable("Ingame_UI_PreviewTop")]
public class InGamePreviewTopBg : InGameTopBg
{
    protected override bool MayPause => false;

    /// <summary>For what a skill has hung on it.</summary>
    public void PutEffectAway()
    {
        if (Object.Find<EffectIdentifier>(withInactive: true) is { } effect) EffectFactory.Instance.Collect(effect);
    }

    protected override void EndAbsence(long since) => AppDirector.LeaveAfterLongAbsence(since);
}
