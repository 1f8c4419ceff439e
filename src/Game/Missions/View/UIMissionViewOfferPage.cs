namespace Trovano;

/// <summary>The card of a proposal among the missions after a ride.</summary>
public sealed class UIMissionViewOfferPage : UIMissionViewPage
{
    public Text? normalText;
    public Button? actionButton;

    OfferBarProposal? offer;
    bool offerUsed;
    long shownAt;

    public int Priority => offer?.priority ?? 0;
    public override (int Kind, int Place) Order => (10, Priority);

    public void SetOffer(OfferBarProposal proposal)
    {
        (offer, shownAt) = (proposal, EventTimer.Now);
        Get<OfferBar>()!.ShowOffer(proposal.offerText, proposal.buttonIcon, Picture(proposal), _ => UIResponse_Activate());
    }

    public override void OnUpdate()
    {
        if (offer?.Now is { } now && shownAt != EventTimer.Now) SetOffer(now());
    }

    /// <summary>Shows whom or what the proposal is about. The picture on the button shows what a press does.</summary>
    static Sprite Picture(OfferBarProposal proposal) => proposal.type switch
    {
        OfferBarType.canUpgradeAnimal when proposal.animalVariantMeta is { } animal => AnimalFace.Of(animal),
        OfferBarType.doubleCoins => "coinsPile",
        OfferBarType.newDistRecord => "trophy",
        OfferBarType.canUpgradeShip => "airship",
        OfferBarType.readyForNextCruise => "people",
        OfferBarType.timeTillCruise => CruiseScreen.Icon,
        OfferBarType.expTillHat => "hat",
        OfferBarType.missionsTillBoss => "boss",
        OfferBarType.hint => "book",
        _ => proposal.picture ?? "flag",
    };

    /// <summary>Called when the film was broken off.</summary>
    public void OfferAgain() => offerUsed = false;

    /// <summary>Called when the player has got what was offered.</summary>
    public void Leave() => Run(Get<OfferBar>()!.HideBar());

    /// <summary>The player can tell several friends about a record, and watch a film again that was broken off. Everything else can be done once.</summary>
    public void UIResponse_Activate()
    {
        if (offerUsed && offer?.type is not (OfferBarType.newDistRecord or OfferBarType.doubleCoins)) return;
        offerUsed = true;
        MissionOfferBars.Instance.HandleOffer(this, offer);
    }
}
