using PB.Character;

namespace Zorpa;

/// <summary>A character that the player has.</summary>
public sealed class Character
{
    private const int NoAmount = -1;

    private int _beforeAmount = NoAmount;

    public Character(PBUserCharacter character)
    {
        Id = character.CharId;
        Amount = character.Amount;
    }

    /// <summary>One that was just won: it is marked as new.</summary>
    public Character(string id, int amount)
    {
        Id = id;
        Amount = amount;
        IsNew = true;
    }

    public string Id { get; }

    /// <summary>All copies that were ever collected; the level follows from it.</summary>
    public int Amount { get; private set; }

    public bool IsHave => Amount > 0;
    public bool HasBefore => _beforeAmount != NoAmount;

    /// <summary>Until the player has looked at it, also in later games.</summary>
    public bool IsNew
    {
        get => Host.Current.Preferences.Has(NewKey);
        set
        {
            if (value) Host.Current.Preferences.Set(NewKey, 0);
            else Host.Current.Preferences.Remove(NewKey);
        }
    }

    private string NewKey => $"{Id}_IsNew";

    public void AddAmount(int add)
    {
        if (!HasBefore) _beforeAmount = Amount;
        Amount += add;
    }

    /// <summary>The amount before all additions since the last call, from which a gauge rises; -1 without any.</summary>
    public int GetBeforeAmount()
    {
        var before = _beforeAmount;
        _beforeAmount = NoAmount;
        return before;
    }

    public bool Equal(string id) => Id == id;
}
