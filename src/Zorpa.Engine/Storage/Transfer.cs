/*
 * Downloads one address into one file on a background task that the constructor starts. Run opens
 * the file, asks the server for what follows the bytes already there, and appends the body piece
 * by piece, while other threads may poll Length and State. Each exception in Run ends up in Error
 * and is sorted into a final state, so End completes normally even then.
 */
using System.Net;
using System.Net.Http.Headers;

namespace Zorpa.Engine;

/// <summary>One file on its way to the disk. What was there already is kept, and only the rest asked for.</summary>
public sealed class Transfer
{
    private readonly CancellationTokenSource _stop = new();
    private readonly string _path;
    private readonly long _limit;
    private long _length;
    private volatile TransferState _state;

    internal Transfer(HttpClient client, Uri address, string path, int pieceSize, long limit)
    {
        (_path, _limit) = (path, limit);
        // Must be settled before the task starts, since Run takes both its place in the file and
        // its request from Kept.
        Kept = _length = File.Exists(path) ? new FileInfo(path).Length : 0;
        End = Task.Run(() => Run(client, address, new byte[pieceSize]));
    }

    /// <summary>Never fails; <see cref="State"/> tells how it ended.</summary>
    public Task End { get; }

    public TransferState State => _state;

    /// <summary>Bytes that an earlier transfer had brought.</summary>
    public long Kept { get; }

    /// <summary>Bytes of the file that are there by now.</summary>
    public long Length => Interlocked.Read(ref _length);

    /// <summary>What the server answered, and how; null until it does.</summary>
    public HttpStatusCode? Status { get; private set; }
    public Version? Protocol { get; private set; }
    public string Encoding { get; private set; } = "";

    /// <summary>Why it didn't go well.</summary>
    public Exception? Error { get; private set; }

    /// <summary>
    /// Only asks: State becomes Stopped once Run notices, so wait for End before touching the file.
    /// A transfer already complete stays Complete.
    /// </summary>
    public void Stop() => _stop.Cancel();

    private async Task Run(HttpClient client, Uri address, byte[] piece)
    {
        // Tells disk errors from network errors in the catch below. It starts true because making
        // the folder and opening the file come first.
        var isWriting = true;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
            using var file = new FileStream(_path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
            file.Position = Kept;
            isWriting = false;

            using var request = new HttpRequestMessage(HttpMethod.Get, address);
            // Asks for the bytes unpacked, because Kept and the range count bytes of the file
            // itself.
            request.Headers.AcceptEncoding.Add(new StringWithQualityHeaderValue("identity"));
            if (Kept > 0) request.Headers.Range = new RangeHeaderValue(Kept, null);
            using var reply = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, _stop.Token).ConfigureAwait(false);
            (Protocol, Encoding) = (reply.Version, reply.Content.Headers.ContentEncoding.FirstOrDefault() ?? "");
            // Set before the check that throws, because the catch reads it to recognise Refused.
            Status = reply.StatusCode;
            reply.EnsureSuccessStatusCode();

            using var body = await reply.Content.ReadAsStreamAsync(_stop.Token).ConfigureAwait(false);
            // Some servers always send the whole file.
            if (reply.StatusCode != HttpStatusCode.PartialContent) Write(() => file.SetLength(_length = 0));
            while (await body.ReadAsync(piece, _stop.Token).ConfigureAwait(false) is > 0 and var count)
            {
                // Checked before writing: with a limit of 100 and 90 bytes there, a piece of 20 is
                // dropped whole, the 90 stay, and the state is Failed.
                if (_length + count > _limit) throw new InvalidDataException($"The file is longer than {_limit} bytes.");
                Write(() => file.Write(piece, 0, count));
                Interlocked.Add(ref _length, count);
            }
            Write(() => file.Flush(flushToDisk: true));
            _state = TransferState.Complete;
        }
        catch (Exception error)
        {
            Error = error;
            // The order decides: a stop wins over whatever error it caused, and a disk error over
            // the status. State is set after Error, so whoever sees the end also sees its reason.
            _state = _stop.IsCancellationRequested ? TransferState.Stopped
                : isWriting ? TransferState.NotWritten
                : Status is >= HttpStatusCode.BadRequest ? TransferState.Refused
                : error is TimeoutException || error.InnerException is TimeoutException ? TransferState.ConnectionTimedOut
                : TransferState.Failed;
        }

        void Write(Action action)
        {
            // When the action throws, the flag stays true, and that is how the catch knows.
            isWriting = true;
            action();
            isWriting = false;
        }
    }
}
