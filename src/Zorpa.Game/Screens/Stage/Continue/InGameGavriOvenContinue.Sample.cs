namespace Zorpa;

public partial class InGameGavriOvenContinue
{
    public static new class Sample
    {
        public static InGameGavriOvenContinue Default() => ContinuePopup.Sample.Open<InGameGavriOvenContinue>();
    }
}
