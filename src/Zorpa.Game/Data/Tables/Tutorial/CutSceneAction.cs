/*
 * Names what a cut scene line does; the table stores these by number, so their order must stay: 0
 * enters, 1 exits, 2 speaks.
 */
namespace Zorpa;

public enum CutSceneAction { CHARACTER_ENTRANCE, CHARACTER_EXIT, CHARACTER_DIALOGUE }
