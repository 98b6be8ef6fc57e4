/*
 * Sends a test message to the remote log, or a request put together by hand, and logs what
 * happens. The fields keep the typed values between draws. DrawVulm passes its own straight to the
 * service it is handed; DrawNetwork leaves the work to Send, which builds the request and names
 * OnResponse to log the answer. Headers in both directions go through Shown before they are
 * logged, while the request itself carries the real values.
 */
using System.Text;
using Zorpa.Sdk;

namespace Zorpa;

// The remote log, and requests to any server.
public sealed partial class OstrelSDKSample
{
    /// <summary>Headers that let others in.</summary>
    private static readonly string[] Secrets = ["Authorization", "Cookie", "Token", "Key"];

    private VulmServiceLogType _vulmLogType = VulmServiceLogType.VulmServiceLogDebug;
    private string _vulmStability = SampleName;
    private string _vulmErrorCode = "-1000";
    private string _vulmErrorMessage = "test error message";
    private string _vulmLocation = $"{SampleName} Vulm Menu";

    /// <summary>
    /// A HEAD answer has no body in HTTP; choose another method to see one in OnResponse.
    /// </summary>
    private NetworkRequest.Method _networkRequestMethod = NetworkRequest.Method.HEAD;
    private CacheLoadControl _networkRequestCacheControl = CacheLoadControl.AlwaysNetwork;
    private bool _isStreamResponse;
    private bool _isChunkedUpload;
    /// <summary>
    /// Read from the build settings when the sample is created; after that the typed address
    /// counts.
    /// </summary>
    private string _networkRequestUrl = BuildSetting.Read("SamplePage");
    private string _networkRequestHeaders = "";
    private string _networkRequestBody = "";

    private void DrawVulm(VulmService log)
    {
        _vulmLogType = Choose("Log Type: ", _vulmLogType);
        _vulmStability = Edit("Stability: ", _vulmStability);
        _vulmErrorCode = Edit("Error Code: ", _vulmErrorCode);
        _vulmErrorMessage = Edit("Error Message: ", _vulmErrorMessage);
        _vulmLocation = Edit("Location: ", _vulmLocation);
        // Ends the draw unless the row is used, so a row added below this line would not be drawn
        // otherwise.
        if (!Row("Send Log Message")) return;
        LogDebug($$"""
            VulmService - SendLogMessage: {
            	logType:      {{_vulmLogType}},
            	stability:    {{_vulmStability}},
            	errorCode:    {{_vulmErrorCode}},
            	errorMessage: {{_vulmErrorMessage}},
            	location:     {{_vulmLocation}}
            }
            """);
        log.sendVulmLog(_vulmLogType, _vulmStability, _vulmErrorCode, _vulmErrorMessage, _vulmLocation);
    }

    private void DrawNetwork()
    {
        _networkRequestMethod = Choose("Method: ", _networkRequestMethod);
        _networkRequestCacheControl = Choose("Cache Load Policy: ", _networkRequestCacheControl);
        _isStreamResponse = Edit("Stream Response: ", _isStreamResponse);
        _isChunkedUpload = Edit("Chunked Upload: ", _isChunkedUpload);
        _networkRequestUrl = Edit("URL: ", _networkRequestUrl);
        _networkRequestHeaders = Edit("Headers(split with ';'): ", _networkRequestHeaders);
        _networkRequestBody = Edit("Body: ", _networkRequestBody);
        // The manager is asked for only when the row is used; if there is none, nothing is sent or
        // logged.
        if (Row("Send") && NetworkManager.getSharedNetworkManager() is { } network) Send(network);
    }

    private void Send(NetworkManager network)
    {
        LogDebug($"NetworkManager start to send request to {_networkRequestUrl}");
        LogDebug($"method: {_networkRequestMethod}");
        LogDebug($"cache control: {_networkRequestCacheControl}");
        LogDebug($"isStreamResponse: {_isStreamResponse}");
        LogDebug($"isChunkedUpload: {_isChunkedUpload}");
        var request = new NetworkRequest(_networkRequestUrl)
            .setMethod(_networkRequestMethod)
            .setCacheLoadControl(_networkRequestCacheControl)
            .setStreamResponse(_isStreamResponse)
            .setChunkedUpload(_isChunkedUpload);
        // With an empty field no body is set at all, rather than one of zero bytes. Text is sent
        // as UTF-8, so "é" takes two bytes.
        if (_networkRequestBody != "")
        {
            LogDebug($"body: '{_networkRequestBody}'");
            request.setBody(Encoding.UTF8.GetBytes(_networkRequestBody));
        }
        foreach (var header in _networkRequestHeaders.Split(';'))
        {
            // Cuts at the first colon only, so "Host: a:80" gives the name "Host" and the value
            // "a:80". Entries without a colon, or with an empty name or value, are skipped; that
            // covers an empty field and a trailing semicolon. A semicolon always ends the entry,
            // so no value can hold one.
            if (header.Split(':', 2, StringSplitOptions.TrimEntries) is not [{ Length: > 0 } name, { Length: > 0 } value]) continue;
            LogDebug($"add header - '{name}':'{Shown(name, value)}'");
            request.appendHeader(name, value);
        }
        network.send(request, OnResponse, true);
    }

    private void OnResponse(NetworkResponse response)
    {
        LogDebug($"NetworkManager send request callback\n\t isSuccess: {response.isSucceed()}; isCache: {response.isCached()}");
        LogDebug($"\t Connection type: {response.getConnectionType()}");
        // A failed request logs status and message only; headers and body are left out.
        if (!response.isSucceed())
        {
            LogDebug($"Error[{response.getStatus()}]: {response.getErrorMessage()}");
            return;
        }
        var headers = response.getHeaders().Select(header => $"\n{header.Key}: {Shown(header.Key, header.Value)}");
        LogDebug($"------ Response headers ---------{string.Concat(headers)}");
        var body = response.getBody();
        // The length counts bytes, not characters. The body is decoded as UTF-8 whatever its
        // content type, so binary data will be unreadable in the log.
        LogDebug($"------ Response body ---------\n{(body is null ? "(null)" : $"{body.Length}bytes{Encoding.UTF8.GetString(body)}")}");
    }

    /// <summary>
    /// Matches parts of a name in any case: "Set-Cookie" and "X-Api-Key" show "…", "Content-Type"
    /// shows its value. A short entry in Secrets therefore hides many headers.
    /// </summary>
    private static string Shown(string name, string value) =>
        Secrets.Any(secret => name.Contains(secret, StringComparison.OrdinalIgnoreCase)) ? "…" : value;
}
