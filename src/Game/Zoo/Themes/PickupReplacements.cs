namespace Trovano;

/// <summary>What stands in for crates. Each airship has a chance of its own; the base one is that of the first.</summary>
public sealed class PickupReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<Pickup>
    {
        public float replacementPercentageSpace, replacementPercentageOcean;

        public float ChanceOn(ZooAirshipType ship) => ship switch
        {
            ZooAirshipType.SPACE => replacementPercentageSpace,
            ZooAirshipType.OCEAN => replacementPercentageOcean,
            _ => replacementPercentage,
        };
    }

    public readonly ObjectReplacement crates = new();
}
