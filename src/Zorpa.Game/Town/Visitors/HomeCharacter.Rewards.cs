using System.Collections;
using System.Numerics;
using PB.Enum;
using PB.Mission;

namespace Zorpa;

// It thanks the player for what it asked for: a big heart pops, and hearts fly into the gauge.
public sealed partial class HomeCharacter
{
    private const string MISSION_HEART_FX_NAME = "FX_EXP_heart", SadFx = "FX_Sad";
    private const float MISSION_HEART_FX_TIME = 3;

    /// <summary>The server has heard that the wish came true.</summary>
    /// <param name="isRight">A story was remembered well.</param>
    /// <returns>False when nothing is to be seen, because the player has left the town and come back meanwhile.</returns>
    public bool OnMissionCompleted(PBUserMission mission, HeartGain hearts, bool isRight)
    {
        if (_currentMission?.Seq != mission.Seq) return false;
        _currentMission = null;
        if (!IsTalking)
        {
            HideBalloons();
            return false;
        }
        _thanks = mission.MissionType switch
        {
            PBMissionType.Deco => EnjoyDeco(hearts),
            PBMissionType.Character => GetMissionReward(hearts, _contactCharacter!.OnCharacterMissionHeart),
            _ when isRight => GetMissionReward(hearts, () => OnStoryMissionHeart(mission.MissionNo)),
            _ => null,
        };
        if (_thanks is null) EndInteraction();
        return true;
    }

    public void OnStoryRewardCompleted(PBUserMission mission, string photoId)
    {
        if (_currentMission?.Seq == mission.Seq) EndMission();
        UIManager.ShowUI<SNSLoading>()?.SetPhotoId(photoId);
    }

    /// <summary>The player has remembered everything. The big heart says it all.</summary>
    public void OnTrueAnswer() { }

    public void OnFalseAnswer() => PlayFx(SadFx);

    /// <summary>It says first what it thinks of the place, unless the player has read that.</summary>
    private IEnumerator EnjoyDeco(HeartGain hearts)
    {
        yield return Wait.Until(() => CharacterInteractionFsmComponent.CharacterInteractionSkip || !IsActiveSpeechBalloon);
        HideBalloons();
        yield return GetMissionReward(hearts, () => HomeTownManager.GetActor<DecoActor>(_contactDecoId)?.ShowBigHeart() ?? default);
    }

    private IEnumerator GetMissionReward(HeartGain hearts, Func<Vector3> showBigHeart)
    {
        UIManager.GetUI<HomeInteractionGuide>()?.HideHint();
        var bigHeartPos = showBigHeart();
        StopFsm();
        SoundManager.PlaySfx("event_friends_heart");
        PlayFx(MISSION_HEART_FX_NAME);
        SoundManager.PlaySfx("event_friends_success");
        if (UIManager.GetUI<HomeHeartButton>() is not { } gauge) yield break;
        var isOver = false;
        gauge.OnMissionReward(
            bigHeartPos, hearts.StartHeart, hearts.EndHeart, hearts.StartHeartLevel, hearts.LevelUpRewards, () => isOver = true);
        yield return Wait.Until(() => isOver);
        Home.SuddenlyTutorial?.CheckAndStartTutorialOnFriendNessMissionStart();
    }

    private Vector3 OnCharacterMissionHeart() => ShowBigHeart(_body.CharacterData?.Heart ?? 0, () =>
    {
        ShowMissionEmotion();
        ChangeFsmState(FsmState.MOVE_TO_OPPOSITE);
    });

    private Vector3 OnStoryMissionHeart(int missionNo)
    {
        UIManager.GetUI<HomeStoryChoice>()?.Hide();
        UIManager.ShowUI<HomeHeartButton>();
        var photo = MasterData.GetPhotoList(MasterData.GetMissionStory(missionNo)?.PhotoId ?? "");
        return ShowBigHeart(photo?.Heart ?? 0, ShowMissionEmotion);
    }

    /// <summary>Tells where in the world the heart is.</summary>
    private Vector3 ShowBigHeart(int gain, Action gone)
    {
        HideBalloons();
        if (GetEmotionBalloon() is not { } balloon) return default;
        balloon.ShowBigHeart(gain, () =>
        {
            if (this.Exists() && Object.IsActive) gone();
        });
        return balloon.BigHeartPos;
    }

    private void PlayFx(string name)
    {
        var effect = EffectFactory.Instance.InstantiateEffect(name);
        effect.Attach(Object);
        effect.SimulateNCollect(MISSION_HEART_FX_TIME);
    }
}
