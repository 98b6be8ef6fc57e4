using System.Collections;
using PB.Stage;

namespace Zorpa;

[Later("shooting")]
public class Shooter : BaseActor
{
    /// <summary>The colour that is shot next.</summary>
    public virtual BubbleID? ShootBubbleId => null;

    /// <summary>The colour after it.</summary>
    public virtual BubbleID? NextBubbleId => null;

    /// <summary>The cell that the player chose; null while there is none.</summary>
    public Cell? SelectedCell => null;

    /// <summary>A tutorial lets touches through to the board.</summary>
    public bool IsItemTutorial { get; set; }

    /// <summary>Balls were bought, so one more waits even when only one is left.</summary>
    public bool IsContinue { get; set; }

    /// <summary>The balls are being swapped, or somebody picks a cell.</summary>
    public bool IsChanging => false;

    public virtual bool IsNextBubbleExist() => false;

    public void SetShooter(CharacterBody body) { }

    public void TurnOnTouch() { }

    public void TurnOffTouch() { }

    /// <summary>Swaps the two balls.</summary>
    public void ExchangeBubble() { }

    /// <summary>A tap on the shooter swaps them, when the player may touch.</summary>
    public void OnMouseDown() { }

    /// <summary>Lets the player pick a cell that passes the test.</summary>
    public IEnumerator SelectCell(Action<Cell> callback, Func<Cell, bool> test)
    {
        yield break;
    }

    public int GetRemainTurn() => 0;

    /// <summary>No balls are left.</summary>
    public virtual bool IsTurnEnded() => false;

    /// <summary>The share of the balls that was used, 0 to 1.</summary>
    public float GetConsumeTurnPer() => 0;

    public void AddBallCount(int count) { }

    /// <summary>The count-up of added balls has been seen.</summary>
    public void OnCount() { }

    /// <summary>The player doesn't wait for the bonus.</summary>
    public void OnSkipClear() { }

    /// <summary>The game was interrupted by a preview.</summary>
    public void OnResumeCycle() { }

    /// <summary>The balls that are left, for the server's bonus.</summary>
    public virtual void AddShootingBubbleMapData(IList<PBBubbleBonus> bonuses) { }

    /// <summary>Ends the highlight that a tutorial gave the shooter.</summary>
    public void RestoreCharacterTutorial() { }
}
