using System.Globalization;

namespace Zorpa;

public sealed partial class TutorialData : BaseData<TutorialToken>
{
    public int Id { get; private set; }
    public string TutorialType { get; private set; } = "";
    /// <summary>One of the steps that are done in the order of their ids.</summary>
    public bool IsSequence => TutorialType.Equals(TYPE_SEQUENCE, StringComparison.OrdinalIgnoreCase);
    public TutorialInvokeType InvokeType { get; private set; }
    /// <summary>The moment at which a tutorial of the town begins.</summary>
    public string StartCondition { get; private set; } = "";
    /// <summary>The stage it runs in, or in the town the stage that comes next; 0 for any.</summary>
    public int StartStage { get; private set; }
    /// <summary>Has to be done before; 0 for none.</summary>
    public int PreTutorial { get; private set; }
    public string ClearItemId { get; private set; } = "";

    protected override string Key => Id.ToString();

    public override void Parse(TutorialToken token)
    {
        Id = token.tutorial_no;
        TutorialType = token.tutorial_type ?? throw new ColumnException(nameof(token.tutorial_type), "a tutorial needs a type");
        InvokeType = token.location switch
        {
            LOCATION_INGAMEPOPUP => TutorialInvokeType.InGamePopup,
            LOCATION_OUTGAME => TutorialInvokeType.Home,
            LOCATION_INGAMECLEAR => TutorialInvokeType.InGameClear,
            _ => TutorialInvokeType.InGame,
        };
        StartCondition = token.start_condition ?? "";
        StartStage = NumberOr0(token.start_stage);
        PreTutorial = NumberOr0(token.pre_tutorial);
        ClearItemId = token.clear_item_id ?? "";
    }

    private static int NumberOr0(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
