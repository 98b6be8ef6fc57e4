namespace Zorpa;

/// <summary>Marks a product of the shop that brings coins.</summary>
public sealed class HomeShopCoinItem : Component;
