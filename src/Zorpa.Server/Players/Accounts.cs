using Google.Protobuf;
using Microsoft.Data.Sqlite;

namespace Zorpa.Backend;

/// <summary>Everybody's progress. A change is kept whole or not at all, whenever the program is killed.</summary>
internal sealed class Accounts(ProgressFile file) : IDisposable
{
    /// <summary>Runs a change on an account, a new one for a new uid, and keeps what came of it unless it threw.</summary>
    public T Change<T>(string uid, Func<Account, T> change)
    {
        try
        {
            var connection = file.Open();
            using var transaction = connection.BeginTransaction();
            var stored = Load(connection, uid);
            var account = stored?.Clone() ?? NewAccount.Create();
            var result = change(account);
            if (account.Equals(stored)) return result;
            connection.Execute("INSERT OR REPLACE INTO accounts VALUES ($uid, $account)", ("$uid", uid), ("$account", account.ToByteArray()));
            transaction.Commit();
            file.Copy();
            return result;
        }
        catch (SqliteException error)
        {
            file.Close();
            throw new Refusal(ErrorCode.NotKept, $"Nothing can be kept: {error.Message}");
        }
    }

    public void Dispose() => file.Dispose();

    private static Account? Load(SqliteConnection connection, string uid)
    {
        using var command = connection.Command("SELECT account FROM accounts WHERE uid = $uid", ("$uid", uid));
        return command.ExecuteScalar() is byte[] bytes ? Account.Parser.ParseFrom(bytes) : null;
    }
}
