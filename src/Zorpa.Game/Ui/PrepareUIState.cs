namespace Zorpa;

/// <summary>What the player sees first when he comes home.</summary>
public enum PrepareUIState
{
    NONE,
    ENTRY_POPUP_RESTART,
    CHALLENGE,
    EXTRA_ENTRY_POPUP_RESTART,
    CHARACTER_EXP,
    CHARACTER_APPEAR,
    BUY_CHARACTER_COSTUME_POPUP,
    ENTRY_POPUP,
    GO_STOP_EVENT_POPUP,
    GO_STOP_EVENT_END_POPUP,
    GO_STOP_EVENT_END_POPUP_FAIL,
    LIMIT,
    LIMIT_CHECK_END,
}
