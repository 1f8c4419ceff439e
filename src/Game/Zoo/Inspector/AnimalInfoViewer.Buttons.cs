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

    /// <summary>Chooses the selected animal for the next rides. The button then turns into "play" by itself.</summary>
    public void Ride()
    {
        AudioGlobal.UIConfirm();
        Screen?.RideAdultAnimal();
    }

    /// <summary>Chooses the selected baby: from the next ride on it hops along behind the rider.</summary>
    public void TakeAlong()
    {
        AudioGlobal.UIConfirm();
        Screen?.RideBabyAnimal();
    }

    public void Exchange() => GetInfoView(lastViewShown)?.OnExchangeClick();
    public void Replace() => GetInfoView(lastViewShown)?.OnReplaceClick();

    public void Upgrade() => Screen?.UpgradeSelected();

    public void CycleLeft() => GetInfoView(lastViewShown)?.UIResponse_CycleLeft();
    public void CycleRight() => GetInfoView(lastViewShown)?.UIResponse_CycleRight();

    public void CloseLevelInfo() => (GetInfoView(InfoViewType.Enclosure) as InfoViewEnclosure)?.CloseLevelInfo();
}
