/*
 * Keeps character ids in the order in which they were added; callers ask ExistAt before GetIdAt,
 * which throws past the end.
 */
namespace Zorpa;

/// <summary>One page of a list of characters.</summary>
public sealed class CharacterGroupIds
{
    private readonly List<string> _ids = [];

    public int Count => _ids.Count;

    public void Add(string id) => _ids.Add(id);

    public bool ExistAt(int index) => index < Count;

    public string GetIdAt(int index) => _ids[index];

    public bool Contain(string id) => _ids.Contains(id);
}
