/*
 * Makes the gauge visible by switching _gauge on directly; Off then plays the state that
 * RenewDefaultAnim picks during a skill exception.
 */
namespace Zorpa;

public partial class CharacterSkillGauge
{
    public static class Sample
    {
        public static CharacterSkillGauge Default() => SampleGame.Show<CharacterSkillGauge>(gauge => gauge._gauge.IsActive = true);

        public static CharacterSkillGauge Off()
        {
            var gauge = Default();
            gauge.PlayAnimation("Default_Off");
            return gauge;
        }
    }
}
