/*
 * Drives AssetBundleManager through fetching, keeping, replacing and cancelling a package, against
 * a server inside the test. Open enters the zoo and has Web answer for the host: it notes each
 * request in asked and sends the zip in package, or 404 while that is null. Fetch starts a
 * download and runs frames, and FetchAgain first forgets the loaded state, so that disk and
 * version record decide whether the server is asked. The test of a slow download uses a real HTTP
 * listener instead, because it needs an answer that stops halfway.
 */
using System.IO.Compression;

namespace Game.Tests.Media;

/// <summary>A server with one package, and a world that comes in it.</summary>
public class BundleTests : FreshGame
{
    const string Host = "content.example", Cat = "worlds/jungle/cat.txt";

    readonly AssetBundleMeta jungle = new() { bundlePath = "worlds/jungle", version = 3 };
    readonly List<string> asked = [];
    byte[]? package = Pack(("assets/resourcebundles/" + Cat, "meow"));

    static AssetBundleManager Bundles => AssetBundleManager.Instance;

    /// <summary>
    /// The archive has to be closed before the bytes are taken, as a zip gets its directory only
    /// then. Each entry is closed before the next one is made, because an archive being created
    /// allows one open entry at a time.
    /// </summary>
    static byte[] Pack(params (string Name, string Text)[] files)
    {
        using var made = new MemoryStream();
        using (var zip = new ZipArchive(made, ZipArchiveMode.Create))
            foreach (var (name, text) in files)
            {
                using var writer = new StreamWriter(zip.CreateEntry(name).Open());
                writer.Write(text);
            }
        return made.ToArray();
    }

    void Open()
    {
        EnterTheZoo();
        PublisherLink.Publisher.Rules.ContentServer = $"https://{Host}";
        Web.Serve(Host, call =>
        {
            asked.Add($"{call.Method} {call.Address.AbsolutePath}");
            return package is null ? new(404, "") : new(200, package);
        });
    }

    /// <summary>
    /// The status may still be Downloading after the 20 frames: that is how a window waiting for
    /// the player's answer shows.
    /// </summary>
    AssetBundleStatus Fetch(AssetBundleDownloadType type = AssetBundleDownloadType.MissingContent)
    {
        Bundles.DownloadBundle(jungle, type);
        Frames(20);
        return jungle.status;
    }

    /// <summary>Loads the package again as after a restart: from the disk, with nothing in memory.</summary>
    AssetBundleStatus FetchAgain()
    {
        jungle.status = AssetBundleStatus.Unloaded;
        asked.Clear();
        return Fetch();
    }

    [Fact]
    public void A_package_is_fetched_once_for_each_version()
    {
        Open();
        int loaded = 0;
        jungle.AddBundleLoadedEventHandler(_ => loaded++);
        Assert.Equal(AssetBundleStatus.Loaded, Fetch());
        Assert.Equal(["HEAD /Unsupported/v1.0.0/worlds/jungle", "GET /Unsupported/v1.0.0/worlds/jungle"], asked);
        // The pair is worked out from left to right, so asked is counted after FetchAgain has
        // emptied it and loaded. With version 3 on the disk no request is made, and with version 4
        // below there are two, HEAD and GET.
        Assert.Equal((AssetBundleStatus.Loaded, 0), (FetchAgain(), asked.Count));

        jungle.version = 4;
        Assert.False(Bundles.IsBundleCached(jungle));
        Assert.Equal((AssetBundleStatus.Loaded, 2), (FetchAgain(), asked.Count));
        Assert.Equal("""{"worlds/jungle":4}""", Preferences.GetText("Ostrix_AB_Record"));
        // The handler was added once and stays for later loads: one from the server, one from the
        // disk and one for the new version.
        Assert.Equal(3, loaded);

        // A version that is no number must not break the reading of the record. It is taken for
        // version 0.
        Preferences.SetText("Ostrix_AB_Record", """{"a":"abc"}""");
        Assert.True(new AssetBundleRecord().IsVersionCached("a", 0));
    }

    [Fact]
    public void Something_new_is_fetched_only_with_a_yes()
    {
        Open();
        Assert.Equal(AssetBundleStatus.Downloading, Fetch(AssetBundleDownloadType.NewContent));
        Scene.First<UIDownloadPrompt>()!.OnCancel();
        Frames(5);
        // One request was made before the player answered, and after his no the package itself is
        // not asked for.
        Assert.Equal((AssetBundleStatus.Unloaded, 1), (jungle.status, asked.Count));
        Assert.Null(Scene.First<UIDownloadFailed>());
        Assert.DoesNotContain("Resourceloading", PublisherLink.Publisher.Disk.Read("analytics.log"));

        Fetch(AssetBundleDownloadType.NewContent);
        Scene.First<UIDownloadPrompt>()!.OnContinue();
        Frames(10);
        Assert.Equal(AssetBundleStatus.Loaded, jungle.status);
        NothingWentWrong();
    }

