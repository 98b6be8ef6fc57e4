using Google.Protobuf;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Zorpa.Backend;

/// <summary>
/// The file that keeps all progress, for one program at a time. Its last good copy lies beside it, and takes its place when
/// the file is damaged.
/// </summary>
/// <param name="path">Null keeps everything in memory.</param>
internal sealed class ProgressFile(string? path, Action<string> log) : IDisposable
{
    /// <summary>What the names of the files end with that belong together.</summary>
    private static readonly string[] Parts = ["", "-wal", "-shm"];

    private readonly string _copy = $"{path}.copy";
    private FileStream? _claim;
    private SqliteConnection? _connection;
    private Task _copying = Task.CompletedTask;

    /// <summary>Opens the file unless it is open. When it had to be mended, the first to ask is refused with the news.</summary>
    public SqliteConnection Open()
    {
        if (_connection is not null) return _connection;
        if (path is null) return _connection = Connect(":memory:");
        try
        {
            _claim ??= Claim(path);
            var news = Mend(path);
            _connection = Connect(path);
            _connection.Execute("PRAGMA journal_mode = WAL");
            return news is null ? _connection : throw news;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new Refusal(ErrorCode.NotKept, $"{path} can't be opened: {error.Message}");
        }
    }

    /// <summary>Whoever asks next opens the file anew, and with it whatever was mended meanwhile.</summary>
    public void Close()
    {
        _copying.GetAwaiter().GetResult();
        _connection?.Dispose();
        _connection = null;
    }

    /// <summary>Brings the copy up to date, and lets nobody wait for the disk.</summary>
    public void Copy()
    {
        if (path is not null) _copying = _copying.ContinueWith(_ => Copy(path), TaskScheduler.Default);
    }

    public void Dispose()
    {
        Close();
        _claim?.Dispose();
    }

    /// <summary>However the program ends, the system gives the file free.</summary>
    private static FileStream Claim(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var claim = $"{path}.lock";
        try
        {
            return new FileStream(claim, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (File.Exists(claim))
        {
            throw new Refusal(ErrorCode.PlayedElsewhere, $"Another program has opened {path}.");
        }
    }

    private static SqliteConnection Connect(string path)
    {
        var source = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false };
        var connection = new SqliteConnection(source.ToString());
        try
        {
            connection.Open();
            connection.Execute("CREATE TABLE IF NOT EXISTS accounts (uid TEXT PRIMARY KEY, account BLOB NOT NULL) WITHOUT ROWID");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>Puts the copy in the place of a damaged file. The news about it, if there is any.</summary>
    private Refusal? Mend(string path)
    {
        var accounts = Count(path);
        // Where there is a copy, there was something to be copied.
        if (accounts > 0 || (accounts == 0 && !File.Exists(_copy))) return null;

        SetAside(path);
        if (Count(_copy) > 0)
        {
            Replace(path, unfinished => File.Copy(_copy, unfinished));
            return new Refusal(ErrorCode.CopyTaken, $"{path} was damaged, and its copy took its place. Its rest lies in {path}.damaged.");
        }
        SetAside(_copy);
        return new Refusal(ErrorCode.ProgressLost, $"{path} was damaged and has no good copy. Its rest lies in {path}.damaged.");
    }

    private static void SetAside(string path)
    {
        foreach (var part in Parts)
            if (File.Exists(path + part)) File.Move(path + part, $"{path}.damaged{part}", overwrite: true);
    }

    /// <summary>How many accounts a file holds; null when it is damaged.</summary>
    private static int? Count(string path)
    {
        if (!File.Exists(path)) return 0;
        try
        {
            using var connection = Connect(path);
            using var check = connection.Command("PRAGMA quick_check");
            if (check.ExecuteScalar() is not "ok") return null;
            using var all = connection.Command("SELECT account FROM accounts");
            using var rows = all.ExecuteReader();
            var count = 0;
            for (; rows.Read(); count++) Account.Parser.ParseFrom((byte[])rows[0]);
            return count;
        }
        catch (Exception error) when (error is InvalidProtocolBufferException or InvalidCastException
            or SqliteException { SqliteErrorCode: raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB or raw.SQLITE_ERROR })
        {
            return null;
        }
    }

    private void Copy(string path)
    {
        try
        {
            Replace(_copy, unfinished =>
            {
                using var connection = Connect(path);
                connection.Execute("VACUUM INTO $file", ("$file", unfinished));
            });
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"Warning: Server, {_copy} is not up to date: {error.Message}");
        }
    }

    /// <summary>Whenever the machine loses its power, the old file is there or the new one, and whole.</summary>
    private static void Replace(string path, Action<string> write)
    {
        var unfinished = $"{path}.new";
        try
        {
            File.Delete(unfinished);
            write(unfinished);
            using (var file = new FileStream(unfinished, FileMode.Open, FileAccess.ReadWrite)) file.Flush(flushToDisk: true);
            File.Move(unfinished, path, overwrite: true);
        }
        finally
        {
            File.Delete(unfinished);
        }
    }
}
