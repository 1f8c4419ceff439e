/*
 * Builds two notes and three buttons for the ways on from an empty store of energy or air, and
 * keeps them in the fields of one UIEndGameNoEnergy, which also receives the presses. The root
 * starts hidden.
 */
namespace Trovano;

static class EndGameNoEnergyPanel
{
    /// <summary>Replaces the button for the next ride on the results screen when there is no energy or air left.</summary>
    public static GameObject Build()
    {
        // The component comes before its parts, because the buttons need it as the target of their
        // presses.
        var root = Kit.Box("NoEnergy").Fill();
        var panel = root.Add<UIEndGameNoEnergy>();
        panel.noEnergyDesc = Note("Why", "energy", "noEnergyForSpace");
        panel.roughSeaDesc = Note("Wait", "hourglass", "noAirForOcean");
        panel.oceanPlayButton = Choice("Play", Hue.Green, "play", "resultsAgain").OnClick(panel, static p => p.UICallback_RetryOceanRun());
        panel.oceanGoldfishButton = Choice("Goldfish", Hue.Gold, "fish", "playDive").OnClick(panel, static p => p.UICallback_GoldfishOceanRun());
        panel.oceanRetryButton = Choice("Video", Hue.Violet, FilmSign.Video, "playDive").ForFilms(tells: true)
            .OnClick(panel, static p => p.UICallback_FastForwardOceanCooldown());
        panel.oceanPlayButtonChargesText = panel.oceanPlayButton.Sub;
        panel.oceanGoldfishButtonChargesText = panel.oceanGoldfishButton.Sub;
        // All five fill the same root, so any two that are on at once lie over each other.
        return root.Hidden().With(panel.noEnergyDesc, panel.roughSeaDesc, panel.oceanPlayButton, panel.oceanGoldfishButton, panel.oceanRetryButton);
    }

    /// <summary>
    /// The icon reaches from 12 to 84, and the text begins at 90 to stay clear of it.
    /// </summary>
    static GameObject Note(string name, string icon, string term) => Kit.Panel(name, Look.Glass, radius: 30).Fill().With(
        Kit.Icon("Icon", icon, 72).At(Anchor.Left, 12),
        Kit.Text("Text", "", Theme.Body.At(24).In(Colour.White), Anchor.Left, wraps: true).Term(term).Fill(90, 10, 16, 10));

    static GameObject Choice(string name, Hue hue, string icon, string term)
    {
        // The label comes from the term alone. Goldfish and Video share playDive, so only hue and
        // icon tell them apart there.
        var button = Kit.Button(name, hue, "", icon, " ", Theme.Big).Main().OnlyOnceSeen().Fill();
        button.Label.Term = term;
        return button;
    }
}
