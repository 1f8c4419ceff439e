using static Engine.Anchor;

namespace Trovano;

/// <summary>The rules of a festival, in a few words and its token, or in four pictures.</summary>
static class FestivalRules
{
    const string Screens = "Events/GenericSeasonalEvent/UI/";
    const float Width = 620, Height = 760;

    [Template(Screens + "SpecialEventRuleDescUI")]
    static GameObject Plain() => SpecialEventWindow.Small<SpecialEventPageUI>("rules", Hue.Violet, Width, Height, static page =>
    {
        GameObject rays = Picture("WithRays", rays: true), plain = Picture("WithoutRays", rays: false);
        return
        [
            Dress<GenericSeasonalEventInjectableRuleDescUI>(page, parts => (parts.panelRulesImageWithGodRay, parts.panelRulesImageWithoutGodRay, parts.ruleImages) =
                (rays, plain, [rays.GetInChildren<Image>(hidden: true), plain.GetInChildren<Image>(hidden: true)])),
            rays, plain, TimeLeft(), Words(), Start(page),
        ];
    });

    [Template(Screens + "SpecialEventRuleDescUIGenericOnboarding")]
    static GameObject InPictures() => SpecialEventWindow.Small<SpecialEventPageUI>("rules", Hue.Violet, Width, Height, static page =>
    {
        GameObject[] pictures = [Step("Find", "magnifier", -180), Step("Take", "gift", -60), Step("Exchange", "swap", 60), Step("Bring", "paw", 180)];
        return
        [
            Dress<GenericSeasonalEventInjectableGenericOnboardingRuleDescUI>(page, parts => (parts.imageTopLeft, parts.imageTopRight, parts.imageCenter, parts.imageBottomCenter) =
                (PictureOf(pictures[0]), PictureOf(pictures[1]), PictureOf(pictures[2]), PictureOf(pictures[3]))),
            .. pictures, TimeLeft(), Words(), Start(page),
        ];
    });

    [Template(Screens + "SpecialEventRuleDescUIMidAutumnOnboarding")]
    static GameObject UnderTheMoon() => InPictures();

    static GameObject Picture(string name, bool rays) => Kit.Box(name).At(Top, 0, -80, 220, 220).With(
        rays ? Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Centre, 0, 0, 330, 330) : null, Kit.Icon("Picture", "gift", 170).At(Centre), Film.Of("Star", 300, setup: static f => f.TurnedDegrees = 212).At(Centre, 0, 10));

    static GameObject Step(string name, string icon, float x) => Kit.Panel(name, Look.Picture).At(Top, x, -120, 108, 108).With(Kit.Icon("Icon", icon, 84).At(Centre));

    static Image? PictureOf(GameObject step) => step.Find("Icon")!.Get<Image>();

    static GameObject TimeLeft() => Kit.Panel("Clock", Look.Glass).At(TopRight, -26, -72, 140, 36)
        .With(Kit.Text("Text", "", Theme.Number.At(23) with { LineWidth = 0, Drop = 2 }).Fill(8, 0, 8, 0).Is(out Text time)).And<SpeicalEventUpdateRoot>(root => root.timeText = time);

    static GameObject Words() => Kit.Text("Words", "", Theme.Body.At(27), wraps: true).Term("Rule_CNYEventDesc").Wide(Top, -300, 300, 44, 44);

    static GameObject Start(SpecialEventPageUI page) => Kit.Button("Start", Hue.Green, "", "play", style: Theme.Big.At(40)).Term("entranceCNYEventMap").Main()
        .At(Bottom, 0, 34, 420, 104).OnClick(page, static p => p.OnActivateMap());

    /// <summary>The page's own parts are found when it is opened.</summary>
    static GameObject Dress<T>(SpecialEventPageUI page, Action<T> more) where T : GenericSeasonalEventInjectableRuleDescUI, new() =>
        Kit.Box("Dress").And(more).And<FestivalRulesDress>(d => d.page = page);
}

/// <summary>Lets a page of rules take what the festival's record says.</summary>
sealed class FestivalRulesDress : Component
{
    public SpecialEventPageUI page = null!;

    public override void OnStart()
    {
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(page.specialEvent.eventId) is not { } data) return;
        var parts = Get<GenericSeasonalEventInjectableRuleDescUI>()!;
        var panel = Object.Parent!;
        parts.titleTexts = [page.Object.GetInChildren<Text>(hidden: true)];
        parts.ruleText = panel.Find("Words")!.Get<Text>();
        (parts.startGameButton, parts.startGameButtonText) = (panel.Find("Start"), panel.Find("Start")!.Label);
        parts.InjectGenericSeasonalData(data);
        if (page.specialEvent is not SpecialEventFestival { Animal: { } star }) return;
        foreach (string place in (string[])["WithRays", "WithoutRays"])
        {
            if (panel.Find(place) is not { On: true } picture) continue;
            picture.Find("Picture")!.On = false;
            picture.GetInChildren<Film>(hidden: true)!.Show(() => AnimalLook.Build(star.genusName.Name, star.id));
        }
    }
}
