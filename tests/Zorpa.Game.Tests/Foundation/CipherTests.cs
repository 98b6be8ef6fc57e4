/*
 * Checks that preferences, ciphers, gzip and RSA give back what was put in, and that damaged or
 * unfitting input yields a default or null instead of an exception. Preferences are written
 * through one host and read through a second one with the same settings, so that reading depends
 * on what was stored.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Zorpa.Tests;

public sealed class CipherTests : GameTest
{
    /// <summary>
    /// The cast keeps the lowest eight bits of each square: 17 gives 289 and so 33.
    /// </summary>
    private static readonly byte[] Content = [.. Enumerable.Range(0, 1000).Select(i => (byte)(i * i))];

    [Fact]
    public void Hidden_preferences_outlive_the_program_in_every_country()
    {
        var here = CultureInfo.CurrentCulture;
        try
        {
            // InvariantCulture is read-only, hence the clone. Its changed minus sign and decimal
            // comma would spoil numbers that are written by culture and read back under the old
            // one.
            var abroad = (CultureInfo)CultureInfo.InvariantCulture.Clone();
            (abroad.NumberFormat.NegativeSign, abroad.NumberFormat.NumberDecimalSeparator) = ("\u2212", ",");
            CultureInfo.CurrentCulture = abroad;
            EncPrefs.SetBool("isOpen", true);
            EncPrefs.SetInt("count", -7);
            EncPrefs.SetInt64("stamp", long.MinValue);
            EncPrefs.SetFloat("share", -0.5f);
            EncPrefs.SetString("name", "웬리 & Ozzi");
            EncPrefs.SetEnum("day", DayOfWeek.Friday);
        }
        finally
        {
            // Put back even after a failure, or later code on this thread would run with the
            // changed culture.
            CultureInfo.CurrentCulture = here;
        }
        // The name of a preference is hidden too, not only its value.
        Assert.DoesNotContain("count", Encoding.UTF8.GetString(Host.Storage.Read("preferences.json")!));
        using (new Host(Host.Settings))
        {
            Assert.Equal((true, -7, long.MinValue), (EncPrefs.GetBool("isOpen"), EncPrefs.GetInt("count"), EncPrefs.GetInt64("stamp")));
            Assert.Equal((-0.5f, "웬리 & Ozzi"), (EncPrefs.GetFloat("share"), EncPrefs.GetString("name")));
            Assert.Equal(DayOfWeek.Friday, EncPrefs.GetEnum("day", DayOfWeek.Monday));
            EncPrefs.DeleteKey("count");
            Assert.Equal((false, 3), (EncPrefs.HasKey("count"), EncPrefs.GetInt("count", 3)));
        }
    }

    [Theory]
    [InlineData("not even hidden")]
    [InlineData("AAAA")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAA==")]
    public void A_damaged_preference_counts_as_none(string damaged)
    {
        EncPrefs.SetInt("count", 5);
        // The stored name is unreadable, so it is taken from the file; Single relies on count
        // being the only preference.
        var key = JsonSerializer.Deserialize<Dictionary<string, string>>(Host.Storage.Read("preferences.json"))!.Single().Key;
        Host.Preferences.Set(key, damaged);
        Assert.Equal((9, "otherwise", DayOfWeek.Monday),
            (EncPrefs.GetInt("count", 9), EncPrefs.GetString("count", "otherwise"), EncPrefs.GetEnum("count", DayOfWeek.Monday)));

        EncPrefs.SetString("count", "five");
        // Text that decrypts well but is no number or truth value also falls back to the default.
        Assert.Equal((9, 0.5f, true), (EncPrefs.GetInt("count", 9), EncPrefs.GetFloat("count", 0.5f), EncPrefs.GetBool("count", true)));
    }

    [Fact]
    public void What_was_encrypted_or_packed_comes_back()
    {
        var key = Cipher.CreateKey("wenri", timestamp: 1234);
        Assert.Equal(key.Key, Cipher.MakeKey("wenri", 1234));
        // One step of the timestamp is enough for another key.
        Assert.NotEqual(key.Key, Cipher.MakeKey("wenri", 1235));

        byte[] hidden = Cipher.EncryptAES128(Content, key), byText = Cipher.Encrypt(Content, "a key longer than sixteen letters");
        Assert.NotEqual(Content, hidden);
        Assert.Equal(Content, Cipher.DecryptAES128(hidden, key));
        // The text overload takes Base64 and manages with key.Key alone.
        Assert.Equal(Content, Cipher.DecryptAES128(Convert.ToBase64String(hidden), key.Key));
        Assert.Equal(Content, Cipher.Decrypt(byText, "a key longer than sixteen letters"));
        Assert.Equal(Content, Compression.GZipDecompress(Compression.GZipCompress(Content)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_private_key_opens_what_the_public_one_closed(bool useOaep)
    {
        using var pair = RSA.Create(2048);
        var (full, open) = (pair.ExportParameters(includePrivateParameters: true), pair.ExportParameters(includePrivateParameters: false));
        var hidden = Cipher.RSAEnc("churros", open.Modulus!, open.Exponent!, useOaep);
        Assert.Equal("churros", Encoding.UTF8.GetString(Cipher.RSADec(hidden, full, useOaep)!));
        // Public parameters lack the private exponent, so decryption gives null rather than
        // throwing.
        Assert.Null(Cipher.RSADec(hidden, open, useOaep));
    }
}
