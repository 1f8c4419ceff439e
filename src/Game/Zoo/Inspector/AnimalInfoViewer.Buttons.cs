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

    public void CycleLeft() => GetInfoView(lastViewShown)?.UIResponse_CycleLeft();
    public void CycleRight() => GetInfoView(lastViewShown)?.UIResponse_CycleRight();

    public void CloseLevelInfo() => (GetInfoView(InfoViewType.Enclosure) as InfoViewEnclosure)?.CloseLevelInfo();
}
