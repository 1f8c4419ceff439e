namespace Trovano;

// What the player presses on the panel.
public sealed partial class AnimalInfoViewer
{
    static UIZoo? Screen => UIController.Instance.zoo.Live;

    public void Close()
    {
        AudioGlobal.UIClickBack();
        Screen?.DeselectAll();
    }

    public void Play() => Screen?.StartGame();

    /// <summary>The button turns into play by itself.</summary>
    public void Ride()
    {
        AudioGlobal.UIConfirm();
        Screen?.RideAdultAnimal();
    }

    public void Upgrade() => Screen?.UpgradeSelected();

    /// <summary>Animals follow animals while one of them is looked at.</summary>
    public void Cycle(bool forward)
    {
        if (Airship is not { } ship) return;
        if (lastViewShown == InfoViewType.Animal) ship.CycleAnimals(forward);
        else ship.CycleEnclosures(forward);
    }

    public void CloseLevelInfo() => (GetInfoView(InfoViewType.Enclosure) as InfoViewEnclosure)?.CloseLevelInfo();
}
