using PB.Stage;

namespace Zorpa;

public partial class Game
{
    private PBStageBalance _copiedBalance = null!;
    private int _blocks;

    public static InGameBalanceSupporter BalanceSupporter { get => Instance._balanceSupporter; set => Instance._balanceSupporter = value; }

    /// <summary>Percent of the turns whose refill brings a ready pattern.</summary>
    public static int BEST_PICK_PER => Instance._blocks > 0 ? 0 : Instance._copiedBalance.BestPickPer;

    /// <summary>Percent of the new bubbles that are chosen so that they don't pop by themselves.</summary>
    public static int COMBO_BLOCK_PER => Instance._blocks > 0 ? 100 : Instance._copiedBalance.ComboBlockPer;

    /// <summary>After so many pops in a row, each of them is.</summary>
    public static int MAX_COMBO_COUNT => Instance._copiedBalance.MaxComboCount;

    public static int BEST_SHOOTING_BALL_PER => Instance._copiedBalance.BestBallPer;

    private InGameBalanceSupporter _balanceSupporter = null!;

    /// <summary>Not through the static member: the screens that close now must not take this for a game already.</summary>
    protected void PrepareBalance()
    {
        _balanceSupporter = Util.GetSingletoneComponent<InGameBalanceSupporter>();
        _balanceSupporter.DefaultBalanceFactor = new InGameBalanceFactor();
    }

    /// <summary>From here on new bubbles bring no pops of their own. Blocks nest: each needs its restore.</summary>
    public static void BlockPopBalanceInfo()
    {
        Instance._blocks++;
        BalanceSupporter.BlockAll = true;
    }

    public static void RestorePopBalanceInfo()
    {
        var game = Instance;
        if (game._blocks > 0) game._blocks--;
        BalanceSupporter.BlockAll = game._blocks > 0;
    }
}
