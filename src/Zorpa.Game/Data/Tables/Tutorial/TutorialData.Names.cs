/*
 * Names the words and ids that the tutorial table and the code must agree on. Parse and the
 * lookups in MasterData compare against the texts, the progress methods against the ids.
 */
namespace Zorpa;

public sealed partial class TutorialData
{
    public const string TYPE_SEQUENCE = "sequence";
    /// <summary>
    /// Compared with exact case, unlike TYPE_SEQUENCE, where case doesn't matter.
    /// </summary>
    public const string TYPE_SUDDENLY = "suddenly";

    /// <summary>
    /// Parse has no case for this one: it falls to the default, InGame, as does a missing or
    /// unknown location.
    /// </summary>
    public const string LOCATION_INGAME = "ingame";
    public const string LOCATION_INGAMEPOPUP = "ingame_popup";
    public const string LOCATION_OUTGAME = "outgame";
    public const string LOCATION_INGAMECLEAR = "ingame_clear";

    public const string START_CONDITION_GAME_START = "game_start";
    public const string START_CONDITION_OPEN_SPOT = "open_spot";
    public const string START_CONDITION_ENTRY_ENTER = "entry_enter";

    // Tutorials that begin when a decoration is built or moved have their own id as the condition.
    public const string HOME_TUTO_DECO_ID = "700";
    public const string HOME_TUTO_ALBUM_ID = "800";

    public const int HOME_STAGE_START_TUTO_ID = 200;
    /// <summary>
    /// The town opens once the last completed step is 400 or higher.
    /// </summary>
    public const int HOME_DECO_INSTALL_TUTO_ID = 400;

    /// <summary>
    /// Ids from 10000 up are noted one by one in a list; lower ones only raise the number of the
    /// last step. A new sudden tutorial therefore needs an id of at least 10000.
    /// </summary>
    public const int HOME_SUDDENLY_TUTO_DECO_MENU_OPEN = 10000;
    public const int HOME_SUDDENLY_TUTO_CHAR_MISSION_START = 10100;
    public const int HOME_SUDDENLY_TUTO_DECO_MISSION_START = 10200;
    public const int HOME_SUDDENLY_TUTO_DECO_FRIENDNESS_START = 10300;
    public const int HOME_SUDDENLY_TUTO_STORY_MISSION_START = 10400;
    public const int HOME_SUDDENLY_TUTO_ALBUM_INTRODUCE_ON_ALBUM = 10500;
    public const int HOME_SUDDENLY_TUTO_CHAR_MENU_INTRODUCE_ON_MENU = 10600;
}
