namespace Trovano;

public class AnimalVariantMeta : AnimalVariantMetaBase;
