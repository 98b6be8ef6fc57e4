/*
 * Runs the downloader from login to finished files and checks what is fetched, kept, deleted and
 * shown. Restart opens a new host on the same player folder, which is how a later start of the
 * game is played. Fetch gets the list of differences, Run downloads it, and Update does both and
 * then puts the result in force. Seen sums up the state as three words, for kit, ui and table.
 * Callbacks leave their results in fields, and the test steps the host until these are filled.
 */
using PB.Auth;
using PB.Resource;
using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>
/// The downloader with the real server. Each test begins with a program that has the bundles "kit" and "ui", which needs
/// it, and a table; the server offers the same until the test changes it.
/// </summary>
public sealed class DownloaderTests : IAsyncDisposable, IDownloaderReporter
{
    private readonly Folder _root = new(Directory.CreateTempSubdirectory("zorpa-").FullName);
    private readonly OfferedContent _offer;
    private readonly LocalServer _server;
    /// <summary>
    /// Collects the logs of all hosts a test opens, including those on copied storage.
    /// </summary>
    private readonly List<string> _logged = [];
    private readonly List<FileDownloadMetric> _metrics = [];
    private Host _host = null!;
    private DownloadListResult? _list;
    private DownloadResult? _result;
    /// <summary>
    /// The finished size at the first progress report of a run, or null if none came.
    /// </summary>
    private long? _sizeAtStart;

    public DownloaderTests()
    {
        _offer = new OfferedContent(_root.Find("offered"));
        // Both folders get the same content, so the first update of an unchanged offer has nothing
        // to fetch.
        foreach (var content in new[] { _offer, new OfferedContent(_root.Find("program")) })
        {
            content.Bundle("kit", "old");
            content.Bundle("ui", "old", "kit");
            content.Data("Item/item.json", "old");
            content.Publish();
        }
        _server = new LocalServer(new ServerSettings { ContentFolder = _offer.Folder.Location, Content = new ServerSettings().Content });
        // Has to run before Restart, which passes its address to the host.
        _server.Start();
        Restart();
    }

    private static string Storage => ResourceHelper.GetRoot();

    [Fact]
    public void Only_what_differs_is_fetched_and_the_next_start_shows_it()
    {
        Assert.Empty(Update());
        var list = new FileInfo(Path.Combine(Storage, "assetBundleList.txt"));
        Restart();
        Assert.Empty(Update());
        // Without a new revision the list isn't even asked for.
        Assert.Equal(list.LastWriteTimeUtc, new FileInfo(list.FullName).LastWriteTimeUtc);
        Assert.Equal("old old old", Seen());

        _offer.Bundle("kit", "new");
        _offer.Data("Item/item.json", "new");
        _offer.Publish();
        Restart();
        // The ui bundle needs kit but has not changed itself, so it is not fetched again.
        Assert.Equal(["bundles/kit", "Item/item.json"], Update());
        Assert.Equal("new old new", Seen());
        Restart();
        Assert.Equal("new old new", Seen());
        Assert.Empty(Update());

        // Back to what the program has: nothing to fetch, and nothing left of what came in between.
        _offer.Bundle("kit", "old");
        _offer.Data("Item/item.json", "old");
        _offer.Publish();
        Restart();
        Assert.Empty(Update());
        Assert.Equal("old old old", Seen());
        // The program's own files serve again, so the downloaded copies are deleted along with
        // their folder.
        Assert.False(Directory.Exists(Path.Combine(Storage, "bundles")));
        Assert.Empty(_logged);
    }

