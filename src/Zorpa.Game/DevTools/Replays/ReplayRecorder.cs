using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zorpa;

/// <summary>What was written down of a game: for each of its actors the records that it added, in their order.</summary>
public sealed class ReplayRecorder
{
    public const string SAVE_PATH = "replay";

    /// <summary>There is one recording. The next one takes its place.</summary>
    private const string OnlyName = "TodayTest";

    public static ReplayRecorder Instance { get => Running.Recorder; set => Running.Recorder = value; }

    /// <summary>The name of the recording in progress; empty while there is none.</summary>
    public static string RecordStartTime { get => Running.Name; private set => Running.Name = value; }

    public Dictionary<string, List<JsonObject>> CaptureDataDict { get; set; } = [];

    private static Recording Running => Host.Current.Service<Recording>();

    private static string FileOf(string name) => $"{SAVE_PATH}/{name}";

    public static void RecordStart()
    {
        Instance.CaptureDataDict.Clear();
        RecordStartTime = OnlyName;
    }

    /// <summary>Counts only while a recording runs.</summary>
    public static void AddCaptureData(string actor, JsonObject record)
    {
        if (RecordStartTime == "") return;
        if (!Instance.CaptureDataDict.TryGetValue(actor, out var records)) Instance.CaptureDataDict.Add(actor, records = []);
        records.Add(record);
    }

    /// <summary>Saves what there is, and goes on.</summary>
    public static void Record()
    {
        if (RecordStartTime != "") QuentaResources.SaveNonAssetFile(FileOf(RecordStartTime), ObjectMapper.Write(Instance));
    }

    /// <summary>Ends the recording. What was written down stays until the next one.</summary>
    public static void RecordReset() => RecordStartTime = "";

    /// <summary>Keeps what was recorded and ends the recording, if there is one.</summary>
    public static void RecordQuit()
    {
        Record();
        RecordReset();
    }

    /// <exception cref="InvalidDataException">There is no such recording, or it is damaged.</exception>
    public static void Load(string name)
    {
        var text = QuentaResources.GetNonAssetFile(FileOf(name)) ?? throw new InvalidDataException(
            $"There is no replay \"{name}\" that can be read. Play a stage with --developer on and go home, and there is a new one.");
        Instance = Parse(text, name);
        RecordReset();
    }

    /// <summary>The same for a file that somebody has handed on, which can be loaded without a name from now on.</summary>
    public static void Import(string file)
    {
        string text;
        try
        {
            text = QuentaResources.FileToString(file);
        }
        catch (Exception error) when (error is not (IOException or UnauthorizedAccessException))
        {
            throw new InvalidDataException($"{file} is no replay, or it is damaged. Ask for it once more.", error);
        }
        Instance = Parse(text, file);
        QuentaResources.SaveNonAssetFile(FileOf(OnlyName), text);
    }

    /// <summary>Writes the recording for somebody else.</summary>
    public static void Export(Folder folder, string file) => folder.Write(file, TableFile.Write(ObjectMapper.Write(Instance)));

    private static ReplayRecorder Parse(string text, string name)
    {
        try
        {
            if (ObjectMapper.Read<ReplayRecorder>(text) is { CaptureDataDict: { } actors } read
                && actors.Values.All(records => records?.TrueForAll(record => record is not null) == true)) return read;
            throw new JsonException("Records are missing.");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"The replay \"{name}\" is damaged: {error.Message}", error);
        }
    }

    private sealed class Recording
    {
        public ReplayRecorder Recorder { get; set; } = new();
        public string Name { get; set; } = "";
    }
}
