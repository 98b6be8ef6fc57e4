namespace Zorpa;

public sealed partial class HomeBtnStage
{
    public static class Sample
    {
        /// <summary>All stages are won.</summary>
        public static HomeBtnStage Challenge() => SampleGame.Show<HomeBtnStage>(button => button.SetExtraEntry());

        /// <summary>A part of the town waits to be opened.</summary>
        public static HomeBtnStage NextZone() => SampleGame.Show<HomeBtnStage>(button =>
        {
            button.SetNextZoneOpen();
            button.ActiveArrow();
        });

        public static HomeBtnStage Oven() =>
            SampleGame.Show<HomeBtnStage>(button => button._gavriOvenIcon.IsActive = button._eventTag.IsActive = true);
    }
}
