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

    /// <summary>A baby hops behind the rider from the next run on.</summary>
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
