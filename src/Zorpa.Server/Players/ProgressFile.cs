using System.Globalization;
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
    private bool _isChanging;
    private Task _copying = Task.CompletedTask;

    /// <summary>A change is kept whole or not at all, with all changes inside of it, whenever the program is killed.</summary>
    public T Change<T>(Func<SqliteConnection, T> change)
    {
        if (_isChanging) return change(_connection!);
        try
        {
            var connection = Open();
            using var transaction = connection.BeginTransaction();
            var before = raw.sqlite3_total_changes(connection.Handle);
            _isChanging = true;
            var result = change(connection);
            transaction.Commit();
            if (raw.sqlite3_total_changes(connection.Handle) != before) Copy();
            return result;
        }
        catch (SqliteException error)
        {
            Close();
            throw new Refusal(ErrorCode.NotKept, $"Nothing can be kept: {error.Message}");
        }
        finally
        {
            _isChanging = false;
        }
    }

    public void Dispose()
    {
        Close();
        _claim?.Dispose();
    }

    /// <summary>Opens the file unless it is open. When it had to be mended, the first to ask is refused with the news.</summary>
    private SqliteConnection Open()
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
    private void Close()
    {
        _copying.GetAwaiter().GetResult();
        _connection?.Dispose();
        _connection = null;
    }

    /// <summary>Brings the copy up to date, and lets nobody wait for the disk.</summary>
    private void Copy()
    {
        if (path is not null) _copying = _copying.ContinueWith(_ => Copy(path), TaskScheduler.Default);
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
            // A number is never given twice, so nobody finds what a town of the same name left on a device.
            connection.Execute("""
                CREATE TABLE IF NOT EXISTS members (
                    number INTEGER PRIMARY KEY AUTOINCREMENT, user_key TEXT NOT NULL UNIQUE,
                    provider INTEGER NOT NULL, provider_key TEXT NOT NULL, uid TEXT NOT NULL DEFAULT '',
                    token BLOB, token_end INTEGER NOT NULL DEFAULT 0, is_thanked INTEGER NOT NULL DEFAULT 0,
                    UNIQUE (provider, provider_key))
                """);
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
        var people = Count(path);
        // Where there is a copy, there was something to be copied.
        if (people > 0 || (people == 0 && !File.Exists(_copy))) return null;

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

    /// <summary>How many accounts and members a file holds; null when it is damaged.</summary>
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
            using var members = connection.Command("SELECT count(*) FROM members");
            var count = Convert.ToInt32(members.ExecuteScalar(), CultureInfo.InvariantCulture);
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
