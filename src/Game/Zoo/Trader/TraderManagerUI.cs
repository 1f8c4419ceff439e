namespace Trovano;

/// <summary>The trader's screen: the animal of the day, and three others for sale.</summary>
public sealed class TraderManagerUI : Singleton<TraderManagerUI>
{
    public TraderOption[] options = [];
    public GameObject? allAnimalsTamed;

    readonly GameWindow traderPopup = new(nameof(TraderNotice));

    public void Show()
    {
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship) return;
        AOTDManager.Instance.AOTDHasBeenViewed.Value = true;
        ship.DeselectAll();
        UpdateOfferVisuals();
        Cloud.Provider.Storage.Save();
    }

    void UpdateOfferVisuals()
    {
        var animals = TraderManager.Instance.GetAnimalsOnOffer();
        for (int i = 0; i < options.Length; i++) options[i].SetOption(animals.ElementAtOrDefault(i));
        allAnimalsTamed?.On = animals.Length == 0;
        // Whoever has them all needn't come back.
        allAnimalsTamed?.Term(TraderManager.Instance.Wares.All(ZooManager.Instance.HasAnimal) ? "waitingNobody" : "traderAllTamed");
        TraderManager.Instance.CanAnalytic = false;
    }

    public void Hide()
    {
        foreach (var option in options) option.SetOption(null);
    }

    /// <summary>Opens the window in which the trader introduces himself.</summary>
    public void ShowPopup()
    {
        DailyEventManager.Instance.OnZooTransition();
        AOTDManager.Instance.OnZooTransition();
        traderPopup.Open();
    }
}
