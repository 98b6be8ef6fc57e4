/*
 * Describes this machine once, when the object is made: system, maker, model, language, country
 * and a lasting identifier. The constructor takes the identifier from a private file or makes one,
 * then fills both records, which share the country derived from the language. What can't be found
 * out becomes a fixed word for unknown instead of an error.
 */
using System.Runtime.InteropServices;

namespace Zorpa.Sdk;

/// <summary>This machine, and the number by which servers know it again.</summary>
internal sealed class Device
{
    private const string Vendor = "sys_vendor", Product = "product_name", Version = "product_version";

    private readonly PrivateFile<string> _id = new("device");
    private readonly string _language = Host.Current.Settings.Language;

    public Device()
    {
        // A damaged or unreadable file counts as none here, so the device gets a new identifier
        // and the file is written anew.
        Id = _id.TryRead() ?? MakeId();
        Details = new DeviceDetails
        {
            Platform = RuntimeInformation.OSDescription,
            PlatformVersion = $"{Environment.OSVersion.Version}",
            Manufacturer = Read(Vendor),
            Model = Read(Product),
            ModelVersion = Read(Version),
            Identifier = Id,
            Language = _language,
            Country = Country,
        };
        Telephony = new TelephonyDetails { Country = Country };
    }

    public string Id { get; }
    public DeviceDetails Details { get; }
    public TelephonyDetails Telephony { get; }

    /// <summary>The game ships without the system's tables of countries, so the language has to tell.</summary>
    private string Country => _language switch { "ko" => "KR", "ja" => "JP", "tw" => "TW", "th" => "TH", _ => "US" };

    private string MakeId()
    {
        var id = Guid.NewGuid().ToString("N");
        try
        {
            // When this fails, the new identifier still serves until the program ends.
            _id.Write(id);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Host.Current.Log.Error(null, $"Servers will take this device for a new one the next time: {error.Message}");
        }
        return id;
    }

    private static string Read(string fact)
    {
        // Linux shows the firmware's facts as small files here. Where there is no such file, the
        // fact is unknown.
        var file = $"/sys/class/dmi/id/{fact}";
        try
        {
            return File.Exists(file) && File.ReadAllText(file).Trim() is { Length: > 0 } text ? text : DeviceDetails.DeviceDetailsUnknown;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return DeviceDetails.DeviceDetailsUnknown;
        }
    }
}
