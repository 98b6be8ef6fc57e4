namespace Zorpa;

/// <summary>Lists where a shot would pop something, and what. The wheel moves the list, and a tap leads to a larger panel.</summary>
public sealed class InGameDebug : Overlay
{
    private static readonly PixelRect MiniRect = new(1, 1, 180, 180);
    private static readonly PixelRect BigRect = new(1, 1, 540, 540);
    private static readonly PixelRect Search = new(8, 8, 484, 48);

    private bool _isMiniMode = true;
    private float _seen;
    private float _scroll;
    private string _searchingText = "";

    protected override void Draw()
    {
        if (_isMiniMode) DrawMiniPanel();
        else DrawBigPanel();
    }

    private void DrawMiniPanel()
    {
        Panel(new PixelRect(1, 1, 180, 250), () =>
            _seen = Scroll(new PixelRect(0, 4, 180, 242), _seen, () => Label(new PixelRect(4, 0, 176, 0), ListMatches())));
        if (IsReleasedIn(MiniRect)) _isMiniMode = false;
    }

    private void DrawBigPanel()
    {
        var isTyping = false;
        Panel(new PixelRect(1, 1, 500, 500), () =>
        {
            _searchingText = Field(Search, _searchingText);
            isTyping = IsReleasedIn(Search);
            _scroll = Scroll(new PixelRect(8, 64, 484, 428), _scroll, () => { });
        });
        // The tap that begins to type is no tap on the panel.
        if (!isTyping && IsReleasedIn(BigRect)) _isMiniMode = true;
    }

    private static string ListMatches() => string.Concat(
        from cell in Game.Grid.GetCellList()
        let match = cell.FindMaxAroundMatch()
        where match?.Count >= Game.MINIMUM_SPECIAL_MATCH_COUNT
        select $"{cell.Pos3.ToKey()} / {match.BubbleID?.BubbleIdStr} / {match.Count}\n");
}
