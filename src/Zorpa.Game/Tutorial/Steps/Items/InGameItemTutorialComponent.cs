using System.Collections;

namespace Zorpa;

/// <summary>The player uses an item as the lesson says, and has one less of it then.</summary>
public abstract class InGameItemTutorialComponent : TemplateClickTutorialComponent
{
    private TutorialView? _view;
    private bool _isInUse;

    [Authored] public string ItemId { get; set; } = "";

    public sealed override bool IsPossible => _isInUse || CanBeUsed;

    /// <summary>The stage has what the item is to be used on.</summary>
    protected abstract bool CanBeUsed { get; }

    public override void Init(TutorialView? view)
    {
        _view = view;
        base.Init(view);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        if (_view is not { } view) yield break;
        _isInUse = true;
        Game.Shooter.TurnOnTouch();
        view.RemoveTemplate();
        view.DisableTouch();
        UIManager.EnableTouchCanvasGroup();
        var use = Use(view);
        if (use is not null)
        {
            Game.Tell(ChoiceType.Item, ItemId);
            yield return use;
            AppDirector.Player?.Inventory.UseItem(ItemId, 1);
            UIManager.GetUI<InGameItem>()?.Invalidate();
        }
        view.EnableTouch();
        view.HideSpeech();
        view.HideDimmed();
        view.HideArrow();
    }

    /// <summary>Null when the stage has no such item, and nothing is used up.</summary>
    protected abstract IEnumerator? Use(TutorialView view);

    protected override void Prepare(TutorialTemplate template) =>
        (template as TutorialTemplateInGameItem)?.SetText($"{AppDirector.Player?.Inventory.GetItem(ItemId) ?? 0}");
}
