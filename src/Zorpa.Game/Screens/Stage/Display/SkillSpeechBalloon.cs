namespace Zorpa;

/// <summary>One short line of the visitor on the shooter. It goes by itself.</summary>
public class SkillSpeechBalloon : BaseSceneObject
{
    private const float SHOW_TIME = 2;

    [Authored] private Text _messageTxt = null!;

    private Routine? _waitCycle;

    public void ShowMessage(string text)
    {
        _messageTxt.Value = text;
        Active();
        ResizeUi();
        DelayHide();
    }

    /// <summary>As wide as its words.</summary>
    public void ResizeUi()
    {
        Object.Area?.Rebuild();
        PlayAnimation("Default");
    }

    public void DelayHide()
    {
        _waitCycle?.Stop();
        _waitCycle = Run(Util.Delay(Deactive, SHOW_TIME));
    }
}
