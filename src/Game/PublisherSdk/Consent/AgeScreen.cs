/*
 * Builds the age dialog in two forms, one with a slider and one with two lists, and the canvas
 * that holds it. Both forms pass their control to Build, which makes the common parts, adds
 * OstrixPrivacyPolicy and wires the buttons. Only then can the control be tied to that component,
 * so the calls must stay in this order. A choice reaches SetAge through the slider's event or
 * through the entries of the lists.
 */
namespace Trovano;

/// <summary>Builds the screens that ask for the player's age.</summary>
static class AgeScreen
{
    const int Oldest = 99;

    [Template("PrivacyPolicyHolder")]
    static GameObject Holder() => new GameObject("PrivacyPolicyHolder").With(new GameObject("Canvas") { Layer = Layers.UI }.And<Canvas>());

    [Template("PrivacyPolicyPopUp")]
    static GameObject BySlider()
    {
        // Starts at 0, which Confirm treats as no choice. TypedAge uses the upper end as its
        // limit: 9 typed after 99 would give 999, so the value becomes 9.
        var slider = Kit.Slider("Slider", 0, 0, Oldest).Set<Slider>(s => s.WholeNumbers = true).And<TypedAge>();
        var screen = Build(slider, 64);
        slider.Get<Slider>()!.Changed.Add(screen.Get<OstrixPrivacyPolicy>()!, static (p, value) => p.SetAge((int)value));
        return screen;
    }

    [Template("PrivacyPolicyPopUp_Lists")]
    static GameObject ByLists()
    {
        const float head = 44;
        var ages = ListView.Build("Ages");
        // Filled upwards, so that each year is on the same height as its age.
        var years = ListView.Build("Years").Set<ListView>(static l => l._verticalFill = VerticalFillOrder.BOTTOM_UP);
        // Three cells fit below the heading: 44 + 3 * 76 = 272. The chosen age can so stand in the
        // middle with one neighbour above and one below.
        var screen = Build(Kit.Box("Lists").With(Column(0, "ageAge", ages), Column(1, "ageBorn", years)), head + 3 * AgeScroll.CellHeight);
        // AgeLists reads all three fields in OnStart, when it fills the lists.
        return screen.And<AgeLists>(l => (l.popUp, l.ages, l.years) = (screen.Get<OstrixPrivacyPolicy>()!, ages.Get<ListView>()!, years.Get<ListView>()!));

        static GameObject Column(int place, string term, GameObject list)
        {
            const float width = 236, gap = 16;
            // The second column starts at 252 and ends at 488, which is the dialog's width of 600
            // less the margins of 56 on both sides.
            return Kit.Box(term).At(Anchor.TopLeft, place * (width + gap), 0, width, head + 3 * AgeScroll.CellHeight).With(
                Kit.Text("Name", Texts.Get(term), Theme.Head.At(26)).Wide(Anchor.Top, 0, head - 8),
                list.Fill(0, head, 0, 0));
        }
    }

    /// <param name="choice">The control with which the player chooses his age: a slider or the lists.</param>
    static GameObject Build(GameObject choice, float height)
    {
        // The question mark stays until SetAge writes the first age.
        var age = Kit.Text("Age", "?", Theme.Hero.At(96)).Wide(Anchor.Top, -196, 120, 40, 40);
        var warning = Kit.Text("Warning", Texts.Get("ageWarning"), Theme.Head.In(Hue.Red.Edge)).Wide(Anchor.Top, -322, 40, 40, 40).Hidden();
        var confirm = Kit.Button("Confirm", Hue.Green, Texts.Get("ageConfirm"), style: Theme.Big).Main().Wide(Anchor.Bottom, 140, 120, 80, 80);
        var terms = Link("Terms", "privacyTerms").At(Anchor.BottomLeft, 50, 42, 240, 64);
        var policy = Link("Policy", "privacyPolicy").At(Anchor.BottomRight, -50, 42, 240, 64);
        var screen = Kit.Dialog("AgeGate", Texts.Get("ageTitle"), Hue.Teal, 600, 726 + height,
            Kit.Text("Question", Texts.Get("ageQuestion"), Theme.Head.At(38)).Wide(Anchor.Top, -86, 50, 40, 40),
            Kit.Text("Why", Texts.Get("ageWhy"), Theme.Small, wraps: true).Wide(Anchor.Top, -138, 56, 60, 60),
            age, warning, choice.Wide(Anchor.Top, -378, height, 56, 56), confirm, terms, policy);

        var popUp = screen.Add<OstrixPrivacyPolicy>(p => (p.ageText, p.warning) = (age.Get<Text>()!, warning));
        confirm.OnClick(popUp, static p => p.Confirm());
        terms.OnClick(popUp, static _ => OstrixPrivacyPolicy.OpenHyperLink(OstrixPrivacyPolicy.UserAgreement));
        policy.OnClick(popUp, static _ => OstrixPrivacyPolicy.OpenHyperLink(OstrixPrivacyPolicy.Policy));
        return screen;
    }

    internal static GameObject Link(string name, string term) =>
        Kit.Button(name, Hue.Pale, Texts.Get(term), style: Theme.Label.At(22)).Leaves();
}
