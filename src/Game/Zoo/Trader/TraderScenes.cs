namespace Trovano;

/// <summary>The trader with his three animals and the one of the day.</summary>
sealed class TraderScenes : Scenes
{
    [Scene] void Wagon() => Visit("en");
    [Scene] void WagonGerman() => Visit("de");
    [Scene] void WagonArabic() => Visit("ar");
    [Scene] void Hello() => Visit("en", static () => TraderManagerUI.Instance.ShowPopup());

    void Visit(string language, Action? then = null)
    {
        Camera.Object.On = false;
        Texts.Language = language;
        ReadyZoo.Open(9, skins: 1);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = then ?? (static () =>
        {
            DailyEventManager.Instance.OnTimeElapsed();
            UIController.Instance.ShowTrader();
        })));
        (Size, Seconds) = ((720, 1280), 10);
    }
}
