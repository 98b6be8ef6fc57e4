/*
 * Collects the text, address and picture path that OSService.Share hands on. Each setter
 * overwrites its part, so the last value counts; null is refused, and so is any change after
 * disposal.
 */
namespace VessaCorp.Skarn.Sharing;

/// <summary>What is shared.</summary>
public sealed class OSRequest : InterfaceDisposable
{
    internal string Text { get; private set; } = "";
    internal string Url { get; private set; } = "";
    internal string FilePath { get; private set; } = "";

    public void SetText(string text)
    {
        ArgumentNullException.ThrowIfNull(text);
        Check(this).Text = text;
    }

    public void SetUrl(string url)
    {
        ArgumentNullException.ThrowIfNull(url);
        Check(this).Url = url;
    }

    /// <summary>A picture.</summary>
    public void SetFilePath(string path)
    {
        ArgumentNullException.ThrowIfNull(path);
        Check(this).FilePath = path;
    }
}
