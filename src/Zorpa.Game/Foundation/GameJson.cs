using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using VessaCorp.Skarn.Promotion;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>
/// How what the game writes and reads looks as JSON, worked out while compiling. What is new belongs into this list. Members
/// that a file may leave out have a "set": an "init" would lose the value that they begin with.
/// </summary>
[JsonSerializable(typeof(QuentaStage))]
[JsonSerializable(typeof(QuentaStage_R2))]
[JsonSerializable(typeof(QuentaStage_R3))]
[JsonSerializable(typeof(QuentaStage_R4))]
[JsonSerializable(typeof(QuentaStage_R5))]
[JsonSerializable(typeof(QuentaStage_R6))]
[JsonSerializable(typeof(QuentaStage_R7))]
[JsonSerializable(typeof(LocalStageBalanceInfo))]
[JsonSerializable(typeof(SkillPreviewGameStageManager.StageMapData))]
[JsonSerializable(typeof(SnakeBalance))]
[JsonSerializable(typeof(Localizator.LocalKeyValueSet[]))]
[JsonSerializable(typeof(KeyValuePair<CountStorage.ItemUseKey, int>[]))]
[JsonSerializable(typeof(Dictionary<string, List<string>>))]
[JsonSerializable(typeof(Dictionary<string, OstrelBillingProductInfo>))]
[JsonSerializable(typeof(FileDownloadMetric))]
[JsonSerializable(typeof(FileDownloadMetricList))]
[JsonSerializable(typeof(TotalDownloadMetric))]
[JsonSerializable(typeof(CallbackRequest))]
[JsonSerializable(typeof(StandInSettings))]
[JsonSerializable(typeof(Credentials))]
[JsonSerializable(typeof(Guest))]
[JsonSerializable(typeof(PaidOrder[]))]
[JsonSerializable(typeof(Pushes.Registration))]
[JsonSerializable(typeof(HashSet<long>))]
[JsonSerializable(typeof(ReplayRecorder))]
[JsonSerializable(typeof(WrittenGame))]
[JsonSerializable(typeof(WrittenChoice))]
[JsonSerializable(typeof(Refill))]
[JsonSerializable(typeof(Policy))]
[JsonSerializable(typeof(PlayResult))]
internal sealed partial class GameJson : JsonSerializerContext
{
    public static JsonTypeInfo<T> Of<T>() => Default.Options.Of<T>();

    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Messages and maps are written wherever the game is used, before anybody could be asked.")]
    internal static void Join() => ObjectMapper.More = Default;
}
