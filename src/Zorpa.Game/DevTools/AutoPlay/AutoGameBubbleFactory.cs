namespace Zorpa;

/// <summary>Brings the same colours in every run.</summary>
public class AutoGameBubbleFactory : BubbleFactory
{
    private const int FIXED_RANDOM_SEED = 100;

    private readonly Random _random = new(FIXED_RANDOM_SEED);

    public override BubbleID GetRandBubbleID() => DrawFrom(GetAllBubbleHashs());

    /// <summary>Draws once more when nothing is left, so that runs that differ in this go apart in all that follows.</summary>
    public override BubbleID GetBubbleHashExcept(IEnumerable<BubbleID> exceptHashList)
    {
        var all = GetAllBubbleHashs();
        var rest = all.FindAll(colour => !exceptHashList.Contains(colour));
        var index = _random.Next(rest.Count);
        return rest.Count > 0 ? rest[index] : DrawFrom(all);
    }

    protected override void ShuffleBag(List<BubbleID> bag) => bag.Shuffle(new Random(FIXED_RANDOM_SEED));

    private BubbleID DrawFrom(List<BubbleID> colours) => colours[_random.Next(colours.Count)];
}
