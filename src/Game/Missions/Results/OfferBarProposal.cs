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

    /// <summary>What it has become, for one that tells the time.</summary>
    public Func<OfferBarProposal>? Now;

    /// <summary>The bars are built anew whenever a mission changes.</summary>
    public bool WasShown;

    /// <summary>In place of the usual bar.</summary>
    public Func<GameObject>? Bar;
}
