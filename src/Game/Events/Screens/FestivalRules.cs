/*
 * Builds the templates for a festival's rules page. Plain and InPictures each make a small window
 * with a star, four steps, a clock, the words and a start button, and they differ in the
 * injectable part that Dress puts in. Dress also adds FestivalRulesDress, which fills the page
 * when it starts. That class finds the boxes by the names given here, such as Take, Icon, Words
 * and Start, so a name must be changed in both places.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The rules of a festival: its animal, the way to it in four pictures, and a few words.</summary>
static class FestivalRules
{
    const string Screens = "Events/GenericSeasonalEvent/UI/";
    /// <summary>
    /// Four cells 132 apart span 3 * 132 + 112 = 508 of the width of 620, with gaps of 20 between
    /// them.
    /// </summary>
    const float Width = 620, Height = 812, StarSize = 270, Cell = 112, CellsApart = 132;

    [Template(Screens + "SpecialEventRuleDescUI")]
    static GameObject Plain() => SpecialEventWindow.Small<SpecialEventPageUI>("rules", Hue.Violet, Width, Height, static page =>
    {
        // Both stars stand at the same place. The injection turns one on and the other off, as the
        // record asks for rays or not.
        GameObject rays = Star("WithRays", rays: true), plain = Star("WithoutRays", rays: false);
        return
        [
            Dress<GenericSeasonalEventInjectableRuleDescUI>(page,
                parts => (parts.panelRulesImageWithGodRay, parts.panelRulesImageWithoutGodRay, parts.ruleImages) =
                    (rays, plain, [rays.GetInChildren<Image>(hidden: true), plain.GetInChildren<Image>(hidden: true)])),
            rays, plain, .. Steps(), TimeLeft(), Words(), Start(page),
        ];
    });

    [Template(Screens + "SpecialEventRuleDescUIGenericOnboarding")]
    static GameObject InPictures() => SpecialEventWindow.Small<SpecialEventPageUI>("rules", Hue.Violet, Width, Height, static page =>
    {
        // Kept in a variable, because the injectable must hold the pictures of the same objects
        // that go into the window. A second call of Steps would make new ones.
        var steps = Steps();
        return
        [
            Dress<GenericSeasonalEventInjectableGenericOnboardingRuleDescUI>(page,
                parts => (parts.imageTopLeft, parts.imageTopRight, parts.imageCenter, parts.imageBottomCenter) =
                    (PictureOf(steps[0]), PictureOf(steps[1]), PictureOf(steps[2]), PictureOf(steps[3]))),
            Star("WithRays", rays: true), .. steps, TimeLeft(), Words(), Start(page),
        ];
    });

    /// <summary>
    /// Gives the page in pictures a second template path, so a change to InPictures changes both.
    /// </summary>
    [Template(Screens + "SpecialEventRuleDescUIMidAutumnOnboarding")]
    static GameObject UnderTheMoon() => InPictures();

    /// <summary>
    /// The gift stays for a festival without an animal; otherwise FestivalRulesDress turns it off
    /// and fills the film at the same place. The rays measure 270 * 1.2 = 324, so they reach 27
    /// beyond the star on each side.
    /// </summary>
    static GameObject Star(string name, bool rays) => Kit.Box(name).At(Top, 0, -46, StarSize, StarSize).With(
        rays ? Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Centre, 0, 0, StarSize * 1.2f, StarSize * 1.2f) : null,
        Kit.Icon("Picture", "gift", 170).At(Centre), Film.Of("Star", StarSize, setup: static f => f.TurnedDegrees = 212).At(Centre));

    /// <summary>The four pictures: smash it, take what it holds, exchange that, and an animal comes along.</summary>
    static GameObject[] Steps() =>
    [
        Step("Find", "hammer", 0).With(Film.Of("Thing", 104, setup: static f => f.TurnedDegrees = 20).At(Centre)),
        Step("Take", "gift", 1),
        Step("Exchange", "swap", 2),
        Step("Bring", "paw", 3)
    ];

    /// <summary>
    /// Places 0 to 3 give -198, -66, 66 and 198, so the row is centred. The 1.5 is half of the last
    /// place and must change with the number of steps.
    /// </summary>
    static GameObject Step(string name, string icon, int place) =>
        Kit.Panel(name, Look.Picture).At(Top, (place - 1.5f) * CellsApart, -332, Cell, Cell).With(Kit.Icon("Icon", icon, 84).At(Centre));

    static Image? PictureOf(GameObject step) => step.Find("Icon")!.Get<Image>();

    static GameObject TimeLeft() => Kit.Panel("Clock", Look.Glass).At(TopRight, -26, -72, 140, 36)
        .With(Kit.Text("Text", "", Theme.Number.At(23) with { LineWidth = 0, Drop = 2 }).Fill(8, 0, 8, 0).Is(out Text time))
        .And<SpeicalEventUpdateRoot>(root => root.timeText = time);

    /// <summary>
    /// This term remains when the record has no RuleDescText, because the injection skips an empty
    /// one.
    /// </summary>
    static GameObject Words() => Kit.Text("Words", "", Theme.Body.At(27), wraps: true).Term("Rule_CNYEventDesc").Wide(Top, -456, 204, 40, 40);

    static GameObject Start(SpecialEventPageUI page) => Kit.Button("Start", Hue.Green, "", "play", style: Theme.Big.At(40)).Term("entranceCNYEventMap").Main()
        .At(Bottom, 0, 34, 420, 104).OnClick(page, static p => p.OnActivateMap());

    /// <summary>Adds the parts that fill the page with the festival's rules when it is opened.</summary>
    static GameObject Dress<T>(SpecialEventPageUI page, Action<T> more) where T : GenericSeasonalEventInjectableRuleDescUI, new() =>
        Kit.Box("Dress").And(more).And<FestivalRulesDress>(d => d.page = page);
}
