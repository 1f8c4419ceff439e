namespace Trovano;

// From the server to the disk, and from there into the game.
public sealed partial class AssetBundleManager
{
    Steps Fetch(AssetBundleMeta bundle, AssetBundleDownloadType type)
    {
        var hud = UIController.Instance;
        if (!IsBundleCached(bundle))
        {
            string address = BuildBundleUrl(bundle.bundlePath);
            var size = Web.Head(address);
            while (!size.Done) yield return NextFrame;
            if (!size.Answer!.Good)
            {
                bundle.OnBundleLoaded(null, type, TroubleOf(size.Answer), false);
                yield break;
            }
            if (hud.IsDownloadCanceled(type))
            {
                bundle.OnBundleLoaded(null, type, "", wasCanceled: true);
                yield break;
            }
            string sizeText = $"({FileSizeString(size.Answer.Length)})";

            if (type == AssetBundleDownloadType.NewContent)
            {
                var question = hud.DisplayDownloadPrompt(sizeText);
                while (question is { decision: UIDownloadPrompt.DecisionState.undecided }) yield return NextFrame;
                hud.HideDownloadPrompt();
                if (question is not { decision: UIDownloadPrompt.DecisionState.yes })
                {
                    bundle.OnBundleLoaded(null, type, "", wasCanceled: question is not null);
                    yield break;
                }
            }

            var display = hud.DisplayDownloadProgress(type, downloadQueueCount > 1 ? $"{downloadQueueIdx + 1}/{downloadQueueCount} - {sizeText}" : sizeText);
            bundle.Tell(ResourceLoadingAnalyticConstants.MAP);
            // The file takes its place when all of it has come.
            var download = Web.Download(address, FileOf(bundle));
            while (!download.Done && display is not { isCanceled: true })
            {
                IsFetching = true;
                display?.SetProgress(download.Progress);
                yield return NextFrame;
            }
            IsFetching = false;
            if (!download.Done)
            {
                download.Cancel();
                bundle.OnBundleLoaded(null, type, "", wasCanceled: true);
                yield break;
            }
            display?.SetProgress(1);
            if (!download.Answer!.Good || download.Answer.Body.Length != size.Answer.Length)
            {
                Files.Delete(FileOf(bundle));
                bundle.OnBundleLoaded(null, type, download.Answer.Good ? "DownloadError" : TroubleOf(download.Answer), false);
                yield break;
            }
            mABRecord.RecordVersionCache(bundle.bundlePath, bundle.version);
        }
        var loaded = AssetBundle.Open(Files.Read(FileOf(bundle)));
        if (loaded is null)
        {
            // Or every retry would find the same damaged file.
            mABRecord.Forget(bundle.bundlePath);
            Files.Delete(FileOf(bundle));
        }
        bundle.OnBundleLoaded(loaded, type, "", false);
    }

    static string TroubleOf(WebAnswer answer) => answer.Trouble != "" ? answer.Trouble : $"status {answer.Status}";
}
