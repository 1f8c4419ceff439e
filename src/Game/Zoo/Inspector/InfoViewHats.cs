/*
 * Shows how far the player's rank with the open pen's species has come. Build lays out a row of
 * hats, the name of the rank and a bar with the points written on it, and hands these parts to the
 * view. UpdateView then reads rank and points from HatManager on each call and recolours the hats,
 * so the view keeps no rank of its own.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab of hats: riding a species raises the player's rank with it, and each rank brings a hat.</summary>
public sealed class InfoViewHats : InfoViewBase
{
    const int Ranks = 3;

    const float HatSize = 96;

    public Text? hatRankText, hatLevelXpText;
    public Bar? hatLevelUpBar;
    public Image[] hatsIcons = [];

    public static InfoViewHats Build()
    {
        var root = Kit.Box("HatsView");
        var view = root.Add<InfoViewHats>(static v => v.viewType = InfoViewType.Hats);
        var rank = Kit.Text("Rank", "", Theme.Head.At(29));
        var points = Kit.Text("Points", "", Theme.Number.At(24));
        var bar = Kit.Bar("Bar", 0, Hue.Gold);
        GameObject[] hats = [.. Enumerable.Range(1, Ranks).Select(static i => Kit.Picture($"Hat{i}", "hat", HatSize * 0.84f).Sized(HatSize, HatSize))];
        (view.hatRankText, view.hatLevelXpText, view.hatLevelUpBar) = (rank.Get<Text>(), points.Get<Text>(), bar.GetInChildren<Bar>(hidden: true));
        // The order matters: UpdateView compares a hat's place in this array with the rank, so the
        // hat of rank 1 has to stand at index 0.
        view.hatsIcons = [.. hats.Select(static h => h.Find("Icon")!.Get<Image>()!)];
        root.With(
            Kit.Row("Hats", 20, Centre).At(Top, 0, 4, 400, HatSize).With(hats),
            rank.Wide(Top, -98, 38),
            bar.At(Bottom, 0, 2, 460, 44), points.At(Bottom, 0, 2, 460, 44));
        return view;
    }

    public override void OnTabPressed()
    {
        Airship?.DeselectAnimals();
        AudioGlobal.SwitchEnclosure();
        Report.Event(HatAnalyticConstants.HAT_ZOO_CHECK);
    }

    public override void UpdateView()
    {
        // Without a pen, or with a pen that has no species, nothing is touched and the tab keeps
        // what it showed before.
        if (Pen is not { animalMeta: { } species } pen) return;
        OfferRide(pen);
        ShowHabitat(species);
        var hats = HatManager.Instance;
        int rank = hats.GetExperienceLevel(species);
        hatRankText?.Value = hats.GetHatRankString(species);
        hatLevelXpText?.Value = hats.IsMaxLevel(species)
            ? Texts.Get("MaxLevel")
            : $"{hats.GetExperienceInCurrentLevel(species)}/{hats.GetExperienceRequiredForCurrentLevel(species)}xp";
        hatLevelUpBar?.Part = hats.CurrentLevelPercentageComplete(species);
        // Indexes start at 0 and hats at rank 1, so rank 2 colours hats 0 and 1 on gold and leaves
        // hat 2 greyed on grey. Rank 0 greys them all.
        for (int i = 0; i < hatsIcons.Length; i++)
        {
            (hatsIcons[i].Greyed, hatsIcons[i].Colour) = i < rank ? (0, Colour.White) : (1, Theme.Unknown);
            hatsIcons[i].Object.Parent!.Get<Panel>()!.Hue = i < rank ? Hue.Gold : Hue.Grey;
        }
    }
}
