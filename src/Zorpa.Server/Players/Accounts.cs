using Google.Protobuf;
using Microsoft.Data.Sqlite;

namespace Zorpa.Backend;

/// <summary>Everybody's progress in one file. A change gets there whole or not at all, whenever the program is killed.</summary>
internal sealed class Accounts : IDisposable
{
    private readonly SqliteConnection _connection;

    /// <param name="file">Null keeps everything in memory.</param>
    public Accounts(string? file)
    {
        if (file is not null) Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var source = new SqliteConnectionStringBuilder { DataSource = file ?? ":memory:", Pooling = false };
        _connection = new SqliteConnection(source.ToString());
        try
        {
            _connection.Open();
            Execute("PRAGMA journal_mode = WAL");
            Execute("CREATE TABLE IF NOT EXISTS accounts (uid TEXT PRIMARY KEY, account BLOB NOT NULL) WITHOUT ROWID");
        }
        catch (SqliteException error)
        {
            _connection.Dispose();
            throw new InvalidDataException(
                $"The progress in {file} can't be read ({error.Message}). Move the file away to begin anew.", error);
        }
    }

    /// <summary>Runs a change on an account, a new one for a new uid, and keeps what came of it unless it threw.</summary>
    public T Change<T>(string uid, Func<Account, T> change)
    {
        using var transaction = _connection.BeginTransaction();
        var stored = Load(uid);
        var account = stored?.Clone() ?? NewAccount.Create();
        var result = change(account);
        if (!account.Equals(stored)) Save(uid, account);
        transaction.Commit();
        return result;
    }

    public void Dispose() => _connection.Dispose();

    private Account? Load(string uid)
    {
        using var command = Command("SELECT account FROM accounts WHERE uid = $uid", ("$uid", uid));
        return command.ExecuteScalar() is byte[] bytes ? Account.Parser.ParseFrom(bytes) : null;
    }

    private void Save(string uid, Account account) =>
        Execute("INSERT OR REPLACE INTO accounts VALUES ($uid, $account)", ("$uid", uid), ("$account", account.ToByteArray()));

    private void Execute(string sql, params ReadOnlySpan<(string Name, object Value)> values)
    {
        using var command = Command(sql, values);
        command.ExecuteNonQuery();
    }

    private SqliteCommand Command(string sql, params ReadOnlySpan<(string Name, object Value)> values)
    {
        var command = _connection.CreateCommand();
        command.CommandText = sql;
        foreach (var (name, value) in values) command.Parameters.AddWithValue(name, value);
        return command;
    }
}
