namespace Trovano;

/// <summary>Something worth proposing after a run; the most important ones get a bar.</summary>
public sealed class OfferBarProposal
{
    public delegate void OfferBarActionDelegate(UIMissionViewOfferPage page);

    public string offerText = "";
    public int priority;
    public OfferBarType type = OfferBarType.none;
    public AnimalVariantMetaBase? animalVariantMeta;

    /// <summary>What it is about, where the type doesn't tell that.</summary>
    public Sprite? picture;

    /// <summary>Without one the bar has no button.</summary>
    public Sprite? buttonIcon;

    public OfferBarActionDelegate? OfferBarAction;

    /// <summary>What it has become, for one that tells the time.</summary>
    public Func<OfferBarProposal>? Now;

    /// <summary>In place of the usual bar.</summary>
    public Func<GameObject>? Bar;
}
