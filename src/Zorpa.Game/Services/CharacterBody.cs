namespace Zorpa;

/// <summary>A character as it is seen, in the town, on the stage and on screens.</summary>
[Later("looks, sizes and shadows of characters")]
public class CharacterBody : Base3DModel
{
    public string CharacterId { get; set; } = "";
}
