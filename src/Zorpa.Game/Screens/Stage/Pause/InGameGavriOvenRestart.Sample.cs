/*
 * Opens the warning in both its forms, before a restart and before the town, with a callback that
 * does nothing.
 */
namespace Zorpa;

public partial class InGameGavriOvenRestart
{
    public static class Sample
    {
        public static InGameGavriOvenRestart Default() => Open(isTown: false);

        public static InGameGavriOvenRestart Town() => Open(isTown: true);

        private static InGameGavriOvenRestart Open(bool isTown) =>
            SampleGame.Show<InGameGavriOvenRestart>(warning => warning.ShowPopup(isTown, static () => { }));
    }
}
