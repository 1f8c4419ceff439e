namespace Trovano;

/// <summary>The first page of the edition for China, in the languages with the longest words and the strangest letters, and in single stores.</summary>
sealed class ChinaScenes : Scenes
{
    static IEnumerable<string> InLanguages => ["en", "de", "ar", "zh-CN"];

    void Open(string channel, string language, string? start = "zoo")
    {
        Camera.Enabled = false;
        PublisherLink.Channel = channel;
        Texts.Language = language;
        if (start is not null) PreparedSaves.Begin(start);
        else TutorialController.Teach();
        Show(Resources.Build("Scenes/GameScene")!);
        Seconds = 4;
    }

    [Scene(ForEach = nameof(InLanguages))] void StartPage(string language) => Open("XIAOMI", language);

    [Scene] void StartPageOfTheNew() => Open("XIAOMI", "zh-CN", start: null);
    [Scene] void StartPageWithDisclaimer() => Open("CT", "zh-CN");
    [Scene] void StartPageWithAccounts() => Open("TXWX", "zh-CN");

    [Scene]
    void StartPageWide()
    {
        Size = (1600, 900);
        Open("XIAOMI", "zh-CN");
    }
}
