namespace Zorpa;

/// <summary>Whether the stage has brought a photo of a set whose present is a costume.</summary>
public sealed class PhotoCostumeExistTutorialComponent : TutorialComponent
{
    public override bool IsConditionSatisfied(Pos3? touched) =>
        RewardStorage.GetRewardId(ItemType.PHOTO) is { } id && MasterData.GetPhotoList(id) is { } photo
        && MasterData.GetPhotoSet(photo.SetNo) is { } set && MasterData.ExistCharacter(set.RewardId);
}