    [Fact]
    public void A_damaged_package_is_replaced_by_another_try()
    {
        Open();
        byte[] good = package!;
        Fetch();
        // Three bytes that are no zip take the place of the package, while the record still calls
        // version 3 cached. So the next load asks the server for nothing, fails and waits in the
        // window for the player.
        Files.Write("DownloadRes/Unsupported/worlds/jungle", [1, 2, 3]);
        Assert.Equal((AssetBundleStatus.Downloading, 0), (FetchAgain(), asked.Count));
        Scene.First<UIDownloadFailed>()!.OnRetry();
        Frames(20);
        Assert.Equal((AssetBundleStatus.Loaded, 2), (jungle.status, asked.Count));

        package = null;
        // The copy on the disk is good again by now. Only a higher version makes the manager turn
        // to the server, which answers 404.
        jungle.version++;
        FetchAgain();
        Scene.First<UIDownloadFailed>()!.OnCancel();
        Assert.Equal(AssetBundleStatus.Unloaded, jungle.status);
        package = good;
        Assert.Equal(AssetBundleStatus.Loaded, Fetch());
    }

    [Fact]
    public async Task A_slow_download_shows_how_far_it_is_and_can_be_cancelled()
    {
        EnterTheZoo();
        using var server = new System.Net.HttpListener();
        string address = $"http://localhost:{FreePort()}";
        server.Prefixes.Add(address + "/");
        server.Start();
        (PublisherLink.Publisher.Rules.ContentServer, Web.IsOpen) = (address, true);
        // 12.5 * 1024 * 1024 bytes, shown as 12.50 MB.
        const int size = 13_107_200;
        // Answers exactly two requests: HEAD with the full length, then GET with the same length
        // but half of the bytes. The second answer is left open, so the progress stands near 0.5
        // until the player cancels.
        var serving = Task.Run(async () =>
        {
            var head = await server.GetContextAsync();
            head.Response.ContentLength64 = size;
            head.Response.Close();
            var get = await server.GetContextAsync();
            get.Response.ContentLength64 = size;
            try { await get.Response.OutputStream.WriteAsync(new byte[size / 2]); }
            catch (System.Net.HttpListenerException) { /* The player has cancelled. */ }
        });
        (Bundles.downloadQueueCount, Bundles.downloadQueueIdx) = (3, 1);
        Bundles.DownloadBundle(jungle, AssetBundleDownloadType.MissingContent);
        // The server runs in real time and not by frames, so each round also sleeps for a
        // millisecond. After 5000 rounds it gives up, and the checks below fail instead of the
        // test hanging.
        for (int wait = 0; Scene.First<UIDownloadProgress>() is not { IsSeen: true, Progress: > 0.4f } && wait < 5000; wait++)
        {
            Thread.Sleep(1);
            Frames(1);
        }
        var display = Scene.First<UIDownloadProgress>()!;
        // The index counts from 0, so 1 out of 3 is shown as 2/3.
        Assert.Equal("2/3 - (12.50 MB)", display.Description);
        Assert.InRange(display.Progress, 0.4f, 0.6f);
        display.OnCancel();
        Frames(3);
        Assert.Equal(AssetBundleStatus.Unloaded, jungle.status);
        Assert.False(Bundles.IsBundleCached(jungle));
        await serving;
    }

    [Fact]
    public void Things_are_taken_out_once_and_two_who_ask_share_the_request()
    {
        Open();
        // Nothing can be taken out before the package is loaded, and both ways of asking give
        // null.
        Assert.Null(jungle.LoadAsset<string>(Cat));
        Assert.Null(jungle.LoadAssetAync<string>(Cat));
        Fetch();
        var request = jungle.LoadAssetAync<string>(Cat)!;
        Assert.Same(request, jungle.LoadAssetAync<string>(Cat));
        // No frame runs while waiting, so the request has to finish without the game loop.
        SpinWait.SpinUntil(() => request.isDone, 5000);
        Assert.Equal("meow", request.asset);
        Assert.Same(request.asset, jungle.LoadAsset<string>(Cat));
        // A request is shared only while it is under way. Later ones are new but done at once,
        // since the thing is already at hand, until UnloadAsset lets it go.
        Assert.True(jungle.LoadAssetAync<string>(Cat) is { isDone: true } again && again != request);
        Assert.Equal("meow", jungle.LoadAsset<string>(Cat.ToUpperInvariant()));
        jungle.UnloadAsset(Cat);
        Assert.NotSame(request, jungle.LoadAssetAync<string>(Cat));
        Assert.Null(jungle.LoadAsset<string>("dog"));
    }

    /// <summary>
    /// A unit is left only above 1024, so exactly 1024 is still told in B. GB is the last one: 5
    /// &lt;&lt; 40 bytes become 5120 GB.
    /// </summary>
    [Theory]
    [InlineData(1536, "1.50 KB"), InlineData(1024, "1024.00 B"), InlineData(13_107_200, "12.50 MB"), InlineData(5L << 40, "5120.00 GB")]
    public void Sizes_are_told_in_the_largest_unit_that_fits(long bytes, string text) => Assert.Equal(text, AssetBundleManager.FileSizeString(bytes));

    static int FreePort()
    {
        // Port 0 lets the system choose a free one. The probe is closed on return, so that the
        // server can take the port.
        using var probe = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        probe.Start();
        return ((System.Net.IPEndPoint)probe.LocalEndpoint).Port;
    }
}
