using System.Collections;

namespace Zorpa;

/// <summary>A tip on a loading cover. Another one follows after a while, or when the player asks for it.</summary>
public sealed class HelpLoading : Component
{
    public const float UpdateTime = 3;

    private const string Change = "Change";

    [Authored] private Image? _helpImage;
    [Authored] private Text? _titleText;
    [Authored] private Text? _descriptionText;
    [Authored] private Button? _nextButton;

    private int _loadingDataNo;
    private Routine? _turns;

    /// <summary>The clip with which the tip appears calls this. Where there is no other tip, the present one stays.</summary>
    public void UpdateNewHelpInfo()
    {
        _turns?.Stop();
        _turns = Run(UpdateInfoCoroutine());
        var stage = AppDirector.Player?.MaxStageNo ?? 1;
        if (MasterData.GetLoadingData(stage, IsNew) is not { } tip) return;
        _loadingDataNo = tip.No;
        _helpImage?.Sprite = QuentaResources.LoadingThumbnail(tip.ResourceId);
        _titleText?.Value = Localizator.ToLocalString(tip.TitleKey);
        _descriptionText?.Value = Localizator.ToLocalString(tip.DescriptionKey);
    }

    public void OnClickNextSceneButton()
    {
        Object.Get<Animator>()?.Play(Change);
        UpdateNewHelpInfo();
    }

    protected override void OnCreated() => _nextButton?.Clicked += OnClickNextSceneButton;

    private IEnumerator UpdateInfoCoroutine()
    {
        yield return Wait.RealSeconds(UpdateTime);
        OnClickNextSceneButton();
    }

    private bool IsNew(LoadingData tip) => tip.No != _loadingDataNo && QuentaResources.LoadingThumbnail(tip.ResourceId) is not null;
}
