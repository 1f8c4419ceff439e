/*
 * Takes one package through its stages, after LoadAssetBundle has set its status to Downloading.
 * Fetch skips Download if the right version is on the disk. Otherwise Download asks for the size
 * and perhaps the player's consent, and Receive brings the file and records its version. Load then
 * opens it. Failures, cancellations and the result of Load are reported through OnBundleLoaded,
 * which ends the Downloading status that Bring waits on.
 */
namespace Trovano;

// How a package gets from the server to the disk, and from there into the game.
public sealed partial class AssetBundleManager
{
    static UIController Hud => UIController.Instance;

    Steps Fetch(AssetBundleMeta bundle, AssetBundleDownloadType type)
    {
        // Download hands back no result, so the same question is asked again afterwards. It is
        // true only once the version is recorded and the file exists.
        if (!IsBundleCached(bundle)) yield return All(Download(bundle, type));
        // If the download has failed, the player was told already.
        if (IsBundleCached(bundle)) Load(bundle, type);
    }

    Steps Download(AssetBundleMeta bundle, AssetBundleDownloadType type)
    {
        string address = BuildBundleUrl(bundle.bundlePath);
        // The size is needed first, for the text shown to the player and to check the finished
        // file in Receive.
        var size = Web.Head(address);
        while (!size.Done) yield return NextFrame;
        if (!size.Answer!.Good)
        {
            bundle.OnBundleLoaded(null, type, TroubleOf(size.Answer), wasCanceled: false);
            yield break;
        }
        if (Hud.IsDownloadCanceled(type))
        {
            bundle.OnBundleLoaded(null, type, "", wasCanceled: true);
            yield break;
        }
        string sizeText = $"({FileSizeString(size.Answer.Length)})";
        if (type == AssetBundleDownloadType.NewContent)
        {
            // If there is no question, the loop ends at once and the attempt counts as failed, so
            // the status becomes Broken. A player who says no cancels it, and the status goes back
            // to Unloaded.
            var question = Hud.DisplayDownloadPrompt(sizeText);
            while (question is { decision: UIDownloadPrompt.DecisionState.undecided }) yield return NextFrame;
            Hud.HideDownloadPrompt();
            if (question is not { decision: UIDownloadPrompt.DecisionState.yes })
            {
                bundle.OnBundleLoaded(null, type, "", wasCanceled: question is not null);
                yield break;
            }
        }
        yield return All(Receive(bundle, type, address, size.Answer.Length, sizeText));
    }

    Steps Receive(AssetBundleMeta bundle, AssetBundleDownloadType type, string address, long bytes, string sizeText)
    {
        // The index starts at 0, so index 1 of 3 packages with 1536 bytes shows "2/3 - (1.50 KB)".
        var display = Hud.DisplayDownloadProgress(type, downloadQueueCount > 1 ? $"{downloadQueueIdx + 1}/{downloadQueueCount} - {sizeText}" : sizeText);
        bundle.Tell(ResourceLoadingAnalyticConstants.MAP);
        // The file gets its final name only when it is complete.
        var download = Web.Download(address, FileOf(bundle));
        // Without a display nobody can cancel, and the download runs on to its end.
        while (!download.Done && display is not { isCanceled: true })
        {
            IsFetching = true;
            display?.SetProgress(download.Progress);
            yield return NextFrame;
        }
        IsFetching = false;
        // Asks about the download and not the display, so a file that was completed just as the
        // player cancelled is still kept.
        if (!download.Done)
        {
            download.Cancel();
            bundle.OnBundleLoaded(null, type, "", wasCanceled: true);
            yield break;
        }
        display?.SetProgress(1);
        if (download.Answer!.Good && download.Answer.Body.Length == bytes)
        {
            mABRecord.RecordVersionCache(bundle.bundlePath, bundle.version);
            yield break;
        }
        // The record may already hold this version, if only the file was missing. A wrong file
        // left here would then pass as cached.
        Files.Delete(FileOf(bundle));
        bundle.OnBundleLoaded(null, type, download.Answer.Good ? "DownloadError" : TroubleOf(download.Answer), wasCanceled: false);
    }

    void Load(AssetBundleMeta bundle, AssetBundleDownloadType type)
    {
        var loaded = AssetBundle.Open(Files.Read(FileOf(bundle)));
        if (loaded is null)
        {
            // Deletes the file, because every retry would find the same damaged one.
            mABRecord.Forget(bundle.bundlePath);
            Files.Delete(FileOf(bundle));
        }
        bundle.OnBundleLoaded(loaded, type, "", wasCanceled: false);
    }

    static string TroubleOf(WebAnswer answer) => answer.Trouble != "" ? answer.Trouble : $"status {answer.Status}";
}
