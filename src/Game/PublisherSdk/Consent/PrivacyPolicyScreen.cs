/*
 * Builds the privacy dialog under two template names, from which PrivacyPolicyManager picks by
 * edition. The controls come first, then the PrivacyPolicyView that receives their events, and
 * last the listeners, which need that view. Consent is stored when the box is ticked, not when the
 * button is pressed; the view enables the button to match.
 */
namespace Trovano;

/// <summary>Builds the dialog in which the player agrees to the privacy policy. Both editions use the same one.</summary>
static class PrivacyPolicyScreen
{
    [Template("Ostrix/Prefabs/UI/PrivacyPolicyDialog")]
    [Template("Ostrix/Prefabs/UI/PrivacyPolicyDialog_CN")]
    static GameObject Build()
    {
        var toggle = Kit.Toggle("Toggle").At(Anchor.Left, 20);
        var agree = Kit.Button("Agree", Hue.Green, Texts.Get("privacyAgree"), style: Theme.Big).Main().At(Anchor.BottomRight, -50, 50, 310, 112);
        var refuse = Kit.Button("Refuse", Hue.Pale, Texts.Get("privacyRefuse")).Leaves().At(Anchor.BottomLeft, 50, 58, 190, 96);
        // The four links are 72 high and 84 apart, which leaves gaps of 12; a further one would
        // run into the consent panel at -580.
        var policy = AgeScreen.Link("Policy", "privacyPolicy").Wide(Anchor.Top, -228, 72, 60, 60);
        var terms = AgeScreen.Link("Terms", "privacyTerms").Wide(Anchor.Top, -312, 72, 60, 60);
        var children = AgeScreen.Link("Children", "privacyChildren").Wide(Anchor.Top, -396, 72, 60, 60);
        var partners = AgeScreen.Link("Partners", "privacyPartners").Wide(Anchor.Top, -480, 72, 60, 60);
        var screen = Kit.Dialog("PrivacyPolicy", Texts.Get("privacyTitle"), Hue.Teal, 620, 900,
            Kit.Text("Text", Texts.Get("privacyText"), Theme.Body, wraps: true).Wide(Anchor.Top, -84, 130, 50, 50),
            policy, terms, children, partners,
            Kit.Panel("Consent", Look.Well).Wide(Anchor.Top, -580, 104, 50, 50).With(
                toggle, Kit.Text("Label", Texts.Get("privacyToggle"), Theme.Head.At(25), Anchor.Left, wraps: true).Fill(150, 8, 16, 8)),
            refuse, agree);

        // The view needs its toggle: without one, OnAgree would itself record the consent.
        var view = screen.Add<PrivacyPolicyView>(v => (v.agreeToggle, v.agreeButton) = (toggle.Get<Toggle>(), agree.Get<Button>()));
        toggle.Get<Toggle>()!.Changed.Add(view, static (v, on) => v.OnToggle(on));
        agree.OnClick(view, static v => v.OnAgree());
        // Refusing leaves this dialog open and shows a second one, whose answer quits the game.
        refuse.OnClick(view, static v => v.OnRefuse());
        policy.OnClick(view, static v => v.OnPolicy());
        terms.OnClick(view, static v => v.OnTerms());
        children.OnClick(view, static v => v.OnChildren());
        partners.OnClick(view, static v => v.OnPartners());
        return screen;
    }
}
