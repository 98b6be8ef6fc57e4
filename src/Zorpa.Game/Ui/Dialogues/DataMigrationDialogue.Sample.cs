using static Zorpa.DialogueHash;

namespace Zorpa;

public sealed partial class DataMigrationDialogue
{
    public static new class Sample
    {
        public static DataMigrationDialogue Default() => Open(isVessaAccount: true);

        public static DataMigrationDialogue Facebook() => Open(isVessaAccount: false);

        private static DataMigrationDialogue Open(bool isVessaAccount) => SampleGame.Say<DataMigrationDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_DEVICE_STAGE_NO, 128,
            DIALOGUE_TABLE_KEY_DEVICE_COIN, 1_234_567L,
            DIALOGUE_TABLE_KEY_DEVICE_RUBY, 9_999L,
            DIALOGUE_TABLE_KEY_ACCOUNT_STAGE_NO, 24,
            DIALOGUE_TABLE_KEY_ACCOUNT_COIN, 2450,
            DIALOGUE_TABLE_KEY_ACCOUNT_RUBY, 180,
            DIALOGUE_TABLE_KEY_IS_VESSA_ACCOUNT, isVessaAccount));
    }
}
