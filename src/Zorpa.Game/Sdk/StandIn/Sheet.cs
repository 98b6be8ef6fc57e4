namespace Zorpa.Sdk;

/// <summary>A question of the platform's own, above the game with all its covers.</summary>
internal sealed class Sheet : Component
{
    [Authored] private Text _title = null!;
    [Authored] private Text _words = null!;
    [Authored] private SceneObject _choices = null!;
    [Authored] private SceneObject _close = null!;

    /// <summary>For calls on any thread. The number of the choice, or null when the player wants none of them.</summary>
    public static Task<int?> Ask(string title, string words, params IEnumerable<string> choices)
    {
        string[] all = [.. choices];
        return Turn.Ask<int?>(answer => Show(title, words, all, answer));
    }

    private static void Show(string title, string words, string[] choices, Action<int?> answer)
    {
        if (QuentaResources.GetAssetInstance<Sheet>("platform", "sheet") is not { } sheet)
        {
            answer(null);
            return;
        }
        (sheet._title.Value, sheet._words.Value) = (Localizator.ToLocalString(title), Localizator.ToLocalString(words));
        for (var i = 0; i < choices.Length; i++)
        {
            var choice = i;
            var button = QuentaResources.GetAssetInstance<SceneObject>("platform", "choice")!;
            button.SetParent(sheet._choices, keepWorld: false);
            button.Find<Text>()!.Value = choices[i];
            button.Find<Button>()!.Clicked += () => sheet.Close(() => answer(choice));
        }
        sheet._close.Find<Button>()!.Clicked += () => sheet.Close(() => answer(null));
    }

    private void Close(Action tell)
    {
        Object.Destroy();
        tell();
    }
}
