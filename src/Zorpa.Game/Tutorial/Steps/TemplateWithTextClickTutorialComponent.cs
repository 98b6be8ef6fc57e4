namespace Zorpa;

/// <summary>Words beside a thing that is new.</summary>
public sealed class TemplateWithTextClickTutorialComponent : TemplateClickTutorialComponent
{
    protected override void Prepare(TutorialTemplate template) =>
        (template as TutorialTemplateWithText)?.SetText(Localizator.ToLocalString(MessageTag));
}
