/*
 * Builds the buttons that can take the play button's place and decides whether a ride may begin.
 * The four choices fill the same box and start hidden, and Build hands them and two of their texts
 * to the EnergyManager. MayRide asks the manager, and on a refusal refreshes the buttons and
 * explains the reason. MoreEnergy serves both that refusal and a click on the NoEnergy button.
 */
namespace Trovano;

/// <summary>The place of the zoo's play button, and the buttons that stand there when a ride has to wait.</summary>
static class PlayPlace
{
    const float WhySeconds = 3;

    [Template("HUD/Zoo/PlayChoices")]
    static GameObject Build() => Kit.Box("Choices").Fill().With(
        ZooOceanTutorial.Build(),
        NoEnergy().Fill().Hidden().Is(out GameObject noEnergy), Cooldown().Fill().Hidden().Is(out GameObject wait),
        Video().Fill().Hidden().Is(out GameObject film), Goldfish().Fill().Hidden().Is(out GameObject goldfish))
        .PartsFor<EnergyManager>(e =>
        {
            (e.noEnergyButton, e.oceanCooldownButton, e.oceanPlayAdButton, e.oceanPlayGoldfishButton) = (noEnergy, wait, film, goldfish);
            (e.oceanCooldownText, e.oceanPlayGoldfishText) = (wait.Sub, goldfish.Sub);
        });

    /// <summary>
    /// The UIOpenShop part holds the page to open, but the click goes through MoreEnergy, which
    /// finds that part again on the manager's noEnergyButton.
    /// </summary>
    public static GameObject NoEnergy() => Choice("NoEnergy", Hue.Gold, "energy", "playNoEnergy", "playNoEnergyWhy")
        .And<UIOpenShop>(static s => (s.target, s.btType) = (ShopUI.PageTarget.Energy, UIOpenShop.ButtonType.LackEnergy)).OnClick(static () => MoreEnergy());

    public static GameObject Cooldown() => Choice("Cooldown", Hue.Pale, "hourglass", "playRoughSea", null);
    /// <summary>
    /// No second line is given because RoughSea writes the remaining wait there.
    /// </summary>
    public static GameObject Video() =>
        Choice("Video", Hue.Violet, FilmSign.Video, "playDive", null).ForFilms().And<RoughSea>()
            .OnClick(static () => Zoo?.UICallback_FastForwardOceanCooldown());
    public static GameObject Goldfish() =>
        Choice("Goldfish", Hue.Gold, "fish", "playDive", null).OnlyOnceSeen().OnClick(static () => Zoo?.UICallback_GoldfishOceanRun());

    static UIZoo? Zoo => UIController.Instance.zoo;

    /// <summary>Whether a ride can begin now. If not, the player is told why.</summary>
    public static bool MayRide()
    {
        var energy = EnergyManager.Instance;
        if (energy.CanPlay()) return true;
        // The buttons may still show an older state, so they are brought up to date before the
        // reason is given.
        energy.UpdateState();
        // CanPlay refuses only in space and in the ocean, so the other branch is the ocean's wait.
        if (ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE) MoreEnergy();
        else UIToast.ShowToastClear(RoughSea.InWords, WhySeconds);
        return false;
    }

    /// <summary>Opens the shop with energy, or tells the player how to get some.</summary>
    public static void MoreEnergy()
    {
        // Without a noEnergyButton, or without UIOpenShop on it, nothing opens here.
        if (UIController.Instance.shopUI.Alive) EnergyManager.Instance.noEnergyButton?.Get<UIOpenShop>()?.UIResponse_OpenShopToPage();
        else UIController.Instance.UIResponse_NoEnergy();
    }

    static GameObject Choice(string name, Hue hue, string icon, string term, string? sub)
    {
        var button = Kit.Button(name, hue, "", icon, " ", Theme.Big.At(40));
        button.Label.Term = term;
        button.Sub.Term = sub;
        return button;
    }
}
