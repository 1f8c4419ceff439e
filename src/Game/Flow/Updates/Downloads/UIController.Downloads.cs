namespace Trovano;

// The three windows of a download: question, progress and failure. Each is made when it is first needed. The two kinds of download have separate
// progress and failure windows.
public sealed partial class UIController
{
    readonly GameWindow downloadPrompt = new("Download/Prompt");
    readonly GameWindow[] downloadProgress = [new("Download/Progress"), new("Download/Progress")],
        downloadFailed = [new("Download/Failed"), new("Download/Failed")];

    public UIDownloadPrompt? DisplayDownloadPrompt(string promptDesc)
    {
        var prompt = downloadPrompt.Open<UIDownloadPrompt>();
        if (prompt is null) Log.Error("Download prompt not assigned");
        prompt?.Display(promptDesc);
        return prompt;
    }

    public void HideDownloadPrompt() => downloadPrompt.Close();

    public UIDownloadProgress? DisplayDownloadProgress(AssetBundleDownloadType downloadType, string desc)
    {
        var progress = downloadProgress[(int)downloadType].Open<UIDownloadProgress>();
        progress?.Display(desc);
        return progress;
    }

    /// <summary>Each kind of download has its own window, so cancelling one doesn't stop the other.</summary>
    public bool IsDownloadCanceled(AssetBundleDownloadType downloadType) =>
        downloadProgress[(int)downloadType].Screen?.Get<UIDownloadProgress>() is { isCanceled: true };

    public void HideDownloadProgress()
    {
        foreach (var window in downloadProgress) window.Close();
    }

    public UIDownloadFailed? DisplayDownloadFailedPrompt(AssetBundleMeta sourceMeta, AssetBundleDownloadType downloadType)
    {
        var failed = downloadFailed[(int)downloadType].Open<UIDownloadFailed>();
        failed?.Display(sourceMeta, downloadType);
        return failed;
    }

    public void HideDownloadFailedPrompt()
    {
        foreach (var window in downloadFailed) window.Close();
    }
}
