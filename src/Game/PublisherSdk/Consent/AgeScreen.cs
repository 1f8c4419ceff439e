namespace Trovano;

/// <summary>How the question for the player's age looks.</summary>
static class AgeScreen
{
    const int Oldest = 99;

    [Template("PrivacyPolicyHolder")]
    static GameObject Holder() => new GameObject("PrivacyPolicyHolder").With(new GameObject("Canvas") { Layer = Layers.UI }.And<Canvas>());

    [Template("PrivacyPolicyPopUp")]
    static GameObject PopUp()
    {
        var age = Kit.Text("Age", "?", Theme.Hero.At(96)).Wide(Anchor.Top, -196, 120, 40, 40);
        var warning = Kit.Text("Warning", Texts.Get("ageWarning"), Theme.Head.In(Hue.Red.Edge)).Wide(Anchor.Top, -322, 40, 40, 40).Hidden();
        var slider = Kit.Slider("Slider", 0, 0, Oldest).Wide(Anchor.Top, -378, 64, 56, 56).Set<Slider>(s => s.WholeNumbers = true).And<TypedAge>();
        var confirm = Kit.Button("Confirm", Hue.Green, Texts.Get("ageConfirm"), style: Theme.Big).Main().Wide(Anchor.Bottom, 140, 120, 80, 80);
        var terms = Link("Terms", "privacyTerms").At(Anchor.BottomLeft, 50, 42, 240, 64);
        var policy = Link("Policy", "privacyPolicy").At(Anchor.BottomRight, -50, 42, 240, 64);
        var screen = Kit.Dialog("AgeGate", Texts.Get("ageTitle"), Hue.Teal, 600, 790,
            Kit.Text("Question", Texts.Get("ageQuestion"), Theme.Head.At(38)).Wide(Anchor.Top, -86, 50, 40, 40),
            Kit.Text("Why", Texts.Get("ageWhy"), Theme.Small, wraps: true).Wide(Anchor.Top, -138, 56, 60, 60),
            age, warning, slider, confirm, terms, policy);

        var popUp = screen.Add<OstrixPrivacyPolicy>(p => (p.ageText, p.warning) = (age.Get<Text>()!, warning));
        slider.Get<Slider>()!.Changed.Add(popUp, static (p, value) => p.SetAge((int)value));
        confirm.OnClick(popUp, static p => p.Confirm());
        terms.OnClick(popUp, static _ => OstrixPrivacyPolicy.OpenHyperLink(OstrixPrivacyPolicy.UserAgreement));
        policy.OnClick(popUp, static _ => OstrixPrivacyPolicy.OpenHyperLink(OstrixPrivacyPolicy.Policy));
        return screen;
    }

    internal static GameObject Link(string name, string term) =>
        Kit.Button(name, Hue.Pale, Texts.Get(term), style: Theme.Label.At(22));
}
