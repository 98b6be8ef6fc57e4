using System.Collections;

namespace Zorpa;

/// <summary>Puts up a button for every sound event of the game, so that each can be heard alone.</summary>
public sealed class SoundShelf : Shelf
{
    private uint _playing;

    protected override void OnStarted() => Run(Fill());

    private IEnumerator Fill()
    {
        yield return Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        foreach (var name in Host.Service<SoundState>().Map.Keys.Order(StringComparer.OrdinalIgnoreCase)) Add(name, Play);
    }

    private void Play(string eventName)
    {
        // Some have no end.
        Host.Sounds.Stop(_playing);
        SoundManager.PlaySfx(eventName, id => _playing = id);
    }
}
