/*
 * Shows the choice between device and account with fixed counts, once under each account title.
 */
namespace Zorpa;

public sealed partial class DataMigrationDialogue
{
    public static new class Sample
    {
        public static DataMigrationDialogue Default() => Open(isVessaAccount: true);

        public static DataMigrationDialogue Facebook() => Open(isVessaAccount: false);

        /// <summary>
        /// Some counts are int and some long, as the dialogue reads them untyped and prints both.
        /// </summary>
        private static DataMigrationDialogue Open(bool isVessaAccount) => SampleGame.Say<DataMigrationDialogue>(
            "deviceStageNo", 128, "deviceCoin", 1_234_567L, "deviceRuby", 9_999L, "accountStageNo", 24, "accountCoin", 2450,
            "accountRuby", 180, "isVessaAccount", isVessaAccount);
    }
}
