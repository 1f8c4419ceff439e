namespace Trovano;

/// <summary>Windows that are rarely shown: what is new after an update, and the download of worlds.</summary>
sealed class UpdateScenes : Scenes
{
    GameObject Open(string name)
    {
        var screen = Resources.Template("Ostrix/Prefabs/UI/" + name)!.Copy();
        Show(screen);
        return screen;
    }

    [Scene] void Rating() => Open("RateWindow");
    [Scene] void Fetch() => Open("Download/Prompt").Get<UIDownloadPrompt>()!.Display("(12.50 MB)");
    [Scene] void FetchFailed() => Open("Download/Failed");

    [Scene]
    void Fetching()
    {
        var progress = Open("Download/Progress").Get<UIDownloadProgress>()!;
        progress.Display("2/3 - (12.50 MB)");
        progress.SetProgress(0.62f);
        Seconds = 1;
    }
}
