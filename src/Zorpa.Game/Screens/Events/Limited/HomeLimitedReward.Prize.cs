/*
 * Shows the grand present, the stock left of it, and whether the player owns it. ShowPrize redraws
 * all of this from the player's event data and starts CountStock, which lowers the number over
 * several frames. SetOwned marks the present as owned: ShowPrize calls it for one that was had
 * before, HandOverPrize for one just won.
 */
using System.Collections;

namespace Zorpa;

// The grand present, and how many of it are left.
public sealed partial class HomeLimitedReward
{
    private const string GetDefaultAnimation = "Default", GetAnimation = "Get";

    private static readonly Colour Owned = Colour.White with { A = 0.69f };

    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _rewardCount = null!;
    [Authored] private SceneObject _limitText = null!;
    [Authored] private Text _limitCount = null!;
    [Authored] private SceneObject _hurryUp = null!;
    [Authored] private SceneObject _soldOut = null!;

    /// <summary>Says that it is the player's.</summary>
    [Authored] private Animator _rewardGetAnimator = null!;

    /// <summary>What goes then, and what pales.</summary>
    [Authored] private List<SceneObject> _rewardedDeactiveObjectList = [];

    [Authored] private List<Image> _rewardedAlphaSpriteList = [];

    /// <summary>As the screen showed it last, also when it was closed since. 0 before the first time.</summary>
    private int _previousLimitCount;

    private Routine? _counting;

    private void ShowPrize()
    {
        // Without the player's data nothing is touched, and the prize stays as it was.
        if (UserEventData is not { CurrentLimitCount: var left } player) return;
        if (_data.EventRewardItem.FirstOrDefault() is { } prize) ThumbnailHelper.UpdateItemSprite(_rewardImage, _rewardCount, prize.ItemId, prize.ItemCount);
        _soldOut.IsActive = left == 0;
        _limitText.IsActive = left > 0;
        _hurryUp.IsActive = _data.IsHurryUp(left);
        // Two counts at once would both write _previousLimitCount and the text.
        _counting?.Stop();
        _counting = Run(CountStock(left));
        // A present that was just won still looks open here; HandOverPrize clears the flag and
        // marks it later.
        if (player.AllClearRewarded && !ReceivedLimitedReward) SetOwned(GetDefaultAnimation);
        else SetRewardedObject(false);
    }

    private void SetOwned(string animation)
    {
        _hurryUp.IsActive = false;
        SetRewardedObject(true);
        _rewardGetAnimator.Play(animation);
        SoundManager.PlaySfx("event_stamp");
    }

    /// <summary>
    /// Sets both ways, so a screen that showed the present as owned can go back.
    /// </summary>
    private void SetRewardedObject(bool isOwned)
    {
        _rewardGetAnimator.Object.IsActive = isOwned;
        foreach (var thing in _rewardedDeactiveObjectList) thing.IsActive = !isOwned;
        foreach (var image in _rewardedAlphaSpriteList) image.Tint = isOwned ? Owned : Colour.White;
    }

    /// <summary>Others were faster meanwhile: the player sees how they go.</summary>
    private IEnumerator CountStock(int left)
    {
        // From 300 to 95 the step is 20: the text runs 280, 260 and so on to 100, then 95. If the
        // stock rose, or on the first showing from 0, the step is 1, the loop is skipped and the
        // number appears at once.
        var step = Math.Max(1, (_previousLimitCount - left) / 10);
        while (_previousLimitCount - step > left)
        {
            _previousLimitCount -= step;
            _limitCount.Value = $"{_previousLimitCount}";
            yield return null;
        }
        _previousLimitCount = left;
        _limitCount.Value = $"{left}";
    }
}
