using System.Net;

namespace Zorpa;

/// <summary>Pictures on web servers: those on their way, and those that came lately.</summary>
public sealed class WebPictures
{
    private const int LongestFile = 8 << 20, LongestSide = 3072;

    /// <summary>What is remembered together: 64 MB.</summary>
    private const int MostPixels = 1 << 24;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly Dictionary<string, Sprite> _known = [];
    private readonly Queue<Sprite> _oldest = [];
    private readonly Dictionary<string, Download> _underWay = [];
    private int _pixels;

    public Sprite? Find(string url) => _known.GetValueOrDefault(url);

    /// <summary>Whoever was first to come has to make room when it gets too much.</summary>
    public void Remember(Sprite picture)
    {
        if (!_known.TryAdd(picture.Name, picture)) return;
        _oldest.Enqueue(picture);
        _pixels += PixelsOf(picture);
        while (_pixels > MostPixels)
        {
            var oldest = _oldest.Dequeue();
            _known.Remove(oldest.Name);
            _pixels -= PixelsOf(oldest);
        }
    }

    /// <summary>All who want the same at once share one request, which ends when none of them waits any longer.</summary>
    /// <param name="url">By which it is remembered.</param>
    /// <param name="address">Where it lies.</param>
    public Download Join(string url, string address)
    {
        if (!_underWay.TryGetValue(address, out var download))
            _underWay.Add(address, download = new Download(stop => Sprite(url, address, stop), () => _underWay.Remove(address)));
        download.Waiting++;
        return download;
    }

    /// <summary>Null when there is no good picture.</summary>
    public static async Task<Picture?> Fetch(string address, CancellationToken stop)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        using var file = new MemoryStream();
        var reply = await Host.Current.Web.Send(request, Patience, stop, piece =>
        {
            if (file.Length + piece.Length > LongestFile) throw new IOException($"The picture is longer than {LongestFile} bytes.");
            file.Write(piece);
        }).ConfigureAwait(false);
        return reply.Status is HttpStatusCode.OK ? Picture.Read(file.ToArray(), LongestSide) : null;
    }

    private static async Task<Sprite?> Sprite(string url, string address, CancellationToken stop) =>
        (await Fetch(address, stop).ConfigureAwait(false))?.ToSprite(url);

    private static int PixelsOf(Sprite picture) => picture.Region.Width * picture.Region.Height;

    /// <summary>A picture on its way. Who waits for it disposes it afterwards.</summary>
    public sealed class Download : IDisposable
    {
        private readonly CancellationTokenSource _stop = new();
        private readonly Action _ended;

        public Download(Func<CancellationToken, Task<Sprite?>> start, Action ended) => (Picture, _ended) = (start(_stop.Token), ended);

        public Task<Sprite?> Picture { get; }

        public int Waiting { get; set; }

        public void Dispose()
        {
            if (--Waiting > 0) return;
            _stop.Cancel();
            _ended();
        }
    }
}
