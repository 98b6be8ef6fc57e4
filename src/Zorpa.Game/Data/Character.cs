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

    public int Level => MasterData.GetLevelFromCount(Id, Amount);
    public int MaxLevel => MasterData.GetMaxLevel(Id);
    public bool IsMaxLevel => Level == MaxLevel;

    /// <summary>Copies collected since the present level began.</summary>
    public int CurrentAmount => MasterData.GetCurrentCount(Id, Amount);

    /// <summary>Copies from this level to the next.</summary>
    public int CurrentRequireAmount => MasterData.GetCurrentRequireCount(Id, Amount);

    /// <summary>How full the gauge is; always full at the highest level.</summary>
    public float ExpRatio => RatioAt(Amount);

    /// <summary>The last copy completed a level.</summary>
    public bool IsLevelUp => CurrentAmount == 0 && Level != 1;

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

    /// <summary>How full the gauge is while it follows the amount, which then has parts of a copy.</summary>
    public float RatioAt(float amount) => MasterData.GetLevelFromCount(Id, (int)amount) == MaxLevel
        ? 1
        : MathF.Min(1, MasterData.GetCurrentCount(Id, amount) / MasterData.GetCurrentRequireCount(Id, MathF.Floor(amount)));

    public bool Equal(string id) => Id == id;
}
