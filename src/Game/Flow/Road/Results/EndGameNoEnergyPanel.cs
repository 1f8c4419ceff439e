namespace Trovano;

static class EndGameNoEnergyPanel
{
    /// <summary>Part of the results; shown when the run cannot simply be repeated.</summary>
    public static GameObject Build()
    {
        var root = Kit.Column("NoEnergy", 12);
        var panel = root.Add<UIEndGameNoEnergy>();
        panel.noEnergyDesc = Kit.Text("Why", "", Theme.Body, wraps: true).Term("noEnergyForSpace").Sized(0, 72);
        panel.oceanPlayButton = Choice("Play", Hue.Green, "play", "resultsAgain").OnClick(panel, static p => p.UICallback_RetryOceanRun());
        panel.oceanGoldfishButton = Choice("Goldfish", Hue.Gold, "fish", "oceanByGoldfish").OnClick(panel, static p => p.UICallback_GoldfishOceanRun());
        panel.oceanRetryButton = Choice("Video", Hue.Violet, "video", "oceanByFilm").OnClick(panel, static p => p.UICallback_FastForwardOceanCooldown());
        panel.oceanPlayButtonChargesText = panel.oceanPlayButton.Find("Face/Sub")!.Get<Text>();
        panel.oceanGoldfishButtonChargesText = panel.oceanGoldfishButton.Find("Face/Sub")!.Get<Text>();
        return root.And<FitSize>(static f => (f.Width, f.Height) = (false, true)).Hidden()
            .With(panel.noEnergyDesc, panel.oceanPlayButton, panel.oceanGoldfishButton, panel.oceanRetryButton);
    }

    static GameObject Choice(string name, Hue hue, string icon, string term)
    {
        var button = Kit.Button(name, hue, "", icon, " ").Sized(0, 104);
        button.Find("Face/Label")!.Term(term);
        return button;
    }
}
