using PB.Event;

namespace Zorpa;

public partial class HomeGavriOven
{
    /// <summary>Something that comes along to the next stage; it shines while it is fresh.</summary>
    public sealed class RewardShelfItem : Component
    {
        [Authored] private Image _rewardIcon = null!;
        [Authored] private SceneObject _backLight = null!;

        public void Show(PBVictoryEventReward? reward, bool isFresh)
        {
            Object.IsActive = reward is not null;
            if (reward is null) return;
            _rewardIcon.Sprite = QuentaResources.Thumbnail(reward.ItemId, 1);
            _rewardIcon.Tint = Colour.White with { A = isFresh ? 1 : 0.5f };
            _backLight.IsActive = isFresh;
        }
    }
}
