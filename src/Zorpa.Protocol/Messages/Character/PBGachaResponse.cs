using Zorpa;

namespace PB.Character;

public sealed partial class PBGachaResponse : Message
{
    /// <summary>The next draw brings one of the two best grades, so its offer is dressed up.</summary>
    public bool NextIsRare() => NextGachaGrade is 2 or 3;
}