    [Fact]
    public void A_start_uses_all_of_a_download_or_nothing_wherever_the_last_one_was_killed()
    {
        // All three parts change, so any mixture, such as "new old old", would show that a
        // half-finished download was used.
        _offer.Bundle("kit", "new");
        _offer.Bundle("ui", "new", "kit");
        _offer.Data("Item/item.json", "new");
        _offer.Publish();
        var seen = new List<string>();
        Fetch();
        ResourceDownloader.Instance.StartDownload(result => _result = result, null);
        for (var step = 0; _result is null; step++)
        {
            _host.Step();
            // Copies the storage after every step, as if the game had been killed just then, and
            // starts another host on the copy. That host is closed at the end of each round,
            // before the download goes on.
            var copy = _root.Find($"killed{step}");
            Copy(_host.Storage.Location, copy);
            using var next = Open(copy);
            AssetBundleLoader.Instance.Initialize();
            seen.Add(Seen());
        }
        // Distinct keeps the order of first appearance, so old must come before new and nothing
        // may come in between.
        Assert.Equal(["old old old", "new new new"], seen.Distinct());
        Assert.Empty(_logged);
    }

    [Fact]
    public void What_came_half_and_was_taken_back_is_forgotten()
    {
        Update();
        _offer.Bundle("kit", "new");
        _offer.Publish();
        using var server = new ScriptedServer();
        // The lists arrive but the manifest, /Android, does not, so this fetch ends halfway.
        server.Answer = call => call.Path == "/Android" ? new Answer(404) : new Answer(200, _offer.Folder.Read(call.Path.Trim('/'))!);
        Restart();
        Fetch(info => info.assetBundleInfo!.RootUri = server.Address.AbsoluteUri);
        Assert.Equal(DownloadListError.AssetBundleManifestFail, _list!.error);

        _offer.Bundle("kit", "old");
        _offer.Publish();
        Restart();
        // The list with the new kit was received before the failure. If it were still believed,
        // the kit would seem to differ from the offer.
        Assert.Empty(Update());
        Assert.Equal("old old old", Seen());
    }

    /// <summary>
    /// Covers a right half, which is resumed; a whole right file, which needs no request; a whole
    /// file with a wrong byte and one that is too long, which are both fetched from the start.
    /// </summary>
    [Theory]
    [InlineData(0.5f, true, "RESUME")]
    [InlineData(1, true, "")]
    [InlineData(1, false, "NONE")]
    [InlineData(1.5f, true, "NONE")]
    public void What_an_earlier_start_left_is_not_fetched_again(float share, bool isRight, string strategy)
    {
        _offer.Bundle("kit", new string('x', 5000));
        _offer.Publish();
        Fetch();
        var file = Assert.Single(_list!.downloadResourceInfos!);
        var bytes = _offer.Folder.Read(file.fileName)!;
        // Changes the last byte alone, so the size is right and only the content gives it away.
        if (!isRight) bytes[^1]++;
        Array.Resize(ref bytes, (int)(bytes.Length * share));
        // The address has to match the one under which the downloader looks for its unfinished
        // files, or this would not be found.
        new Folder(Storage).Write($"Unfinished/{ResourceList.AddressOf(file)}", bytes);

        Restart();
        Assert.Equal(["bundles/kit"], Update());
        // Whatever lies there counts as finished at the start, even the wrong or overlong file,
        // because it is examined later.
        Assert.Equal(bytes.Length, _sizeAtStart);
        // For example, with 1000 bytes left by the earlier start the range is "bytes=1000-". The
        // other strategies send no range.
        Assert.Equal((strategy, strategy == "RESUME" ? $"bytes={bytes.Length}-" : ""), (_metrics[^1].strategy, _metrics[^1].range));
        Assert.Equal(_offer.Folder.Read(file.fileName), new Folder(Storage).Read(file.fileName));
    }

    [Fact]
    public void A_file_that_the_disk_damaged_is_fetched_again()
    {
        _offer.Bundle("kit", "new");
        _offer.Publish();
        Update();
        var kit = Path.Combine(Storage, "bundles/kit");
        // Overwrites the first byte and keeps the length, so a check by size would miss it.
        using (var file = File.OpenWrite(kit)) file.WriteByte(1);

        Restart();
        // The damaged kit is passed over and the program's own is shown until the next update.
        Assert.Equal("old old old", Seen());
        Assert.Equal(["bundles/kit"], Update());
        Restart();
        Assert.Equal("new old old", Seen());

        // Lost notes are no reason to fetch what is there.
        _host.Preferences.Clear(stays: _ => false);
        Restart();
        Assert.Empty(Update());
        Assert.Equal("new old old", Seen());
    }

