/*
 * Keys by which UIManager finds a canvas; its back-key search skips INGAME_UI and UI_Buttom.
 */
namespace Zorpa;

public enum UICanvasType { UI, INGAME_UI, ON_UI, COVER, UI_Buttom, TOUCH, PAUSE }
