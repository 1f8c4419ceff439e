namespace Trovano;

/// <summary>The screen over the zoo. Its layers show one after another: the bars, a pen's panel, the map, a cruise.</summary>
public sealed partial class UIZoo : Component
{
    /// <summary>Both parts of the panel that tells of a pen or an animal.</summary>
    public GameObject? info, infoBot;

    public GameObject? barTop, barBot, levelSelect;

    /// <summary>The buttons of the features beside the ship, which give way to the panel of a pen.</summary>
    public GameObject? sides;

    /// <summary>Visitors wait to be let aboard, or come back in a while.</summary>
    public GameObject? loadShip, cruiseTime;

    /// <summary>How long until then, and what the play button says under its word.</summary>
    public Text? cruiseTimeText, playNote;

    /// <summary>Places of the lower bar.</summary>
    public GameObject? mapHolder, shopHolder, playHolder;

    /// <summary>Where the map of the airship's levels hangs, with the bar that tells of the next level.</summary>
    public GameObject? upgradeMapRoot, upgradeBar;
    public CanvasGroup? mapScreenGroup;
    public Text? upgradeBarText;

    public void Show()
    {
        var game = GM.Instance;
        if (game.gameState != GameState.Zoo) return;
        Object.On = true;
        // A pen or the map that was open when another screen came is still open behind it.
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
