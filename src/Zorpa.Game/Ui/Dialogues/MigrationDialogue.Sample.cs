/*
 * Offers 30 rubies for linking, with the OK button hidden by false.
 */
namespace Zorpa;

public sealed partial class MigrationDialogue
{
    public static new class Sample
    {
        public static MigrationDialogue Default() => SampleGame.Say<MigrationDialogue>(
            "reward", "ruby", "rewardCount", 30, "dscription", "#ui_friends_guest_msg2", "hideOkButton", false);
    }
}
