using System.Collections;

namespace Zorpa;

/// <summary>
/// Lets sound events be heard by name, and loads their banks when they are first needed: effects, one piece of music at
/// a time, and the air of a place.
/// </summary>
public sealed partial class SoundManager : Singleton<SoundManager>
{
    public const string BGM_HOME = "bgm_home";
    public const string BGM_INTRO_2 = "bgm_intro2";
    public const string BGM_TOWN = "bgm_town";
    public const string BGM_CHARACTER = "bgm_character";
    public const string BGM_GACHA = "bgm_gacha_home";
    public const string BGM_GACHA_READY = "bgm_gacha_ready";
    public const string BGM_GACHA_RUN = "bgm_gacha_run";
    public const string BGM_GACHA_RESULT = "bgm_gacha_result";
    public const string BGM_MISSION = "bgm_mission";
    public const string BGM_INGAME = "bgm_in_nm";
    public const string BGM_INGAME_BOSS_2 = "bgm_ingame_boss_02";
    public const string BGM_INGAME_BOSS_FINAL = "bgm_in_fnboss";
    public const string BGM_TUTORIAL = "bgm_ingame_tutorial";
    public const string BGM_CLEAR_BONUS = "bgm_clear_bonus";
    public const string BGM_CLEAR = "bgm_clear";
    public const string BGM_STAGEFAIL_LOOP = "bgm_stagefail_loop";
    public const string BGM_EVENT_STAGE = "bgm_event_default";
    public const string BGM_CHALLENGE_HOME = "bgm_challenge_home";

    private const string AMB_TOWN = "amb_town";
    private const string RAIN = "ui_continue_popup_rain";

    /// <summary>Music whose name has this belongs to a stage, and begins anew with it.</summary>
    private const string InGame = "bgm_in";

    private static SoundState State => Host.Current.Service<SoundState>();
    private static Sounds Sounds => Host.Current.Sounds;

    public static IEnumerator Init(Action? callback = null)
    {
        yield return Util.Run(InitSound());
        callback?.Invoke();
    }

    /// <summary>Makes sounds ready, or as they were in the beginning.</summary>
    public static IEnumerator InitSound()
    {
        var state = State;
        if (state.IsStarted)
        {
            Sounds.StopAll();
            // Whoever left while it rained hears clear music again.
            Turn(SoundDials.MusicFilter, 0);
            foreach (var bank in state.LoadedBanks.ToArray()) UnLoadBank(bank);
        }
        state.IsStarted = true;
        state.LoadedBanks.Clear();
        foreach (var bank in DefaultBanks) yield return Instance.Run(LoadBank(bank));
        if (!Setting.IsSoundEnable) OffSfx();
        if (!Setting.IsBGMEnable) OffBgm();
        yield return Util.Run(MakeSoundMap(isDownloadPass: true));
    }

    /// <param name="callback">Gets the id that stops the sound; isn't called when nothing is heard.</param>
    public static void PlaySfx(string eventName, Action<uint>? callback = null)
    {
        var state = State;
        state.HasClickSounded = true;
        // Eighty bubbles that land together ask eighty times.
        if (state.WasPosted(eventName, Host.Current.Clock) || !state.Map.TryGetValue(eventName, out var bank)) return;
        Instance?.Run(PlayEffect(bank, eventName, callback: callback));
    }

    public static void PlaySfx(string bankName, string eventName, SceneObject emitter) =>
        Instance?.Run(PlayEffect(bankName, eventName, emitter));

    public static IEnumerator DoPlaySfx(string bankName, string eventName) => PlayEffect(bankName, eventName);

    public static void PlayButtonGlobalDefault() => PlayButton(INT.ui_click_global);

    public static void PlayButtonCancelDefault() => PlayButton(INT.ui_click_cancel);

    public static void PlayCharVoice(string charId, string animName) => PlaySfx($"vc_{charId}_{animName}".ToLowerInvariant());

    /// <summary>Music that already plays goes on undisturbed, except that of a stage, which begins again.</summary>
    public static void PlayBgm(string eventName) => Instance?.Run(PlayMusic(eventName, isReplay: false));

