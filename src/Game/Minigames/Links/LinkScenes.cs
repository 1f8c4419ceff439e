namespace Trovano;

/// <summary>The ways out of the game. Nothing leads there until the publisher names an address.</summary>
sealed class LinkScenes : Scenes
{
    [Scene] void OtherGame() => Visit("HomeUI/AppPrompt");
    [Scene] void PartnersGameGerman() => Visit("ExtensionActivitySystem/MarrowBankUI", "de");
    [Scene] void ShortFilmsFrench() => Visit("ExtensionActivitySystem/DouYinPushUI", "fr");
    [Scene] void Arcade() => Visit("Arcade/ArcadePanel");
    [Scene] void ArcadeArabic() => Visit("Arcade/ArcadePanel", "ar");
    [Scene] void PartnersCode() => Visit("MediumEvents/PimboRewardPanel");

    void Visit(string window, string language = "en")
    {
        Camera.Object.On = false;
        Texts.Language = language;
        ReadyZoo.Open(6, 1, static _ => 2, [GenusName.buffalo, GenusName.zebra]);
        Show(new GameObject("guest").And<ZooGuest>(g => g.plan = 
        [
            (2, () =>
            {
                PublisherLink.Publisher.Rules.PartnerCode = "SAFARI7";
                new GameWindow(window).Open();
            }),
        ]));
        (Size, Seconds) = ((720, 1280), 11);
    }
}
