namespace Zorpa;

/// <summary>Words beside an item that the player just got. They go with it, so one tap is enough for both.</summary>
public sealed class NewItemSpeechTutorialComponent : TutorialComponent
{
    public NewItemSpeechTutorialComponent() => IsBoxColliderBlock = true;

    public override bool IsDone => !UIManager.IsActivated<HomeNewItemPopup>();
}
