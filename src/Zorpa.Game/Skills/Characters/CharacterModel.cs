/*
 * Carries values that are copied or blanked together, so a new one belongs in both CopyModel and
 * ClearData.
 */
namespace Zorpa;

/// <summary>What is known of a character that plays somewhere else.</summary>
public class CharacterModel
{
    public CharacterModel() => ClearData();

    public CharacterModel(CharacterModel other) => CopyModel(other);

    public string Id { get; set; } = "";
    public int Level { get; set; }
    public int BubbleHash { get; set; }

    public void CopyModel(CharacterModel other) => (Id, Level, BubbleHash) = (other.Id, other.Level, other.BubbleHash);

    /// <summary>
    /// The parameterless constructor calls this, so an override runs before the derived
    /// constructor's body.
    /// </summary>
    public virtual void ClearData() => (Id, Level, BubbleHash) = ("", 0, 0);
}
