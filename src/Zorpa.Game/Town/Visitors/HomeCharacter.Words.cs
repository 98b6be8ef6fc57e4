namespace Zorpa;

// What it says, and the signs above its head: never more than one.
public sealed partial class HomeCharacter
{
    private const string EmotionBalloonName = "EmojiSpeechBalloon", StoryRewardName = "FX_Sucessphoto";
    private const string STORY_EMOTION_NAME = "emoji_story", CharacterEmotion = "emoji_";

    private HomeSpeechBalloon? _speechBalloon;
    private HomeHintSpeechBalloon? _hintSpeechBalloon;
    private HomeEmotionBalloon? _emotionBalloon;
    private EffectIdentifier? _storyRewardFx;
    private bool _lockBalloon;

    public bool IsActiveSpeechBalloon => IsShown(_speechBalloon) || IsShown(_hintSpeechBalloon);

    public void ShowSpeech(string message, float time) => Say(GetSpeechBalloon(), message, time);

    public void ShowHintSpeech(string message, float time) => Say(GetHintSpeechBalloon(), message, time);

    /// <param name="emotion">A picture of art/textballoon.</param>
    public void ShowEmotion(string emotion)
    {
        if (_lockBalloon) return;
        HideBalloons();
        GetEmotionBalloon()?.Show(emotion);
        SetBalloonCollider();
    }

    public void ShowStoryReward()
    {
        if (_lockBalloon) return;
        HideBalloons();
        AttachStoryRewardBalloon();
        SetBalloonCollider();
    }

    /// <summary>A photo waits to be fetched.</summary>
    public void AttachStoryRewardBalloon()
    {
        if (!_storyRewardFx.Exists()) _storyRewardFx = PutOverHead(StoryRewardName);
        _storyRewardFx.Object.IsActive = true;
    }

    /// <summary>What shows the mission of whoever has one.</summary>
    public void ShowMissionEmotion()
    {
        if (HasDecoMission)
        {
            if (MasterData.GetSpotType(CurrentDecoMission?.SpotType ?? "") is { } type) ShowEmotion(type.ResourceId);
        }
        else if (HasCharacterMission) ShowEmotion(CharacterEmotion + CurrentCharacterMissionToCharGroupId);
        else if (HasStoryMission) ShowEmotion(STORY_EMOTION_NAME);
        else if (HasStoryReward) ShowStoryReward();
    }

    public void HideBalloons()
    {
        if (!UIManager.HasInstance || CharacterId == "") return;
        _hintSpeechBalloon?.DeActive();
        _speechBalloon?.DeActive();
        if (_emotionBalloon.Exists()) _emotionBalloon.Hide();
        if (_storyRewardFx.Exists()) _storyRewardFx.Object.IsActive = false;
        SetNormalCollider();
    }

    /// <summary>Nothing above its head until <see cref="UnlockBalloon"/>.</summary>
    public void LockBalloon()
    {
        _lockBalloon = true;
        HideBalloons();
    }

    public void UnlockBalloon()
    {
        _lockBalloon = false;
        ShowMissionEmotion();
    }

    /// <summary>Null only where there are no screens.</summary>
    public HomeSpeechBalloon? GetSpeechBalloon() => _speechBalloon = Take(_speechBalloon, BalloonType.Speech);

    public HomeHintSpeechBalloon? GetHintSpeechBalloon() => _hintSpeechBalloon = Take(_hintSpeechBalloon, BalloonType.HintSpeech);

    /// <summary>Null only where there are no effects.</summary>
    public HomeEmotionBalloon? GetEmotionBalloon()
    {
        if (!_emotionBalloon.Exists()) _emotionBalloon = PutOverHead(EmotionBalloonName).Object.Get<HomeEmotionBalloon>();
        return _emotionBalloon;
    }

    /// <summary>For lessons, which point at what it says.</summary>
    public SceneObject GetSpeechBalloonObj() => _speechBalloon!.Object;

    /// <summary>Above the dark of a lesson.</summary>
    public void SetTutorialLayerEmoticon() => _emotionBalloon?.SetTutorialLayerSort();

    public void RevertTutorialLayerEmoticon() => _emotionBalloon?.RevertTutorialLayerSort();

    /// <summary>A finger may touch what hangs above its head, too.</summary>
    public void SetBalloonCollider() => _body.SetBalloonCollider();

    public void SetNormalCollider() => _body.SetNormalCollider();

    /// <summary>Nobody can touch the balloon.</summary>
    public void DeActiveBalloonCollider() => _body.DeActiveBalloonCollider();

    private static bool IsShown(BaseBalloon? balloon) => balloon.Exists() && balloon.Object.IsActive;

    private void Say(TalkingBalloon? balloon, string message, float time)
    {
        if (_lockBalloon) return;
        HideBalloons();
        if (!balloon.Exists()) return;
        balloon.Show(message, time);
        SetBalloonCollider();
    }

    /// <summary>It stays with this visitor for as long as there are screens.</summary>
    private T? Take<T>(T? balloon, BalloonType type) where T : BaseBalloon
    {
        if (balloon.Exists()) return balloon;
        balloon = UIManager.InstantiateBalloon(type, Object, _body.GetHudOffset()) as T;
        balloon?.Hidden += () =>
        {
            if (_body.CurrentCollider is { IsEnabled: true }) SetNormalCollider();
        };
        return balloon;
    }

    private EffectIdentifier PutOverHead(string name)
    {
        var effect = EffectFactory.Instance.InstantiateEffectIndependent(name);
        effect.Attach(Object, _body.GetHudOffset());
        return effect;
    }
}
