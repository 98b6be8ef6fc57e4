using System.Numerics;

namespace Zorpa;

/// <summary>Says something short, or shows what the player just received, and goes by itself.</summary>
[Bundleable("Home_UIMessage")]
public sealed partial class HomeUIMessage : BaseUI
{
    private const float GoodsEffectDelayTime = 0.3f;
    private const int MostChurros = 999, MostCoins = 99_999, MostRubies = 99_999;

    [Authored] private Text _messageText = null!;
    [Authored] private SceneObject _rewardTextGroup = null!;

    /// <summary>Churros, coins and rubies.</summary>
    [Authored] private List<HomeUIMessageRewardText> _rewardTextList = [];

    /// <summary>Each stands between two of the goods.</summary>
    [Authored] private List<SceneObject> _separatorList = [];

    /// <summary>A key or ready words.</summary>
    public void SetText(string message)
    {
        Clear(isReward: false);
        _messageText.Value = Localizator.ToLocalString(message);
    }

    /// <summary>Everything also flies to its counter above the town.</summary>
    public void SetReward(RewardMessageInfo reward)
    {
        Clear(isReward: true);
        var topBar = UIManager.GetUI<HomeTopBar>();
        var isFirst = true;
        Show(0, reward.ChurrosItemData, Math.Min(reward.ChurrosCount, MostChurros), origin => topBar?.PlayAddChurros(origin));
        Show(1, reward.CoinItemData, Math.Min(reward.CoinCount, MostCoins), origin => topBar?.PlayAddCoin(origin));
        Show(2, reward.RubyItemData, Math.Min(reward.RubyCount, MostRubies), origin => topBar?.PlayAddRuby(origin));
        _rewardTextGroup.Area!.Rebuild();

        void Show(int place, ItemData? item, int count, Action<Vector3> fly)
        {
            if (count <= 0 || place >= _rewardTextList.Count) return;
            if (!isFirst && place <= _separatorList.Count) _separatorList[place - 1].IsActive = true;
            isFirst = false;
            var row = _rewardTextList[place];
            row.Object.IsActive = true;
            row.SetReward(item, count);
            DelayedAction(() => fly(row.IconPivot), GoodsEffectDelayTime);
        }
    }

    /// <summary>It stays as long as its clip takes, which begins again when another message comes meanwhile.</summary>
    protected override void OnShow()
    {
        PlayAnimation("Appear");
        CloseAfter(GetCurrentAnimationTime());
    }

    private void Clear(bool isReward)
    {
        _messageText.Object.IsActive = !isReward;
        _rewardTextGroup.IsActive = isReward;
        foreach (var row in _rewardTextList) row.Object.IsActive = false;
        foreach (var separator in _separatorList) separator.IsActive = false;
    }

    public readonly record struct RewardMessageInfo
    {
        public ItemData? ChurrosItemData { get; init; }
        public int ChurrosCount { get; init; }
        public ItemData? CoinItemData { get; init; }
        public int CoinCount { get; init; }
        public ItemData? RubyItemData { get; init; }
        public int RubyCount { get; init; }
    }
}
