using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The offer to begin the next ride some metres ahead, with powder in the cannon. It appears after long rides, for players who know the
/// beginning well.
/// </summary>
public sealed class PowderButton : Component
{
    const int MetresForACoin = 10, LongRide = 1_000;

    /// <summary>The level of the airship from which powder is offered. Before that the player needs his coins for the first pens.</summary>
    const int HasPens = 4;

    /// <summary>The labels for the price, and for what it brings.</summary>
    public Text? buttonText, barText;

    /// <summary>How many metres it buys.</summary>
    public int dist = 500;

    /// <summary>Whether the next ride begins at once after the purchase.</summary>
    public bool isRetry;

    public static GameObject Build()
    {
        var slot = Kit.Box("Powder").Sized(0, 112).Hidden();
        var powder = slot.Add<PowderButton>();
        slot.With(Kit.Panel("Card", Look.Card, Hue.Gold).Wide(Bottom, 8, 92).And<Entrance>(static e => e.Delay = 0.24f).With(
            Kit.Icon("Icon", "rocket", 72).At(Left, 18),
            Kit.Text("Label", "", Theme.Head.At(27), Left, wraps: true).BestFit().Fill(102, 8, 186, 8).Is(out powder.barText),
            Kit.Button("Buy", Hue.Green, "", "coin", style: Theme.Label.At(32)).Spends().At(Right, -16, 0, 156, 68)
                .OnClick(powder, static p => p.AddPowder()).Is(out GameObject buy)));
        powder.buttonText = buy.Label;
        return slot;
    }

    public int GetCannonCost() => dist / MetresForACoin;

    public void Init(bool isRetry)
    {
        this.isRetry = isRetry;
        buttonText!.Write($"{GetCannonCost()}");
        barText!.Value = Texts.Format("boostStart", dist);
        Object.On = IsOffered;
    }

    /// <summary>Metres from powder don't count. Boss missions and races always begin at their own start.</summary>
    bool IsOffered => GM.Instance.activeWorldState == ActiveWorldState.Normal && GM.Instance.RunMetres - Player.Instance.cannonDist >= LongRide
        && Progress.Reached(HasPens, HasPens) && !UIController.IsOutOfPlays && EconomyManager.Instance.CheckIfCanMakePayment(GetCannonCost());

    public void Disable() => Object.On = false;

    public void AddPowder()
    {
        Disable();
        if (isRetry) GM.Instance.Retry(Load);
        else Load();
    }

    bool Load()
    {
        if (!EconomyManager.Instance.MakePayment(GetCannonCost(), "cannonPowder", $"{dist}", save: false)) return false;
        (Player.Instance.cannonDist, Player.Instance.powderAdded) = (dist, true);
        return true;
    }
}
