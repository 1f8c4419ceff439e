namespace Trovano;

/// <summary>
/// All that is behind the "More" button on a player's ninth day, by the publisher's own calendar. It is the fullest day of the first weeks.
/// </summary>
sealed class NinthDayScenes : GameScenes
{
    static readonly DateTime saturday = new(2027, 1, 9, 17, 0, 0);

    void Hub(string language)
    {
        Time.KeepUp(Time.Calendar);
        Time.KeepUp(saturday);
        PublisherLink.PlayersDay = 9;
        Texts.Language = language;
        OpenZoo(12);
        UIPopupManager.Instance.StaySilent();
        OnBoard((6, static () => Scene.First<CollectionHomeUI>(hidden: true)!.OnButtonClick()));
        Seconds = 14;
    }

    [Scene] void Hub() => Hub("en");
    [Scene] void HubGerman() => Hub("de");
    [Scene] void HubArabic() => Hub("ar");
}
