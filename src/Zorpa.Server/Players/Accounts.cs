using Google.Protobuf;
using Microsoft.Data.Sqlite;

namespace Zorpa.Backend;

/// <summary>Everybody's progress, by the uid of their town.</summary>
internal sealed class Accounts(ProgressFile file, Func<Account> create)
{
    /// <summary>Runs a change on an account, a new one for a new uid, and keeps what came of it unless it threw.</summary>
    public T Change<T>(string uid, Func<Account, T> change) => file.Change(connection =>
    {
        var stored = Load(connection, uid);
        var account = stored?.Clone() ?? create();
        var result = change(account);
        if (!account.Equals(stored))
            connection.Execute("INSERT OR REPLACE INTO accounts VALUES ($uid, $account)", ("$uid", uid), ("$account", account.ToByteArray()));
        return result;
    });

    public Account? Find(string uid) => file.Change(connection => Load(connection, uid));

    public bool Has(string uid) => Find(uid) is not null;

    /// <summary>What nobody plays any more is gone.</summary>
    public void Leave(string uid) => file.Change(connection => connection.Execute(
        "DELETE FROM accounts WHERE uid = $uid AND NOT EXISTS (SELECT 1 FROM members WHERE members.uid = accounts.uid)", ("$uid", uid)));

    private static Account? Load(SqliteConnection connection, string uid)
    {
        using var command = connection.Command("SELECT account FROM accounts WHERE uid = $uid", ("$uid", uid));
        return command.ExecuteScalar() is byte[] bytes ? Account.Parser.ParseFrom(bytes) : null;
    }
}
