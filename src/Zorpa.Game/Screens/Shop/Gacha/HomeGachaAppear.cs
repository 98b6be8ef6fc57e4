using PB.Enum;

namespace Zorpa;

/// <summary>A new visitor introduces itself.</summary>
[Bundleable("Home_GachaAppear")]
[Later("the scene")]
public class HomeGachaAppear : BaseUI
{
    /// <summary>The last one said that the next will be rare.</summary>
    public static bool RareOneMore { get => Current.IsRareNext; set => Current.IsRareNext = value; }

    /// <summary>Rubies were bought for it.</summary>
    public static bool BuyRuby { get => Current.HasBoughtRuby; set => Current.HasBoughtRuby = value; }

    private static Temptation Current => Host.Current.Service<Temptation>();

    public static void SendGachaBrenix(int eventNo, PBBrenixGachaType type) { }

    public void SetData(int eventNo, string billingId, string characterId, int nextGrade, bool isMaxLevel) { }

    /// <summary>For one that came with a letter.</summary>
    public void SetData(string characterId, bool isMaxLevel) { }

    private sealed class Temptation
    {
        public bool IsRareNext { get; set; }
        public bool HasBoughtRuby { get; set; }
    }
}
