namespace Zorpa;

/// <summary>A list of buttons, one for each thing that can be tried alone.</summary>
public abstract class Shelf : Component
{
    [Authored] private SceneObject _buttons = null!;

    protected void Add(string name, Action<string> tried)
    {
        var button = Host.Assets.Load<ObjectTemplate>("showroom/shelf_button").Instantiate(_buttons);
        button.Find<Text>()!.Value = name;
        button.Need<Button>().Clicked += () => tried(name);
    }
}
