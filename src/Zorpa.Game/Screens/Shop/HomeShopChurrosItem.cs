namespace Zorpa;

/// <summary>Marks a product of the shop that brings churros.</summary>
public sealed class HomeShopChurrosItem : Component;
