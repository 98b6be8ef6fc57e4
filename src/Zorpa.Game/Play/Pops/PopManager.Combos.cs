namespace Zorpa;

// Pops that follow one another in a turn, and the praise for many bubbles.
public partial class PopManager : IGameEventListener
{
    public const int COMBO_TEXT_SHOW_START_COUNT = 2;

    private const int LoudestCombo = 10;
    private const float PraiseTime = 1.5f;

    private ComboText? _comboText;
    private int _currentComboCount;
    private int _preComboCount;

    /// <summary>Of this turn or skill.</summary>
    public int ComboCount
    {
        get => _currentComboCount;
        set
        {
            _currentComboCount = value;
            UpdateComboCount();
        }
    }

    /// <summary>Something popped since the bubbles last flowed.</summary>
    public bool IsUnderPop => ComboCount > _preComboCount;

    public void OnGameWin() => _comboText?.Deactive();

    protected virtual void UpdateCombo(BubblePopInfo info)
    {
        if (info.IsComboPass || !info.HasComboBubbles) return;
        ComboCount++;
        if (ComboCount >= COMBO_TEXT_SHOW_START_COUNT) SoundManager.PlaySfx(ComboSound(ComboCount));
    }

    protected virtual void UpdateComboCount()
    {
        if (ComboCount >= COMBO_TEXT_SHOW_START_COUNT && _comboText.Exists()) _comboText.ComboCount = ComboCount.ToStaticString();
    }

    /// <summary>Praises a turn in which a large part of the board popped.</summary>
    protected virtual void PlayPopFeedback()
    {
        var cells = Game.Grid.GetCellCount();
        var percent = cells == 0 ? 0 : _popResults.Values.Sum() * 100 / cells;
        if (percent < Game.GOOD_GRADE) return;
        if (percent > Game.WOW_GRADE)
        {
            Praise("Wow");
            UIManager.ShowUI<StageTextComboSideEffect>()?.CloseAfter(PraiseTime);
        }
        else Praise(percent > Game.GREAT_GRADE ? "Great" : "Good");
    }

    /// <summary>The first combo that is heard is the loudest; then they climb.</summary>
    private static string ComboSound(int count) => $"combo_{(count == COMBO_TEXT_SHOW_START_COUNT ? LoudestCombo : Math.Min(count, LoudestCombo))}";

    private void Praise(string word)
    {
        _comboText?.Praise(word);
        SoundManager.PlaySfx($"vc_ui_{word.ToLowerInvariant()}");
    }

    private void ResetCombos() => ComboCount = _preComboCount = 0;
}
