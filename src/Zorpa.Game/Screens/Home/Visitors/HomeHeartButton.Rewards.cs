using System.Collections;
using System.Numerics;
using PB.Item;

namespace Zorpa;

// Hearts fly in and fill it, level by level.
public sealed partial class HomeHeartButton
{
    private const float TRAIL_DELAY = 1;
    private const float ADD_HEART_DELAY = 2;
    private const float GAUGE_FILL_TIME = 1;
    private const float HEART_FULL_ANIM_TIME = 1.2f;
    private const string HEART_FILL_ANIM_NAME = "Fill";
    private const string HEART_FULL_ANIM_NAME = "Full";

    /// <summary>More hearts than these fly in a larger swarm.</summary>
    private const int SmallGain = 10, MediumGain = 50;

    [Authored] private Animator _countAnim = null!;
    [Authored] private SceneObject _gaugePointFx = null!;
    [Authored] private BezierRectEffectMover _trailFxS = null!;
    [Authored] private BezierRectEffectMover _trailFxM = null!;
    [Authored] private BezierRectEffectMover _trailFxL = null!;
    [Authored] private SceneObject _trailDest = null!;

    private Routine? _reward;

    /// <summary>A present waits for the player to take it.</summary>
    public static bool WaitRewardGet
    {
        get => TownGates.Current.IsPresentOpen;
        set => TownGates.Current.IsPresentOpen = value;
    }

    /// <summary>Where presents come from.</summary>
    public Vector3 GetHeartStartPosition() => _countAnim.Transform.Position;

    /// <summary>Hearts fly from there into the gauge, which brings a present with each level.</summary>
    /// <param name="rewards">One for each level.</param>
    /// <param name="callback">Called when it is over, even after an error, unless the player has left the town.</param>
    public void OnMissionReward(
        Vector3 pos, int startHeart, int endHeart, int startHeartLevel, IReadOnlyList<PBItemReward>? rewards, Action? callback)
    {
        _reward?.Stop();
        // The wallet has them already.
        RenewGauge(startHeart, startHeartLevel, isSound: false);
        _reward = Util.Run(MissionRewardIEnum(pos, startHeart, endHeart, startHeartLevel, rewards ?? []));
        Util.Run(Util.UntilOver(_reward), callback);
    }

    private IEnumerator MissionRewardIEnum(
        Vector3 pos, int startHeart, int endHeart, int startHeartLevel, IReadOnlyList<PBItemReward> rewards)
    {
        var town = TownGates.Current;
        UIManager.IsBusy = true;
        try
        {
            yield return Util.WaitForSeconds(TRAIL_DELAY);
            MoveTrailFx(pos, endHeart - startHeart + (rewards is [] ? 0 : HeartsOf(startHeartLevel)));
            yield return Util.WaitForSeconds(ADD_HEART_DELAY - TRAIL_DELAY);

            float from = startHeart;
            var level = startHeartLevel;
            foreach (var reward in rewards)
            {
                yield return FillHeartGauge(from, HeartsOf(level), level);
                _countAnim.Play(HEART_FULL_ANIM_NAME);
                yield return Util.WaitForSeconds(HEART_FULL_ANIM_TIME);
                WaitRewardGet = true;
                UIManager.ShowUI<HomeHeartReward>()!.ShowReward(reward);
                yield return Wait.Until(() => !WaitRewardGet);
                from = 0;
                level++;
            }
            if (endHeart < 1) RenewGauge(from, level, isSound: true);
            else yield return FillHeartGauge(from, endHeart, level);
            if (!IsFull || !IsActive) yield break;
            // Its present comes by letter, so nothing else would tell.
            _countAnim.Play(HEART_FULL_ANIM_NAME);
            TellInfo();
        }
        finally
        {
            _gaugePointFx.IsActive = false;
            // Presents keep the town busy for their mission, which may have been interrupted long ago.
            UIManager.IsBusy = town.IsMissionBusy = false;
        }
    }

    private static int HeartsOf(int level) => MasterData.GetMissionLevel(level)?.HeartCount ?? 0;

    private void MoveTrailFx(Vector3 pos, int gain)
    {
        SoundManager.PlaySfx("event_friends_gauge");
        var trail = gain > MediumGain ? _trailFxL : gain > SmallGain ? _trailFxM : _trailFxS;
        var destination = _trailDest.Transform.Position;
        trail.Move(pos with { Z = destination.Z }, destination);
    }

    private IEnumerator FillHeartGauge(float startHeart, float endHeart, int heartLevel)
    {
        _gaugePointFx.IsActive = true;
        _countAnim.Play(HEART_FILL_ANIM_NAME);
        for (var time = 0f; time < GAUGE_FILL_TIME; time += Host.Clock.Delta)
        {
            RenewGauge(float.Lerp(startHeart, endHeart, time / GAUGE_FILL_TIME), heartLevel, isSound: true);
            yield return null;
        }
        RenewGauge(endHeart, heartLevel, isSound: true);
        _gaugePointFx.IsActive = false;
    }
}