    [Fact]
    public void Each_language_gets_its_own_variants_and_no_texts_of_another()
    {
        foreach (var language in new[] { "ja", "ko" })
        {
            _offer.Bundle($"title.{language}", language);
            _offer.Data($"Message/ui.{language}.variant", language);
        }
        // The plain title is for languages without a variant: ja and ko must not fetch it, and th
        // must.
        _offer.Bundle("title", "plain");
        _offer.Publish();
        Assert.Equal(["bundles/title.ja", "Message/ui.ja.variant"], Update("ja"));
        Assert.Equal(["bundles/title.ko", "Message/ui.ko.variant"], Update("ko"));
        // The texts written here are two letters long, which separates them from any others. The
        // one for ja must be gone after the change to ko.
        Assert.Equal(["ko"], QuentaResources.GetNonAssetFiles("Message").Where(text => text.Length == 2));
        Assert.Equal(["bundles/title"], Update("th"));
    }

    [Fact]
    public void What_no_list_names_goes_unless_it_is_of_a_kind_without_a_list()
    {
        foreach (var name in new[] { "bundles/gone", "Item/gone.json", "Unfinished/bundles/kit_7" }) new Folder(Storage).Write(name, "?"u8);
        QuentaResources.SaveNonAssetFile("Item/mine", "mine");

        // Without a bundle list nobody can tell whether bundles/gone is wanted, so it stays.
        // Unfinished files go even if they belong to a bundle.
        Fetch(info => info.assetBundleInfo = null);
        Assert.Equal(["Item/gone.json", "Unfinished/bundles/kit_7"], Deleted());
        Fetch();
        // Now there is a bundle list, and the two from before are not named again because they are
        // already deleted.
        Assert.Equal(["bundles/gone"], Deleted());
        // What the game saved itself is in no list either, but is not the downloader's to delete.
        Assert.Equal("mine", QuentaResources.GetNonAssetFile("Item/mine"));

        IEnumerable<string> Deleted() => _list!.deletedResourceNames!.Select(path => Path.GetRelativePath(Storage, path)).Order(StringComparer.Ordinal);
    }

    [Fact]
    public void A_list_that_is_broken_or_missing_is_told_and_not_used()
    {
        _offer.Publish("nonAssetBundleList.txt.lz4", "../evil,1,1\r\n"u8.ToArray());
        Fetch();
        // The preference still gives the default of -1, so a list that could not be read leaves no
        // number behind.
        Assert.Equal((DownloadListError.ResourceListParsingFail, -1), (_list!.error, _host.Preferences.Number("rnv", -1)));
        _offer.Folder.Write("assetBundleList.txt.lz4", "half a frame"u8);
        Fetch();
        // The other list is still broken, but the error of the bundle list is the one reported.
        Assert.Equal(DownloadListError.FileStreamError, _list!.error);
        Fetch(info => info.assetBundleInfo!.RootUri += "nowhere/");
        Assert.Equal(DownloadListError.AssetBundleListFail, _list!.error);
        Fetch(info => (info.assetBundleInfo!.Revision, info.nonAssetBundleInfo!.RootUri) = (0, ""));
        Assert.Equal(DownloadListError.InitializationFail, _list!.error);
    }

