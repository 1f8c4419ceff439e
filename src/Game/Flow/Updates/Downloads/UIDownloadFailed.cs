/*
 * Keeps a failed download open until the player decides. Display stores the bundle and its kind,
 * and both buttons go through Decided, which releases the bundle and closes the window. Only
 * OnRetry goes on from there, to show the progress window and start the download again.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Says that a download has failed, and offers to try again. Until the player has chosen, the download counts as running.</summary>
public sealed class UIDownloadFailed : Component
{
    AssetBundleMeta? downloadMeta;
    AssetBundleDownloadType downloadType;

    [Template("Ostrix/Prefabs/UI/Download/Failed")]
    static GameObject Build()
    {
        var root = Kit.Dialog("DownloadFailed", "", Hue.Red, 600, 690).Term("downloadFailedTitle");
        var failed = root.Add<UIDownloadFailed>();
        // Going back counts as Cancel, so the bundle's status is released that way too.
        root.Add<UIBack>(b => b.hideUIEvent.Add(failed, static f => f.OnCancel()));
        root.Find("Panel")!.With(
            Kit.Icon("Offline", "warning", 130).At(Top, 0, -84, 130, 130),
            Kit.Text("Words", "", Theme.Body.At(29), wraps: true).Term("downloadFailedText").Wide(Top, -230, 120, 50, 50),
            Kit.Button("Retry", Hue.Green, "", "retry").Term("downloadRetry").Main().Wide(Bottom, 144, 108, 70, 70).OnClick(failed, static f => f.OnRetry()),
            Kit.Button("Cancel", Hue.Pale, "").Term("downloadNo").Wide(Bottom, 44, 84, 130, 130).OnClick(failed, static f => f.OnCancel()));
        return root;
    }

    public void Display(AssetBundleMeta meta, AssetBundleDownloadType type)
    {
        (downloadMeta, downloadType) = (meta, type);
        meta.status = AssetBundleStatus.Downloading;
    }

    public void OnRetry()
    {
        // Decided must come first: it sets the status from Downloading back to Unloaded before
        // DownloadBundle is called.
        if (!Decided(out var meta)) return;
        // Opening the progress window also clears its isCanceled, so an earlier cancel doesn't
        // count against the new attempt.
        UIController.Instance.DisplayDownloadProgress(downloadType, "");
        downloadMeta = AssetBundleManager.Instance.DownloadBundle(meta, downloadType);
    }

    public void OnCancel() => Decided(out _);

    /// <summary>
    /// Returns false, with meta null, if Display has not supplied a bundle. After true, meta is
    /// set.
    /// </summary>
    bool Decided(out AssetBundleMeta? meta)
    {
        meta = downloadMeta;
        if (meta is null)
        {
            Log.Error("No Download meta set for retry");
            return false;
        }
        meta.status = AssetBundleStatus.Unloaded;
        UIController.Instance.HideDownloadFailedPrompt();
        return true;
    }
}
