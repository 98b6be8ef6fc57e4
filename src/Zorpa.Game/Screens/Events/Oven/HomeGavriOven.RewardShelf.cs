namespace Zorpa;

public partial class HomeGavriOven
{
    /// <summary>What so many wins in a row bring. The shelf of the player's own number is lit, and its bread steams.</summary>
    public sealed class RewardShelf : Component
    {
        [Authored] private SceneObject _rewardOn = null!;
        [Authored] private SceneObject _rewardText = null!;
        [Authored] private Animator _rewardAnim = null!;

        /// <summary>An oven that has less to give leaves places free.</summary>
        public void Show(int wins, bool isFresh)
        {
            _rewardOn.IsActive = _rewardText.IsActive = _rewardAnim.Object.IsActive = isFresh;
            if (isFresh) _rewardAnim.Play($"Default{wins}");

            var items = Object.FindAll<RewardShelfItem>(withInactive: true);
            var bread = EventManager.GetGavriOvenRewardIds(items.Count);
            for (var i = 0; i < items.Count; i++) items[i].Show(bread.ElementAtOrDefault(i), isFresh);
        }
    }
}
