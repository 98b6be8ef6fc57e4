namespace Zorpa;

/// <summary>
/// A part of the stage that takes part in its phases: fifteen of the game, six of a skill, five after a win. The next one
/// begins when every actor has reported the end of its share.
/// </summary>
public interface IActor
{
    void OnReadyToStart();
    void OnGameStart();
    void OnReady();
    void OnWaitForFire();
    void OnFire();
    void OnArriveBubble();
    void OnPop();
    void OnPostPop();
    void OnArrangeBubble();
    void OnCheckSkill();
    void OnReadyToNextTurn();
    void OnEndTurn();
    void OnCheckClear();
    void OnWaitForContinue();
    void OnContinue();

    void OnReadyForSkill();
    void OnUseSkill();
    void OnPopSkill();
    void OnPostPopSkill();
    void OnArrangeAfterSkill();
    void OnEndSkill();

    void OnReadyForClear();
    void OnClearCharacterSkill();
    void OnClearSpecialBubbles();
    void OnClearShootingBubbles();
    void OnEndClear();
}
