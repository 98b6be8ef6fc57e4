/*
 * Shortens the running of SQL on a connection, with values bound by name as parameters instead of
 * being written into the text.
 */
using Microsoft.Data.Sqlite;

namespace Zorpa.Backend;

internal static class Sql
{
    /// <summary>How many rows it changed.</summary>
    public static int Execute(this SqliteConnection connection, string sql, params ReadOnlySpan<(string Name, object Value)> values)
    {
        using var command = connection.Command(sql, values);
        return command.ExecuteNonQuery();
    }

    /// <summary>
    /// The caller has to dispose of the command, while Execute disposes of its own.
    /// </summary>
    public static SqliteCommand Command(this SqliteConnection connection, string sql, params ReadOnlySpan<(string Name, object Value)> values)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        foreach (var (name, value) in values) command.Parameters.AddWithValue(name, value);
        return command;
    }
}