    [Fact]
    public void What_can_not_be_had_is_given_up_and_the_next_run_takes_its_time()
    {
        _offer.Bundle("kit", "new");
        _offer.Data("Item/item.json", "new");
        _offer.Publish();
        // Kept so that the file can be put back after the list has promised it and the server has
        // lost it.
        var kit = _offer.Folder.Read("bundles/kit")!;
        _offer.Folder.Delete("bundles/kit");

        Fetch();
        Assert.InRange(Run(), 6, 7);
        Assert.False(_result!.success);
        Assert.Equal(new DownloadFailInfo("bundles/kit", DownloadError.UnexpectedError), Assert.Single(_result.failedDownloadList));
        // The table still arrives although the kit fails. Failed runs are counted before the
        // current one, so the first failure reports 0.
        Assert.Equal((1, 0), (_result.completedDownloadList.Count, _result.failedRuns));
        Assert.InRange(Run(), 6, 7);
        // The runs last about 6, 6, 9 and 12 seconds: from the third on, each failed run adds
        // three to the wait.
        Assert.InRange(Run(), 9, 10);
        Assert.InRange(Run(), 12, 13);
        Assert.Equal(3, _result.failedRuns);
        // The new table is there already but must not be used without the kit.
        Assert.Equal("old old old", Seen());

        _offer.Folder.Write("bundles/kit", kit);
        // Whoever asks for it doesn't wait.
        ResourceDownloader.Instance.Hurry();
        Assert.InRange(Run(), 0, 1);
        Assert.True(_result.success);
        // A success sets the count back, so later runs start without the wait.
        Assert.Equal(0, _result.failedRuns);
    }

    [Fact]
    public void A_server_that_falls_silent_is_asked_again()
    {
        _offer.Bundle("kit", "new");
        _offer.Publish();
        // Declared before the server and therefore disposed after it, as its answers wait on this
        // event.
        using var silence = new ManualResetEventSlim();
        using var server = new ScriptedServer();
        server.Answer = _ =>
        {
            if (silence.IsSet) return new Answer(200, _offer.Folder.Read("bundles/kit")!);
            silence.Wait();
            return null;
        };
        // A step waits one real second at most for the server, or the silence would hold up the
        // test for long.
        Restart(patience: 1);
        // Only the files come from the silent server; login and lists still use the real one.
        Fetch(info => info.assetBundleInfo!.ResourceUri = server.Address.AbsoluteUri);
        ResourceDownloader.Instance.StartDownload(result => _result = result, null);
        // Once it is given up the game's seconds fly by, so nobody can tell how many pass until that has come through.
        _host.Step(59 * Clock.StepsPerSecond);
        Assert.Equal(DownloadError.NoError, _metrics[0].error);
        // Polls the metric that the downloader goes on changing. The error must appear after 59
        // seconds and not before.
        Assert.True(_host.StepUntil(() => _metrics[0].error == DownloadError.RequestTimeOut, limit: int.MaxValue));
        // Releases the held answer and lets the repeated request through with the real file.
        silence.Set();
        Assert.True(_host.StepUntil(() => _result is not null));
        Assert.True(_result!.success);
    }

    [Fact]
    public void A_reporter_keeps_to_this_machine_unless_it_is_told_where_to_report()
    {
        for (var i = 0; i < 12; i++) _offer.Bundle($"part{i}", "new");
        _offer.Publish();
        BrenixReporter.Instance.Initialize(new BrenixConfig { userKey = "me" });
        Fetch();
        ResourceDownloader.Instance.AddDownloaderReporter(BrenixReporter.Instance);
        ResourceDownloader.Instance.AddDownloaderReporter(new ConsoleReporter());
        Run();
        // Closes the host before its log is read.
        _host.Dispose();
        var log = File.ReadAllText(_root.Find("player/logs/downloads.log"));
        // Twelve files complete, but ten have an entry of their own. With the two totals that
        // makes 2 + 10 = 12 entries, each bearing the user's key.
        Assert.Equal((2, 10, 12), (Count("\"logType\":\"TOTAL\""), Count("\"logType\":\"FILE\""), Count("[Complete]")));
        Assert.Equal(12, Count("\"userKey\":\"me\""));

        // Splitting gives one piece more than there are matches: two matches make three pieces.
        int Count(string text) => log.Split(text).Length - 1;
    }

