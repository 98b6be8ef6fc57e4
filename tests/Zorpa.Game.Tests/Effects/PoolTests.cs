/*
 * Checks two pools by numbering whatever they make, so that a value tells whether it is new or
 * handed out again.
 */
namespace Zorpa.Tests;

public sealed class PoolTests
{
    private int _made;

    [Fact]
    public void A_pool_hands_out_what_waits_longest_and_makes_more_when_it_is_empty()
    {
        var pool = new SceneObjectPool<string>(2, Make);
        var (first, second) = (pool.Pop(), pool.Pop());
        pool.Push(second);
        pool.Push(first);
        // Second already waits, so this push must change nothing: two pops empty the pool, and the
        // next makes 3 and 4 at once.
        pool.Push(second);
        Assert.Equal((second, first, 0), (pool.Pop(), pool.Pop(), pool.RemainCount()));
        Assert.Equal(("3", 1, 4), (pool.Pop(), pool.RemainCount(), _made));
    }

    [Fact]
    public void A_pool_of_many_kinds_grows_one_by_one_and_takes_nothing_back_that_it_does_not_know()
    {
        var pool = new SceneObjectDictionaryPool<char, string>(3, kind => kind + Make());
        pool.Allocate('a', 1);
        var first = pool.Pop('a');
        Assert.Equal("a2", pool.Pop('a'));
        pool.Push('a', first);
        // The repeated push is ignored, so the pops below give a1 and then a new a3.
        pool.Push('a', first);
        pool.Push('b', first);
        Assert.Equal(("a1", "a3", "b4"), (pool.Pop('a'), pool.Pop('a'), pool.Pop('b')));
    }

    private string Make() => $"{++_made}";
}
