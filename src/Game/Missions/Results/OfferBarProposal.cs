namespace Trovano;

/// <summary>Something worth doing after a ride. The most important proposals get a bar.</summary>
public sealed class OfferBarProposal
{
    public delegate void OfferBarActionDelegate(UIMissionViewOfferPage page);

    public string offerText = "";
    public int priority;
    public OfferBarType type = OfferBarType.none;
    public AnimalVariantMetaBase? animalVariantMeta;

    /// <summary>The picture for the proposal, if its type has none.</summary>
    public Sprite? picture;

    /// <summary>Null gives a bar without a button.</summary>
    public Sprite? buttonIcon;

    public OfferBarActionDelegate? OfferBarAction;

    /// <summary>For a proposal with a countdown: makes it again every second, with the time that is left.</summary>
    public Func<OfferBarProposal>? Now;

    /// <summary>
    /// Whether the player has seen the proposal already. Its bar is built anew whenever a mission changes, which must not count as another offer.
    /// </summary>
    public bool WasShown;

    /// <summary>Builds a bar to show in place of the usual one.</summary>
    public Func<GameObject>? Bar;
}
