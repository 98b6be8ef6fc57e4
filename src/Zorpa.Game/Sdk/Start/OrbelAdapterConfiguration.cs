/*
 * Holds the consumer key and secret that an OstrelConfiguration carries, where the copy
 * constructor lets each configuration keep an object of its own and Null builds a new object at
 * each call, so that setters used on one never reach another.
 */
namespace Zorpa.Sdk;

public sealed class OrbelAdapterConfiguration : Record<OrbelAdapterConfiguration>
{
    private string _consumerKey;
    private string _consumerSecret;

    public OrbelAdapterConfiguration(string consumerKey, string consumerSecret) =>
        (_consumerKey, _consumerSecret) = (consumerKey, consumerSecret);

    public OrbelAdapterConfiguration(OrbelAdapterConfiguration other) : this(other._consumerKey, other._consumerSecret) { }

    /// <inheritdoc cref="GoogleAdapterConfiguration.Null"/>
    public static OrbelAdapterConfiguration Null => new("", "");

    /// <summary>
    /// Null is a new object at each call, so this rests on the inherited Equals comparing contents;
    /// a comparison by reference could never match.
    /// </summary>
    public bool isNull() => Equals(Null);

    public string getConsumerKey() => _consumerKey;
    public void setConsumerKey(string key) => _consumerKey = key;
    public string getConsumerSecret() => _consumerSecret;
    public void setConsumerSecret(string secret) => _consumerSecret = secret;
}
