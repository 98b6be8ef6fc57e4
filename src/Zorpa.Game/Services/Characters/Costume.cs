namespace Zorpa;

/// <summary>Something to wear. What is made with an id was just won.</summary>
public sealed class Costume
{
    public string CostumeId = "";
    public bool Selected;
    public bool IsNew;

    public Costume() { }

    public Costume(string costumeId) => (CostumeId, IsNew) = (costumeId, true);
}
