namespace Trovano;

/// <summary>More powder in the cannon: the next run begins farther on.</summary>
public sealed class PowderButton : Component
{
    const int MetresForACoin = 10;

    public Text? buttonText, barText;

    /// <summary>Metres that it buys.</summary>
    public int dist = 250;

    public bool isRetry;

    public int GetCannonCost() => dist / MetresForACoin;
    public void Init(bool isRetry) { }
    public void Disable() => Object.On = false;

    public void AddPowder()
    {
        if (EconomyManager.Instance.MakePayment(GetCannonCost(), "cannonPowder", dist.ToString()))
        {
            (Player.Instance.cannonDist, Player.Instance.powderAdded) = (dist, true);
            if (isRetry) GM.Instance.Retry();
        }
        Disable();
    }
}
