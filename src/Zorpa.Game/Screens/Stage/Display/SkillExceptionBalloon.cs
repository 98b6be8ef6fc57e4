namespace Zorpa;

/// <summary>The visitor on the shooter says why its skill can't help now.</summary>
[Bundleable("Ingame_SkillExceptionBalloon")]
public partial class SkillExceptionBalloon : BaseUI
{
    private const float WAIT_TIME = 1;

    /// <summary>Put at the visitor's head.</summary>
    [Authored] private SceneObject _mainTran = null!;

    [Authored] private Text _mainTxt = null!;
    [Authored] private Button _bgButton = null!;

    public void ShowBalloon(string characterId)
    {
        _mainTxt.Value = Localizator.ToLocalString($"#{characterId}_fail");
        var body = Game.Character.GetBody();
        _mainTran.Transform.SetWorldPositionY((body.Transform.Position + body.GetHudOffset()).Y);
        CloseAfter(WAIT_TIME);
    }

    public void OnClickBg() => UIManager.Close(this);

    protected override void OnInit() => _bgButton.Clicked += OnClickBg;
}
