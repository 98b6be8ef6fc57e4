/*
 * Plays one of two hatching animations with a cracking sound, and closes itself after a fixed time
 * or when the skip button is clicked. Get keeps the callback and starts the delay; both ways out
 * meet in Complete, which closes the scene before it runs the callback.
 */
namespace Zorpa;

/// <summary>An egg hatches, before the player sees who came.</summary>
[Bundleable("Home_GachaGet")]
public sealed partial class HomeGachaGet : BaseUI
{
    private const string NORMAL_ANIM_NAME = "Default";
    private const string PREMIUM_CHANGE_ANIM_NAME = "Default2";
    private const float GET_ANIM_TIME = 3.533f;

    [Authored] private Animator _normalAnim = null!;

    /// <summary>It plays by itself.</summary>
    [Authored] private Animator _premiumAnim = null!;

    [Authored] private Button _skip = null!;

    private Action? _callback;
    private uint _envSound;

    /// <param name="callback">Goes on where this ends, in white, also when the player skips it.</param>
    public void Get(GachaActionType type, Action? callback)
    {
        _callback = callback;
        // A PremiumEgg gets the special sound here, but uses the normal animator below, where it
        // plays Default2 instead of Default.
        SoundManager.PlaySfx(type == GachaActionType.NormalSilver ? "gacha_crack_normal" : "gacha_crack_special");
        var isNormal = type is GachaActionType.NormalSilver or GachaActionType.PremiumEgg;
        (_normalAnim.Object.IsActive, _premiumAnim.Object.IsActive) = (isNormal, !isNormal);
        _normalAnim.Play(type == GachaActionType.PremiumEgg ? PREMIUM_CHANGE_ANIM_NAME : NORMAL_ANIM_NAME);
        DelayedAction(Complete, GET_ANIM_TIME);
    }

    public void Complete()
    {
        UIManager.Close(this);
        _callback?.Invoke();
    }

    public void Skip() => Complete();

    protected override void OnInit() => _skip.Clicked += Skip;

    /// <summary>
    /// The id comes through a callback and is kept, because OnClose needs it to stop this sound.
    /// </summary>
    protected override void OnShow() => SoundManager.PlayEnv("amb_gacha_spaceship", id => _envSound = id);

    protected override void OnClose() => Host.Sounds.Stop(_envSound);
}
