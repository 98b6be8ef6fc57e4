namespace Zorpa;

/// <summary>A character as it is seen, in the town, on the stage and on screens.</summary>
[Later("looks, sizes and shadows of characters")]
public class CharacterBody : Base3DModel
{
    public string CharacterId { get; set; } = "";

    public void InitInGame() { }

    public void InitUi() { }

    public void SetParentUiHolder(SceneObject holder, bool isCentred) { }

    public void ChangeShadowLayer(string layer, int order) { }

    public void ChangeHiddenFxLayer(string layer) { }
}