    [Fact]
    public void A_full_disk_is_told_and_harms_nothing()
    {
        // The device that is always full exists on Linux; elsewhere the test ends here without
        // checking anything.
        if (!File.Exists("/dev/full")) return;
        _offer.Bundle("kit", "new");
        _offer.Publish();
        Fetch();
        var part = Path.Combine(Storage, $"Unfinished/{ResourceList.AddressOf(_list!.downloadResourceInfos![0])}");
        Directory.CreateDirectory(Path.GetDirectoryName(part)!);
        // The unfinished file becomes a link to the full device, so the downloader's own writing
        // fails with a real error of the system.
        File.CreateSymbolicLink(part, "/dev/full");
        Run();
        Assert.Equal(DownloadError.FileStreamError, Assert.Single(_result!.failedDownloadList).error);
        Assert.Equal("old old old", Seen());
        // Without a buffer the byte is written at once and the error arises inside
        // Record.Exception, not later on closing.
        using var full = new FileStream("/dev/full", FileMode.Open, FileAccess.Write, FileShare.None, bufferSize: 0);
        Assert.True(ResourceHelper.IsDiskFull(Record.Exception(() => full.WriteByte(1))));
    }

    [Fact]
    public void A_new_program_does_not_use_what_was_downloaded_for_the_old_one()
    {
        _offer.Bundle("kit", "new");
        _offer.Publish();
        Update();
        // Replaces the program's content under the same player folder, as an update of the game
        // does. The downloaded "new" must not hide "newest".
        var program = new OfferedContent(_root.Find("program"));
        program.Bundle("kit", "newest");
        program.Bundle("ui", "newest", "kit");
        program.Data("Item/item.json", "newest");
        program.Publish();

        Restart();
        Assert.Equal("newest newest newest", Seen());
    }

    [Fact]
    public void Few_files_come_at_once_and_one_begins_a_frame()
    {
        for (var i = 0; i < 9; i++) _offer.Bundle($"part{i}", "new");
        _offer.Publish();
        Fetch();
        var most = 0;
        var begun = new List<int>();
        var answers = new List<DownloadError>();
        // The second call comes while the first still runs and has to be refused.
        ResourceDownloader.Instance.StartDownload(result => answers.Add(result.error), null);
        ResourceDownloader.Instance.StartDownload(result => _result = result, null);
        while (answers.Count < 2)
        {
            var before = Begun();
            _host.Step();
            begun.Add(Begun() - before);
            // Files being checked count as well, since they still hold their place among those
            // under way.
            most = Math.Max(most, _host.Scenes.FindAll<BaseDownloader>().Count(one => one.state is DownloadState.Processing or DownloadState.CheckingFile));
        }
        Assert.Equal([DownloadError.AlreadyRunning, DownloadError.NoError], answers);
        // Both answers, the refusal and the final result, reach the first call's callback; the
        // second call's is not used.
        Assert.Null(_result);
        Assert.Equal(1, begun.Max());
        // At least two shows that files do overlap, and three is the most allowed.
        Assert.InRange(most, 2, 3);

        // A metric has no start time until its file has begun, so the difference over one step is
        // the number begun in that frame.
        int Begun() => _metrics.Count(metric => metric.startTime != default);
    }

    public async ValueTask DisposeAsync()
    {
        // The host leaves before the server it talks to, and the folder goes last because both use
        // it.
        _host.Dispose();
        await _server.DisposeAsync();
        Directory.Delete(_root.Location, recursive: true);
    }

    /// <summary>
    /// Keeps the downloader's own objects, so tests can read from them how each file fares later
    /// on.
    /// </summary>
    void IDownloaderReporter.OnDownloadStart(List<FileDownloadMetric> metrics) => _metrics.AddRange(metrics);
    void IDownloaderReporter.OnDownloadProgress(List<FileDownloadMetric> metrics, int speed) { }
    void IDownloaderReporter.OnDownloadEnd(List<FileDownloadMetric> metrics) { }
    void IDownloaderReporter.OnDownloadFailed(FileDownloadMetric metric) { }

