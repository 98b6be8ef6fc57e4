namespace PB.Item;

/// <summary>How an item can be had before a stage.</summary>
public enum ItemAccess { Locked, ForSale, Owned, Unlimited }