    public static void StopBgm()
    {
        var state = State;
        Sounds.Stop(state.BgmId);
        (state.Bgm, state.BgmId, state.WantedBgm) = ("", 0, "");
    }

    public static void ReplayBgm()
    {
        PlayEnv(State.Env);
        Instance?.Run(PlayMusic(State.Bgm, isReplay: true));
    }

    public static void PlayHomeBgm()
    {
        PlayEnv(AMB_TOWN);
        PlayBgm(BGM_TOWN);
    }

    /// <param name="callback">Gets the id that stops the sound.</param>
    public static void PlayEnv(string eventName, Action<uint>? callback = null)
    {
        State.Env = eventName;
        Instance?.Run(PlayAir(eventName, callback));
    }

    public static void OnBgm() => Turn(SoundDials.MusicVolume, 100);
    public static void OffBgm() => Turn(SoundDials.MusicVolume, 0);
    public static void OnSfx() => Turn(SoundDials.EffectVolume, 100);
    public static void OffSfx() => Turn(SoundDials.EffectVolume, 0);

    /// <summary>While the player wonders whether to go on, it rains, and the music plays behind the rain.</summary>
    public static void OnContinueFilter()
    {
        PlaySfx(RAIN, id => State.RainId = id);
        Turn(SoundDials.MusicFilter, 100);
    }

    public static void OffContinueFilter()
    {
        Sounds.Stop(State.RainId);
        Turn(SoundDials.MusicFilter, 0);
    }

    public static void ClearBanksOnSceneLoad() { }

    /// <summary>A click for which nobody plays a sound gets that of its button.</summary>
    protected override void OnCreated()
    {
        Host.Buttons.Sound = INT.ui_click_global;
        Host.Buttons.Clicked += _ => State.HasClickSounded = false;
        Host.Buttons.Play = sound =>
        {
            if (!State.HasClickSounded) PlaySfx(sound);
        };
    }

    private static void PlayButton(string eventName)
    {
        State.HasClickSounded = true;
        Instance?.Run(DoPlaySfx("global", eventName));
    }

    private static IEnumerator PlayEffect(string bank, string eventName, SceneObject? emitter = null, Action<uint>? callback = null)
    {
        var state = State;
        if (!Setting.IsSoundEnable || !state.IsStarted) yield break;
        if (!state.LoadedBanks.Contains(bank)) yield return Instance.Run(LoadBank(bank));
        if (state.TryPost(eventName, Host.Current.Clock)) Post(eventName, emitter, callback);
    }

    private static IEnumerator PlayMusic(string eventName, bool isReplay)
    {
        var state = State;
        if (!state.IsStarted || !state.Map.TryGetValue(eventName, out var bank)) yield break;
        state.WantedBgm = eventName;
        if (!state.LoadedBanks.Contains(bank)) yield return Instance.Run(LoadBank(bank));
        if (state.WantedBgm != eventName || state.WasPosted(eventName, Host.Current.Clock)) yield break;
        // Else what already plays goes on.
        if (isReplay || eventName.Contains(InGame, StringComparison.Ordinal)) Sounds.Stop(state.BgmId);
        var id = Post(eventName);
        // A bank that can't be read is silent, and leaves no music behind that nobody could stop.
        if (id == 0) Sounds.Stop(state.BgmId);
        (state.Bgm, state.BgmId) = (eventName, id);
    }

    private static IEnumerator PlayAir(string eventName, Action<uint>? callback)
    {
        var state = State;
        if (!state.IsStarted || !state.Map.TryGetValue(eventName, out var bank)) yield break;
        if (!state.LoadedBanks.Contains(bank)) yield return Instance.Run(LoadBank(bank));
        if (!state.WasPosted(eventName, Host.Current.Clock)) Post(eventName, callback: callback);
    }

    private static uint Post(string eventName, SceneObject? emitter = null, Action<uint>? callback = null)
    {
        var id = Sounds.Post(eventName, emitter ?? Instance.Object);
        if (id != 0) callback?.Invoke(id);
        return id;
    }

    /// <summary>For what the manager plays, which is everything but what others post on objects of their own.</summary>
    private static void Turn(string dial, float value)
    {
        if (Instance is { } manager) Sounds.Set(dial, value, manager.Object);
    }
}
