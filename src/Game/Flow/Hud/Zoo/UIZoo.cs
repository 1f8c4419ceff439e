namespace Trovano;

/// <summary>The screen over the zoo. It shows one of its layers at a time: the bars, a pen's panel, the map, or a cruise.</summary>
public sealed partial class UIZoo : Component
{
    /// <summary>The two parts of the panel about a pen or an animal.</summary>
    public GameObject? info, infoBot;

    public GameObject? barTop, barBot, levelSelect;

    /// <summary>The buttons beside the airship. They disappear while a pen's panel is open.</summary>
    public GameObject? sides;

    /// <summary>The button to let visitors in, and the clock that is shown until they come back.</summary>
    public GameObject? loadShip, cruiseTime;

    /// <summary>The text of that clock, and the small text below the word on the play button.</summary>
    public Text? cruiseTimeText, playNote;

    /// <summary>The places of three buttons in the lower bar.</summary>
    public GameObject? mapHolder, shopHolder, playHolder;

    /// <summary>The place of the map with the airship's levels, and the bar about the next level.</summary>
    public GameObject? upgradeMapRoot, upgradeBar;
    public CanvasGroup? mapScreenGroup;
    public Text? upgradeBarText;

    public void Show()
    {
        var game = GM.Instance;
        if (game.gameState != GameState.Zoo) return;
        Object.On = true;
        // A pen's panel or the map may have been open when another screen came. Then it is still open.
        bool showsMap = ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap is not null;
        bool showsPen = game.fromGameOpenEnclosure || UIController.Instance.zooAnimalInfoPanel.Live is { isShowing: true };
        LayerAnimalInfo(showsPen);
        LayerLevelSelect(showsMap);
        if (!showsPen && !showsMap) LayerCruise(false);
        LayerPassengerReady(ZooManager.Instance.TimeLeftOnCruise < 1);
        barBot.Live?.On = !showsPen && !showsMap;
        mapHolder.Live?.On = ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.OCEAN;
        shopHolder.Live?.On = UIController.Instance.shopUI.Alive;
        playHolder.Live?.On = true;
        DecorationManager.Existing?.KeepTheBarsAway();
    }

    public void Hide() => Object.On = false;

    public void LayerAnimalInfo(bool show)
    {
        barBot.Live?.On = !show;
        sides.Live?.On = !show;
        info.Live?.On = show;
        infoBot.Live?.On = show;
    }

    public void LayerLevelSelect(bool show)
    {
        barBot.Live?.On = !show;
        barTop.Live?.On = !show;
        levelSelect.Live?.On = show;
    }

    public void LayerCruise(bool show)
    {
        barBot.Live?.On = !show;
        barTop.Live?.On = !show;
        info.Live?.On = false;
        infoBot.Live?.On = false;
    }

    public void LayerPassengerReady(bool show)
    {
        cruiseTime.Live?.On = !show;
        loadShip.Live?.On = show;
    }

    public void LayerBarTop(bool show) => barTop.Live?.On = show;
    public void LayerBarBottom(bool show) => barBot.Live?.On = show;

    public void HideAllLayers()
    {
        foreach (var layer in (ReadOnlySpan<GameObject?>)[barTop, barBot, info, infoBot, levelSelect]) layer.Live?.On = false;
    }
}
