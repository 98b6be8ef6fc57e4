/*
 * Stores typed values as encrypted texts under encrypted keys. Every setter turns its value into
 * text and ends in SetStringNoSave; those without NoSave in their names then save the store at
 * once. Every getter goes through Read, which finds the entry by encrypting the key again, and
 * falls back on the caller's default when there is nothing readable. Numbers are written and
 * parsed in the invariant culture, so that a change of the device's language doesn't alter them.
 */
using System.Globalization;
using System.Security.Cryptography;

namespace Zorpa;

/// <summary>
/// Preferences whose keys and values nobody reads by chance. They are hidden, not protected: see <see cref="Aes"/>. A damaged
/// value counts as none.
/// </summary>
public static class EncPrefs
{
    private const string SALT_KEY_PREFS = "pinch;of;Salt;for;8;visitors;ok";

    private static readonly CryptoManager Crypto = new(SALT_KEY_PREFS);

    /// <summary>
    /// Looked up at each use, so it follows whichever host is current.
    /// </summary>
    private static Preferences Store => Host.Current.Preferences;

    public static void SetBool(string key, bool value) => SetString(key, value.ToString());
    /// <summary>
    /// Goes through long, which writes the same digits, so GetInt and GetInt64 can both read it.
    /// </summary>
    public static void SetInt(string key, int value) => SetInt64(key, value);
    public static void SetInt64(string key, long value) => SetString(key, TextOf(value));
    public static void SetFloat(string key, float value) => SetString(key, TextOf(value));
    public static void SetEnum<T>(string key, T value) where T : struct, Enum => SetString(key, value.ToString());

    public static void SetString(string key, string value)
    {
        // The value must be set before Save, or the save would miss it.
        SetStringNoSave(key, value);
        Store.Save();
    }

    // These are written with the next step.
    public static void SetBoolNoSave(string key, bool value) => SetStringNoSave(key, value.ToString());
    public static void SetIntNoSave(string key, int value) => SetInt64NoSave(key, value);
    public static void SetInt64NoSave(string key, long value) => SetStringNoSave(key, TextOf(value));
    public static void SetFloatNoSave(string key, float value) => SetStringNoSave(key, TextOf(value));
    public static void SetEnumNoSave<T>(string key, T value) where T : struct, Enum => SetStringNoSave(key, value.ToString());
    /// <summary>
    /// The same key must encrypt to the same text each time: Read, HasKey and DeleteKey find the
    /// entry only by encrypting the key anew.
    /// </summary>
    public static void SetStringNoSave(string key, string value) => Store.Set(Crypto.Encrypt(key), Crypto.Encrypt(value));

    /// <summary>
    /// TryParse fails on null as well, so a missing entry and a text that is no bool both give the
    /// default.
    /// </summary>
    public static bool GetBool(string key, bool otherwise = false) => bool.TryParse(Read(key), out var value) ? value : otherwise;
    /// <summary>
    /// A stored number too large for an int counts as unreadable: 3000000000 written by SetInt64
    /// gives the default here, but its value in GetInt64.
    /// </summary>
    public static int GetInt(string key, int otherwise = 0) => Parse(key, otherwise);
    public static long GetInt64(string key, long otherwise = 0) => Parse(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Parse(key, otherwise);
    public static string GetString(string key, string otherwise = "") => Read(key) ?? otherwise;

    /// <summary>A name that T no longer has is its lowest value.</summary>
    public static T GetEnum<T>(string key, T otherwise) where T : struct, Enum =>
        Read(key) is { } text ? EnumHelper.ParseEnum<T>(text) : otherwise;

    public static bool HasKey(string key) => Store.Has(Crypto.Encrypt(key));

    public static void DeleteKey(string key) => Store.Remove(Crypto.Encrypt(key));

    private static string TextOf(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);

    /// <summary>
    /// The type of the default picks the parser. A null from Read fails to parse and so needs no
    /// case of its own.
    /// </summary>
    private static T Parse<T>(string key, T otherwise) where T : IParsable<T> =>
        T.TryParse(Read(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    /// <summary>Null when there is none that can be read.</summary>
    private static string? Read(string key)
    {
        var hidden = Crypto.Encrypt(key);
        if (!Store.Has(hidden)) return null;
        try
        {
            // Only the two errors that stand for damaged text become null; anything else reaches
            // the caller.
            return Crypto.Decrypt(Store.Text(hidden));
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            return null;
        }
    }
}
