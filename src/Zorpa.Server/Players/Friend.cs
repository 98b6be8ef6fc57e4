using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Zorpa.Backend;

/// <summary>Somebody whom players know from where they signed in. All know the same ones, who are made up.</summary>
/// <param name="Key">Theirs in the game as outside of it.</param>
/// <param name="Picture">The name of one of the game's own. Empty for none.</param>
/// <param name="Visitor">The one they like to play with. Empty for somebody who hasn't begun to play.</param>
internal sealed partial record Friend(string Key, string Name, string Picture = "", string Visitor = "")
{
    public static Friend Get(string key) => All.FirstOrDefault(friend => friend.Key == key)
        ?? throw new Refusal(ErrorCode.BadRequest, $"Nobody knows \"{key}\".");

    /// <summary>Chance from 0 to 1, but always the same for the same friend and question.</summary>
    public double Whim(string question)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{Key}: {question}"));
        return BinaryPrimitives.ReadUInt32LittleEndian(hash) / (uint.MaxValue + 1.0);
    }

    /// <summary>
    /// How far the friend has come some days after the player met them all. Whoever is ahead gets on more slowly, so that there
    /// is always somebody to catch up with.
    /// </summary>
    public int StageAfter(double days, int last)
    {
        var left = Visitor == "" ? 1 : 1 - Math.Pow(Whim("head start"), 1.5);
        var daysForHalf = 40 + 300 * Whim("patience");
        return Stages.First + (int)((last - Stages.First) * (1 - left * Math.Pow(0.5, Math.Max(days, 0) / daysForHalf)));
    }
}
