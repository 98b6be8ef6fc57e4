/*
 * Values for the shop table's type column, which ShopData reads ignoring case.
 */
namespace Zorpa;

public enum ShopItemType { item, package, gacha }
