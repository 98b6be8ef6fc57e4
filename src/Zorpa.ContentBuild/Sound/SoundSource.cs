namespace Zorpa.ContentBuild;

/// <summary>A sound that events can play.</summary>
/// <param name="Manners">An event that plays it, without takes.</param>
internal sealed record SoundSource(SourceAsset Asset, SoundEvent Manners)
{
    /// <summary>As the list of banks writes it: "pop_3".</summary>
    public string Name { get; } = Path.GetFileName(Asset.Name);

    public SoundTake Take()
    {
        var sound = new Sound(Asset.File.Bytes);
        return new SoundTake(Asset.Name, sound.IsLoop ? 0 : (float)sound.Length / Sound.Rate);
    }
}
