/*
 * Builds the head in a given hue and fills it for one festival. The page uses Build directly for
 * its default head, while the four templates go through Bridged, which adds a component with the
 * clock's text and the rules button. Build leaves the title empty and the film without a model;
 * Initialise sets both once the owner is known.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The head of a festival's page: its animal, alive, among things of the festival.</summary>
sealed class FestivalHead : SpecialEventUIBase
{
    const string Heads = "Events/GenericSeasonalEvent/UI/MenuUIImageHeaderTabsTopElements/";
    const float FilmSize = 316, WordsFrom = 286, DegreesLookingLeft = 212;

    Film film = null!;
    Text animal = null!, how = null!;

    [Template(Heads + "HeaderChristmas")] static GameObject Christmas() => Bridged(Hue.Red);
    [Template(Heads + "HeaderCNY")] static GameObject NewYear() => Bridged(Hue.Red);
    [Template(Heads + "HeaderAnniversary")] static GameObject Anniversary() => Bridged(Hue.Blue);
    [Template(Heads + "HeaderEaster")] static GameObject Easter() => Bridged(Hue.Green);

    /// <summary>
    /// The bridge gets the same two parts that the page takes from its default head through TimeOf
    /// and RulesOf.
    /// </summary>
    static GameObject Bridged(Hue hue)
    {
        var head = Build(hue);
        return head.And<GenericSeasonalSpecialEventMainUIHeaderBridge>(b => (b.endText, b.rulesButton) = (TimeOf(head), RulesOf(head).Get<Button>()));
    }

    /// <summary>
    /// These paths repeat the names given in Build. A renamed part there makes the lookup give
    /// null, and the null is not checked.
    /// </summary>
    public static Text TimeOf(GameObject head) => head.Find("Clock/Text")!.Get<Text>()!;
    public static GameObject RulesOf(GameObject head) => head.Find("Rules")!;

    public static GameObject Build(Hue hue)
    {
        var head = Kit.Box("Header").Fill().And<ReadsInOrder>();
        // The component is added before the parts, because they are stored into its fields while
        // they are built.
        var own = head.Add<FestivalHead>();
        return head.With(
            Kit.Panel("Banner", Look.Banner, hue, 28).Fill().Is(out Panel banner),
            Film.Of("Star", FilmSize).At(BottomLeft, -18, -4).Is(out own.film),
            Kit.Text("Animal", "", Theme.Label.At(32).On(hue), Left, wraps: true).Wide(Top, -18, 84, WordsFrom, 84).Is(out own.animal),
            Kit.Text("How", "", Theme.Body.At(23).In(Colour.White), Left, wraps: true).Term("festivalHow").Wide(Top, -106, 66, WordsFrom, 24).Is(out own.how),
            Kit.Panel("Clock", Look.Glass).At(BottomLeft, WordsFrom, 12, 150, 36)
                .With(Kit.Text("Text", "", Theme.Number.At(23) with { LineWidth = 0, Drop = 2 }).Fill(8, 0, 8, 0)),
            Kit.Icon("Token", "gift", 58).At(BottomRight, -18, 6).Is(out Image picture),
            Kit.RoundButton("Rules", Hue.Blue, "question", 56).At(TopRight, -12, -12))
            .And<GenericSeasonalSpecialEventMainUIHeader>(h => (own.tokenCostIconUI, h.headerImage, h.backgroundImages) = (picture, picture, [banner]));
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        // Stands before the check for an animal, so the last day is announced even without one.
        // The text then grows from 23 to 30 and takes the title's style.
        if (owner.IsLastDay) (how.Term, how.Style) = ("festivalLastDay", animal.Style.At(30));
        // Without an animal the title stays empty and the film gets no model.
        if ((owner as SpecialEventFestival)?.Animal is not { } star) return;
        animal.Value = Texts.Format("festivalIsHere", star.Name);
        // In Arabic it stands at the right. It looks to the nearer edge in both cases, because its ears would cover the title.
        film.TurnedDegrees = Texts.RightToLeft ? 360 - DegreesLookingLeft : DegreesLookingLeft;
        // Show is given a function that builds the model, not a finished model.
        film.Show(() => FestivalModels.Star(star, owner));
    }
}
