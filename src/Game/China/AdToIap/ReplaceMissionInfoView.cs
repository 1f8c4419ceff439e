using static Engine.Anchor;

namespace Trovano;

/// <summary>Replaces the film's button on a mission: it shows the price of another mission, or how many chances are left.</summary>
public sealed class ReplaceMissionInfoView : Component
{
    GameObject buy = null!, use = null!;
    UIMissionViewNextPage page = null!;

    /// <summary>Adds it to a mission's card. It is shown and hidden together with the buttons of the page.</summary>
    public static GameObject AddTo(GameObject card, UIMissionViewNextPage page)
    {
        // The card has changed its sides for Arabic before this comes to it.
        var root = Texts.RightToLeft ? Kit.Box("Paid").At(Left, 12, 0, 146, 62) : Kit.Box("Paid").At(Right, -12, 0, 146, 62);
        var view = root.Add<ReplaceMissionInfoView>();
        view.page = page;
        view.buy = PriceButton.Build().Sells(AdToIAP_ReplaceMission.Instance.ProductId).Fill();
        view.use = Kit.Button("Use", Hue.Green, OstrixLocalization.GetStringWithKey("REPLACE_MISSION_BUTTON_TEXT"), style: Theme.Label.At(24)).Spends().Fill()
            .OnClick(page, static p => p.UICallback_Invoke());
        return card.Add(root.With(view.buy, view.use));
    }

    /// <summary>Checked every frame, because the store can answer at any time.</summary>
    public override void OnUpdate()
    {
        bool hasChance = AdToIAP_ReplaceMission.Instance.ReplaceCount > 0, isNew = use.On != hasChance;
        (buy.On, use.On) = (!hasChance, hasChance);
        if (isNew) page.TellTime();
    }

    public override void OnEnable()
    {
        if (AdToIAP_ReplaceMission.Instance.ReplaceCount < 1) AdToIAP_ReplaceMission.Instance.ReportShown();
    }
}
