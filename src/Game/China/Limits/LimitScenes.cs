/*
 * Sets a language and then opens one window of the register, once for each of four languages. The
 * two age scenes reach their window through the publisher's limits, while the two notices fill the
 * AntiAddictionUI template directly.
 */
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
        // Age has to run first, because the cast needs its AgeWindow on top.
        Age(language);
        ((Publisher.AgeWindow)PublisherLink.Publisher.Windows.Top!).Tell(12);
    }

    [Scene(ForEach = nameof(InLanguages))]
    void HourOver(string language) =>
        Notice(language, static () => AntiAddictionData.Create("", Texts.Format("limitOver", Texts.Format("limitMoment", Texts.Get("limitDay6"), "20:00")), endGame: true));

    [Scene(ForEach = nameof(InLanguages))]
    void TooDear(string language) => Notice(language, static () => new("", Texts.Format("limitPayOnce", 50)) { IsBanPay = true });

    /// <summary>
    /// Takes a function, because the words must be looked up after the language is set; finished
    /// data would hold them in the earlier language.
    /// </summary>
    void Notice(string language, Func<AntiAddictionData> words)
    {
        Texts.Language = language;
        Show(Resources.Template("Ostrix/Prefabs/UI/AntiAddiction/AntiAddictionUI")!).Get<AntiAddictionUI>()!.RefreshView(words());
    }
}
