namespace Zorpa;

public sealed partial class HomeTownNotice
{
    public static class Sample
    {
        public static HomeTownNotice Default() => SampleGame.Show<HomeTownNotice>(notice => notice.SetZoneOpen());
    }
}
