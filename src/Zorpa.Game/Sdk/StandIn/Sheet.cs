namespace Zorpa.Sdk;

/// <summary>A question of the platform's own, above the game with all its covers.</summary>
public sealed partial class Sheet : Component
{
    /// <summary>Leaves room for the words above, and shows half a choice more where there are too many.</summary>
    private const float MostHeight = 632;

    [Authored] private Text _title = null!;
    [Authored] private Text _words = null!;
    [Authored] private Area _choices = null!;
    [Authored] private LayoutItem _view = null!;
    [Authored] private SceneObject _close = null!;

    private Action<int?>? _answer;

    /// <summary>For calls on any thread. The number of the choice, or null when the player wants none of them.</summary>
    internal static Task<int?> Ask(string title, string words, params IEnumerable<SheetChoice> choices)
    {
        SheetChoice[] all = [.. choices];
        return Turn.Ask<int?>(answer =>
        {
            if (Show(title, words, all) is { } sheet) sheet._answer = answer;
            else answer(null);
        });
    }

    protected override void OnCreated() => _close.Find<Button>()!.Clicked += Cancel;

    protected override void OnUpdate()
    {
        // The key is about the sheet alone, whatever lies below it.
        UIManager.BackButtonOnClicked();
        if (Host.Touches.WasBackPressed) Cancel();
    }

    /// <summary>Whoever asked waits for an answer, whatever took the sheet away.</summary>
    protected override void OnDestroyed() => _answer?.Invoke(null);

    private static Sheet? Show(string title, string words, IReadOnlyList<SheetChoice> choices)
    {
        if (QuentaResources.GetAssetInstance<Sheet>("platform", "sheet") is not { } sheet) return null;
        sheet._title.Value = Localizator.ToLocalString(title);
        sheet._words.Value = string.Join('\n', words.Split('\n').Select(Localizator.ToLocalString));
        sheet._words.Object.IsActive = words != "";
        for (var i = 0; i < choices.Count; i++) sheet.Add(choices[i], i);
        sheet._choices.Rebuild();
        sheet._view.Preferred = new(0, Math.Min(sheet._choices.Size.Y, MostHeight));
        return sheet;
    }

    private void Add(SheetChoice choice, int number)
    {
        var button = QuentaResources.GetAssetInstance<SceneObject>("platform", choice.Picture == "" ? "choice" : "choice_person")!;
        button.SetParent(_choices.Object, keepWorld: false);
        button.Find<Text>()!.Value = Localizator.ToLocalString(choice.Text);
        if (choice.Picture != "") button.FindNamed("Picture")!.Need<Image>().Sprite = Host.Assets.Find<Sprite>(choice.Picture);
        button.Find<Button>()!.Clicked += () => Close(number);
    }

    private void Cancel()
    {
        SoundManager.PlayButtonCancelDefault();
        Close(null);
    }

    private void Close(int? choice)
    {
        _answer?.Invoke(choice);
        Object.Destroy();
    }
}
