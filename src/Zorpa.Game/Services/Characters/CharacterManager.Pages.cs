/*
 * Orders the rows of the master data, cuts them into chunks of groupSize and finds a page by its
 * index or by a character on it. The methods that take a CharacterSort give pages of ids, the
 * others give pages of rows by Order, so an index from one kind needn't fit the other. Pages are
 * built anew on each call.
 */
using CharacterSort = Zorpa.HomeCharacterList.CharacterSort;

namespace Zorpa;

// All characters in the pages of a screen. Who asks for a page behind the last one gets that.
public static partial class CharacterManager
{
    public static List<CharacterData> GetAllCharacters(CharacterSort sort)
    {
        IEnumerable<CharacterData> all = MasterData.GetAllCharacters();
        // Equal levels fall back to Grade, then to Order; any other sort leaves the rows as the
        // table gives them.
        return sort switch
        {
            CharacterSort.GRADE => [.. all.OrderByDescending(row => row.Grade).ThenBy(row => row.Order)],
            CharacterSort.LEVEL =>
                [.. all.OrderByDescending(row => row.GetCurrentLevel()).ThenByDescending(row => row.Grade).ThenBy(row => row.Order)],
            _ => [.. all],
        };
    }

    /// <summary>
    /// Only the last page can be shorter: 10 rows with a groupSize of 4 give 4, 4 and 2. Chunk
    /// throws for a groupSize below 1.
    /// </summary>
    public static List<CharacterGroupIds> GetCharacterGroups(int groupSize, CharacterSort sort) =>
        GetAllCharacters(sort).Chunk(groupSize).Select(Page).ToList();

    /// <summary>The first page for a character that is on none.</summary>
    public static int GetCharacterGroupIndexOf(int groupSize, CharacterSort sort, string id) =>
        Math.Max(0, GetCharacterGroups(groupSize, sort).FindIndex(page => page.Contain(id)));

    public static CharacterGroupIds GetCharacterGroupWithIndex(int groupSize, int index, CharacterSort sort) =>
        AtOrLast(GetCharacterGroups(groupSize, sort), index) ?? new CharacterGroupIds();

    /// <summary>In the order of the table's own numbers.</summary>
    public static List<List<CharacterData>> GetCharacterGroupList(int groupSize) =>
        MasterData.GetAllCharacters().OrderBy(row => row.Order).Chunk(groupSize).Select(rows => rows.ToList()).ToList();

    public static int GetCharacterGroupCount(int groupSize) => GetCharacterGroupList(groupSize).Count;

    public static List<CharacterData> GetCharacterGroup(int groupSize, int index) =>
        AtOrLast(GetCharacterGroupList(groupSize), index) ?? [];

    public static int GetCharacterGroupIndexOf(int groupSize, string id) =>
        Math.Max(0, GetCharacterGroupList(groupSize).FindIndex(page => page.Exists(row => row.Id == id)));

    private static CharacterGroupIds Page(CharacterData[] rows)
    {
        var page = new CharacterGroupIds();
        foreach (var row in rows) page.Add(row.Id);
        return page;
    }

    /// <summary>
    /// Null only when there are no pages, which callers turn into an empty one. The index mustn't
    /// be negative.
    /// </summary>
    private static T? AtOrLast<T>(List<T> pages, int index) where T : class => index < pages.Count ? pages[index] : pages.LastOrDefault();
}
