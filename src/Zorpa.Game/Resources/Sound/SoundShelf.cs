using System.Collections;

namespace Zorpa;

/// <summary>Puts up a button for every sound event of the game, so that each can be heard alone.</summary>
public sealed class SoundShelf : Component
{
    [Authored] private SceneObject _buttons = null!;

    private uint _playing;

    protected override void OnStarted() => Run(Fill());

    private IEnumerator Fill()
    {
        yield return Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        var template = Host.Assets.Load<ObjectTemplate>("showroom/sound");
        foreach (var name in Host.Service<SoundState>().Map.Keys.Order(StringComparer.OrdinalIgnoreCase))
        {
            var button = template.Instantiate(_buttons);
            button.Find<Text>()!.Value = name;
            button.Need<Button>().Clicked += () => Play(name);
        }
    }

    private void Play(string eventName)
    {
        // Some have no end.
        Host.Sounds.Stop(_playing);
        SoundManager.PlaySfx(eventName, id => _playing = id);
    }
}
