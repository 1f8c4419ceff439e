namespace Trovano;

/// <summary>Something worth proposing after a run; the most important ones get a bar.</summary>
public sealed class OfferBarProposal
{
    public string offerText = "";
    public int priority;
    public OfferBarType type = OfferBarType.none;
    public AnimalVariantMetaBase? animalVariantMeta;
    public Sprite? buttonIcon;
    public float timeTillNextDisplay;
    public Action? OfferBarAction;
}
