namespace Zorpa.Sdk;

/// <summary>What requests and responses have in common.</summary>
public abstract class HttpRecord<T> : Record<T> where T : HttpRecord<T>
{
    private protected byte[] Body { get; set; } = [];
    private protected StringStringMap Headers { get; } = [];

    /// <summary>Empty when there is none of that name.</summary>
    public string getHeader(string name) => Headers.GetValueOrDefault(KeyOf(name), "");

    public StringStringMap getHeaders() => Copies.Of(Headers);

    /// <summary>Null when it is empty.</summary>
    public byte[]? getBody() => Body is [] ? null : [.. Body];

    /// <summary>Names of headers are the same in small and in capital letters.</summary>
    private protected string KeyOf(string name) =>
        Headers.Keys.FirstOrDefault(key => key.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? name;
}
