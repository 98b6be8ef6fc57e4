/*
 * Fills a page with list items, which it makes on demand and keeps for later updates. UpdateItem
 * first adds items until there are enough for the slots, then goes through the whole list, so
 * surplus ones are hidden rather than destroyed.
 */
namespace Zorpa;

/// <summary>A page of visitors.</summary>
[Bundleable("Home_CharacterSet")]
public sealed class HomeCharacterListSet : BaseView
{
    [Authored] private SceneObject _gridRoot = null!;

    private readonly List<HomeCharacterListItem> _items = [];

    /// <param name="slots">How many the page has room for; those without a visitor stay empty.</param>
    public void UpdateItem(CharacterGroupIds group, int slots, string selected)
    {
        while (_items.Count < slots) _items.Add(MakeItem());
        for (var i = 0; i < _items.Count; i++)
        {
            // With 6 items and 4 slots, items 4 and 5 are hidden.
            _items[i].Object.IsActive = i < slots;
            if (group.ExistAt(i)) _items[i].Show(group.GetIdAt(i), selected);
            else _items[i].RenewEmpty();
        }
    }

    private HomeCharacterListItem MakeItem()
    {
        var item = QuentaResources.UI<HomeCharacterListItem>()!.Need<HomeCharacterListItem>();
        LocalizeHelper.Localize(item.Object);
        item.Object.SetParent(_gridRoot, keepWorld: false);
        // The parent has to be a HomeCharacterList before the first item is made, or this cast
        // fails.
        item.Selected = ((HomeCharacterList)_parent!).OnSelectItem;
        return item;
    }
}