    /// <summary>What the game shows of the kit and the screens, and what a table says.</summary>
    private static string Seen() =>
        $"{QuentaResources.GetAsset<SceneObject>("kit", "Sign")!.Name} {QuentaResources.GetAsset<SceneObject>("ui", "Sign")!.Name} {QuentaResources.GetMasterTable("Item/item")}";

    /// <param name="patience">Real seconds for which a step waits for the server.</param>
    private void Restart(double patience = 10)
    {
        // There is no host yet when the constructor calls this.
        _host?.Dispose();
        // Storage is the same folder every time, so downloads and preferences outlast the host.
        _host = Open(_root.Find("player"), patience);
        AssetBundleLoader.Instance.Initialize();
    }

    private Host Open(string storage, double patience = 10)
    {
        var host = new Host(new HostSettings
        {
            Assemblies = [typeof(Game).Assembly],
            ContentFolder = _root.Find("program"),
            StorageFolder = storage,
            Server = _server.Address,
            Patience = TimeSpan.FromSeconds(patience),
        });
        // Messages go to the shared list, so an empty list at the end speaks for every host that
        // was open.
        host.Log.Written += (_, text) => _logged.Add(text);
        return host;
    }

    /// <summary>From the login to the list of what is to be downloaded.</summary>
    private void Fetch(Action<ResourceDownloaderInfo>? change = null, string language = "en")
    {
        // Cleared so that the wait below can't end on the list of an earlier fetch.
        _list = null;
        GameTest.SignInAsGuest();
        // The resource request is sent from the login's callback, as it needs the session that the
        // login opens.
        Server.RequestQuietly<PBLoginResponse>(ServerAPI.LOGIN_BY_TOKEN, _ => Server.RequestQuietly<PBResourceResponse>(ServerAPI.RESOURCE, reply =>
        {
            var info = new ResourceDownloaderInfo
            {
                assetBundleInfo = reply.Find(PBResourceRdeploy.AssetBundles),
                nonAssetBundleInfo = reply.Find(PBResourceRdeploy.NonAssetBundles),
            };
            change?.Invoke(info);
            var downloader = ResourceDownloader.Instance;
            downloader.Clear();
            downloader.AddDownloaderReporter(this);
            downloader.Init(info, NetworkStrategy.Create(4096, 3, 3, 32, 15, 60));
            // Has to be set before the list is fetched, because it decides which variants get into
            // it.
            downloader.variants = [language];
            downloader.FetchDownloadList(result => _list = result);
        }));
        // A host without patience takes many steps for it.
        Assert.True(_host.StepUntil(() => _list is not null, limit: 1_000_000));
    }

    /// <summary>The seconds until a run has ended.</summary>
    private double Run()
    {
        var begun = _host.Clock.RealTime;
        (_result, _sizeAtStart) = (null, null);
        // The first report sets the size and later ones leave it, through the ??=.
        ResourceDownloader.Instance.StartDownload(result => _result = result, progress => _sizeAtStart ??= progress.finishedDownloadSize);
        Assert.True(_host.StepUntil(() => _result is not null));
        return _host.Clock.RealTime - begun;
    }

    /// <summary>Everything that a start does, with the names of what was fetched.</summary>
    private string[] Update(string language = "en")
    {
        Fetch(language: language);
        Run();
        Assert.True(_result!.success);
        // Puts the new files in force within this host, so Seen shows them without a restart.
        AssetBundleLoader.Instance.Initialize();
        QuentaResources.InitResourceList();
        // Sorted without regard to case, as files finish in no fixed order; bundles/kit thus comes
        // before Item/item.json.
        return [.. _result.completedDownloadList.Order(StringComparer.OrdinalIgnoreCase)];
    }

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        // The names are taken at one moment and copied afterwards, while the downloader may still
        // be moving files.
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            // What is just getting its name may be gone from where it was.
            if (Record.Exception(() => File.Copy(file, copy)) is not (null or FileNotFoundException)) throw new IOException(file);
        }
    }
}
