using System.Text.Json.Serialization;
using Zorpa;

/// <summary>A yes or no that calls back by itself.</summary>
public sealed partial class OKResponse : Message
{
    [JsonIgnore]
    public Action? OnSuccess { get; set; }

    [JsonIgnore]
    public Action? OnFail { get; set; }

    public void CheckResult() => (Success ? OnSuccess : OnFail)?.Invoke();
}
