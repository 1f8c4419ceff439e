namespace Trovano;

/// <summary>Where the zoo's play button is, and what stands there when a run has to wait.</summary>
static class PlayPlace
{
    [Template("HUD/Zoo/PlayChoices")]
    static GameObject Build()
    {
        var choices = Kit.Box("Choices").Fill();
        return choices.With(
            Choice("NoEnergy", Hue.Gold, "energy", "playNoEnergy", "playNoEnergyWhy")
                .And<UIOpenShop>(static s => (s.target, s.btType) = (ShopUI.PageTarget.Energy, UIOpenShop.ButtonType.LackEnergy)).OnClick(static () => OpenShop()),
            Choice("Cooldown", Hue.Pale, "hourglass", "playRoughSea", null),
            Choice("Video", Hue.Violet, "video", "playDive", "oceanByFilm").OnClick(static () => Zoo?.UICallback_FastForwardOceanCooldown()),
            Choice("Goldfish", Hue.Gold, "fish", "playDive", null).OnClick(static () => Zoo?.UICallback_GoldfishOceanRun()));
    }

    static UIZoo? Zoo => UIController.Instance.zoo;

    static void OpenShop() => Zoo?.playHolder?.Find("Choices/NoEnergy")?.Get<UIOpenShop>()?.UIResponse_OpenShopToPage();

    static GameObject Choice(string name, Hue hue, string icon, string term, string? sub)
    {
        var button = Kit.Button(name, hue, "", icon, " ", Theme.Big.At(40)).Fill().Hidden();
        button.Find("Face/Label")!.Term(term);
        if (sub is not null) button.Find("Face/Sub")!.Term(sub);
        return button;
    }
}
