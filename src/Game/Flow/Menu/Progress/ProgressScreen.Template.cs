/*
 * Builds the progress page: a card for the whole game, then a card for each world, then a grid of
 * single numbers. The builders store the texts, rings and bars they create in the fields of the
 * screen. They leave the texts for results empty, and UpdateProgress fills them later through
 * these fields. FitTheCard repeats some of the sizes used here, so the two must be changed
 * together.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class ProgressScreen
{
    /// <summary>
    /// ShowNumbers gives each of these texts a different entry of the shuffled randomStatistics.
    /// This must not exceed the length of that table, which is 7, or the lookup runs past its end.
    /// </summary>
    const int RandomNumbers = 3;
    /// <summary>
    /// FitTheCard also uses this: the card never gets lower than 208 + 40 = 248, so the ring still
    /// fits when few bars are visible.
    /// </summary>
    const float Ring = 208;

    public Text totalPercentageText = null!, totalLongestRunText = null!,
        totalMoneyEarnedText = null!, totalZooValueText = null!, totalMissionsCompletedText = null!;
    public Text[] randomStatisticText = [];
    public RingBar totalRing = null!;
    public ProgressLine animalsFound = null!, babiesFound = null!, enclosure = null!, hatsUnlocked = null!, lassosUnlocked = null!;
    public ProgressLine bossMission = null!, parks = null!, endangeredAnimalsFound = null!, endangeredBabiesFound = null!;

    /// <summary>The progress page. It fills the screen, because it lists all worlds.</summary>
    internal static GameObject Build()
    {
        var page = Pages.Book("progress", "menuProgress", Hue.Gold, [Purse.Coins], grows: true, isWide: true);
        // The screen has to exist before Together and Numbers run, because they write into its
        // fields.
        var screen = page.Add<ProgressScreen>();
        var list = FadingScrollbar.AddTo(Kit.List("Worlds", 14, Pages.NarrowestRow)).Fill(18, 66, 18, 14);
        list.Add<ScrollUpOnEnable>(s => (s.scrollRect, s.scrollOnce) = (list.Get<ScrollView>()!, true));
        var rows = list.Rows;
        rows.Get<Column>()!.Margin = new(4, 14, 4, Pages.FooterHeight);
        // The cards follow the order of the enum's values, and a new area above Savannah gets a
        // card without further changes here.
        GameObject[] worlds = [.. Enum.GetValues<Area>().Where(static area => area >= Area.Savannah).Select(ProgressScreenWorld.Build)];
        screen.worlds = [.. worlds.Select(static world => world.Get<ProgressScreenWorld>()!)];
        // PutClosedWorldsLast counts up from the lowest place of a world card. The world cards
        // must therefore stay next to each other, or sorting them would also move what stands
        // between them.
        rows.With(Together(screen)).With(worlds).With(Numbers(screen));
        page.Find("Panel")!.With(list);
        return page.With(
            Pages.Footer(Kit.Button("Button_Share", Hue.Blue, "", "share", style: Theme.Big.At(38)).Term("Share").OnClick(screen, static s => s.Share())));
    }

    /// <summary>
    /// The height given here lasts only until FitTheCard counts the visible bars. It reckons 44 for
    /// a bar, which is its row of 40 and the gap of 4, and 24 for the space above and below the
    /// column. Nine bars need 9 * 44 + 24 = 420, while five need only 244 and get the minimum of
    /// 248. It finds the card as the parent of the column, so no box may come between them.
    /// </summary>
    static GameObject Together(ProgressScreen screen) => Kit.Panel("Together", Look.Card, Hue.Gold, 26).AsRow(Ring + 84).With(
        Kit.Box("Ring").At(Left, 20, 0, Ring, Ring).And<RingBar>(static r => r.Width = 34).With(
            Kit.Text("Percent", "", Theme.Big.At(52)).Fill().Is(out screen.totalPercentageText)).Is(out screen.totalRing),
        Kit.Column("Lines", 4, Left).Fill(Ring + 44, 12, 18, 12).With(
            ProgressLine.Build("progressAnimalsFound", "paw", Hue.Green).Is(out screen.animalsFound),
            ProgressLine.Build("progressHatsUnlocked", "hat", Hue.Violet).Is(out screen.hatsUnlocked),
            ProgressLine.Build("ProgressLassoUnlocked", "lasso", Hue.Orange).Is(out screen.lassosUnlocked),
            ProgressLine.Build("progressEnclosureUpgrades", "hammer", Hue.Gold).Is(out screen.enclosure),
            ProgressLine.Build("progressBabiesBred", "heart", Hue.Red).Is(out screen.babiesFound),
            ProgressLine.Build("progressBossMissions", "boss", Hue.Orange).Is(out screen.bossMission),
            ProgressLine.Build("progressParks", "flowerpot", Hue.Teal).Is(out screen.parks),
            ProgressLine.Build("progressEndangeredAnimalsFound", "star", Hue.Blue).Is(out screen.endangeredAnimalsFound),
            ProgressLine.Build("progressEndangeredBabiesFound", "egg", Hue.Blue).Is(out screen.endangeredBabiesFound)));

    static GameObject Numbers(ProgressScreen screen)
    {
        var grid = Kit.Grid("Numbers", 2, 116, 12).And<FitSize>().With(
            Number("flag").Is(out screen.totalLongestRunText), Number("coinsPile").Is(out screen.totalMoneyEarnedText),
            Number("ticket").Is(out screen.totalZooValueText), Number("missions").Is(out screen.totalMissionsCompletedText));
        // The index isn't needed, because these wells are alike until ShowNumbers draws a
        // statistic for each.
        screen.randomStatisticText = [.. Enumerable.Range(0, RandomNumbers).Select(_ => grid.Add(Number("star")).GetInChildren<Text>(hidden: true)!)];
        return grid;
    }

    /// <summary>
    /// The icon ends at 14 + 66 = 80 and the text begins at 92. The text wraps and shrinks because
    /// it holds a whole translated phrase with its number.
    /// </summary>
    static GameObject Number(string icon) => Kit.Panel("Number", Look.Well, radius: 22).And<ReadsInOrder>().With(
        Kit.Icon("Icon", icon, 66).At(Left, 14), Kit.Text("Text", "", Theme.Head.At(23), Left, wraps: true).Fill(92, 6, 10, 6).BestFit());
}
