namespace Zorpa.Sdk;

/// <summary>Why the platform couldn't do something. Each service has codes of its own.</summary>
public sealed class Error : Record<Error>
{
    public const int NoError = 0;

    private int _code = NoError;
    private string _message = "";

    public Error() { }

    public Error(int code, string message) => (_code, _message) = (code, message);

    public Error(Error other) => CopyData(other);

    public int getCode() => _code;
    public void setCode(int code) => _code = code;
    public string getMessage() => _message;
    public void setMessage(string message) => _message = message;
    public bool hasError() => _code != NoError;
}
