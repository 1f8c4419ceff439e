namespace Trovano;

/// <summary>The windows that lead to pages outside the game. Players don't see them until the publisher names an address.</summary>
sealed class LinkScenes : GameScenes
{
    [Scene] void OtherGame() => Visit("HomeUI/AppPrompt");
    [Scene] void PartnersGameGerman() => Visit("ExtensionActivitySystem/MarrowBankUI", "de");
    [Scene] void ShortFilmsFrench() => Visit("ExtensionActivitySystem/DouYinPushUI", "fr");
    [Scene] void Arcade() => Visit("Arcade/ArcadePanel");
    [Scene] void ArcadeArabic() => Visit("Arcade/ArcadePanel", "ar");
    [Scene] void PartnersCode() => Visit("MediumEvents/PimboRewardPanel");

    void Visit(string window, string? language = null)
    {
        Language = language;
        OpenSmallZoo();
        OnBoard((2, () =>
        {
            PublisherLink.Publisher.Rules.PartnerCode = "SAFARI7";
            new GameWindow(window).Open();
        }));
        Seconds = 11;
    }
}
