namespace Zorpa;

/// <summary>Hears of everything that decides a game beside its stage: whoever has heard it all can repeat the game.</summary>
public interface IGameWitness
{
    /// <summary>A phase begins, or chance is about to decide something in the middle of one.</summary>
    void OnMoment();

    void OnChoice(PlayerChoice choice);

    void OnRefill(Refill refill);

    /// <summary>What the next refill has to bring; null where chance decides.</summary>
    Refill? NextRefill();
}
