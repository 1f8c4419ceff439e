namespace Trovano;

/// <summary>What replaces crates during a festival. Each airship has a chance of its own; replacementPercentage is that of the first ship.</summary>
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
