namespace Trovano;

/// <summary>The questions and notices of the register of players in China, in languages with long words or special letters.</summary>
sealed class LimitScenes : Scenes
{
    static IEnumerable<string> InLanguages => ["en", "de", "ar", "zh-CN"];

    [Scene(ForEach = nameof(InLanguages))]
    void Age(string language)
    {
        Texts.Language = language;
        PublisherLink.Publisher.Limits.Certify("player", new("", ""));
    }

    [Scene(ForEach = nameof(InLanguages))]
    void YoungAge(string language)
    {
        Age(language);
        ((Publisher.AgeWindow)PublisherLink.Publisher.Windows.Top!).Tell(12);
    }

    [Scene(ForEach = nameof(InLanguages))]
    void HourOver(string language)
    {
        Texts.Language = language;
        var words = Texts.Format("limitOver", Texts.Format("limitMoment", Texts.Get("limitDay6"), "20:00"));
        Show(Resources.Template("Ostrix/Prefabs/UI/AntiAddiction/AntiAddictionUI")!).Get<AntiAddictionUI>()!
            .RefreshView(AntiAddictionData.Create("", words, endGame: true));
    }
}
