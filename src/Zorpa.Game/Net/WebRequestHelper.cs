using System.Net;
using System.Net.Http.Headers;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Zorpa;

/// <summary>What every request tells about the game and its device, and what became of a request.</summary>
public static class WebRequestHelper
{
    /// <summary>Some systems search long for their own name.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    private static Facts Current => Host.Current.Service<Facts>();

    /// <summary>Done once <see cref="BuildHeader"/> knows everything that it has to tell.</summary>
    public static Task Ready => Current.Address;

    public static void BuildHeader(HttpRequestMessage request, string trid)
    {
        Set(request.Headers, "Nation-Code", Setting.ServerCountryCode);
        Set(request.Headers, "App-Version", BuildSetting.Version);
        Set(request.Headers, "User-Agent", GetUserAgent());
        Set(request.Headers, "Accept-Language", Setting.Language);
        Set(request.Headers, "trid", trid);
        Set(request.Headers, "Cookie", Server.IsLoginSuccess ? Server.Cookie : $"{ServerAPI.COOKIE_LOGIN_TOKEN}={OstrelManager.AccessToken}");
        Set(request.Content!.Headers, "Content-Type", "application/x-protobuf; charset=utf-8");
        Set(request.Headers, "Accept", "application/x-protobuf");
        Set(request.Headers, "X-Real-Ip", Address);
    }

    /// <summary>Built once; the language, the address and the kind of network in it are those of that moment.</summary>
    public static string GetUserAgent()
    {
        if (Current.UserAgent != "") return Current.UserAgent;
        var device = $"Android; {RuntimeInformation.OSDescription}; {OstrelService.DeviceInfo?.Model};".Replace("(", "").Replace(")", "");
        var place = $"{Setting.Language}; {OstrelService.DeviceInfo?.Locale}; {OstrelService.TelephonyInfo?.CountryCode};";
        var network = $"{Address}; {(IsOnCarrierNetwork ? "_3G" : "_WIFI")}";
        return Current.UserAgent = $"ZORPA/{BuildSetting.Version} ({device} {place} {network})";
    }

    public static void ResetAgent() => Current.UserAgent = "";

    /// <summary>No answer arrived, for whatever reason.</summary>
    public static bool IsConnectFail(WebReply reply) => reply.Status is null;

    /// <summary>No answer, or one that reports a failure.</summary>
    public static bool HasNetworkError(WebReply reply) => reply.Status is null or >= HttpStatusCode.BadRequest;

    /// <summary>Anything but a success.</summary>
    public static bool HasError(WebReply reply) => reply.Status is null or < HttpStatusCode.OK or >= HttpStatusCode.MultipleChoices;

    internal static bool IsOnCarrierNetwork
    {
        get
        {
            var kinds = NetworkInterface.GetAllNetworkInterfaces()
                .Where(way => way.OperationalStatus == OperationalStatus.Up)
                .Select(way => way.NetworkInterfaceType)
                .Where(kind => kind != NetworkInterfaceType.Loopback)
                .ToList();
            return kinds.Count > 0 && kinds.All(kind => kind is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2);
        }
    }

    private static string Address => Ready.IsCompleted ? Current.Address.GetAwaiter().GetResult() : "";

    /// <summary>A line break in a value would begin a header of its own.</summary>
    private static void Set(HttpHeaders headers, string name, string value) =>
        headers.TryAddWithoutValidation(name, string.Concat(value.Where(letter => !char.IsControl(letter))));

    /// <summary>The device's own address; empty without a network.</summary>
    private static async Task<string> LocalIPAddress()
    {
        if (!NetworkInterface.GetIsNetworkAvailable()) return "";
        try
        {
            var addresses = await Dns.GetHostAddressesAsync(Dns.GetHostName(), AddressFamily.InterNetwork)
                .WaitAsync(Patience).ConfigureAwait(false);
            return addresses.FirstOrDefault()?.ToString() ?? "";
        }
        catch (Exception error) when (error is SocketException or TimeoutException)
        {
            return "";
        }
    }

    private sealed class Facts
    {
        public string UserAgent { get; set; } = "";
        public Task<string> Address { get; } = LocalIPAddress();
    }
}
