/*
 * Tells the FindPoint markers of a figure apart for GetFindPoint.
 */
namespace Zorpa;

public enum FindPointType { SHADOW, WEAPON_POINT, MASK_POINT, NAVI_OBJECT, ITEM_POINT }
