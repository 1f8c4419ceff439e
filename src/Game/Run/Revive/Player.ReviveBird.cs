namespace Trovano;

// A bird that the player has bought saves him after a fall: it hovers over him until he rides on, and then flies ahead.
public sealed partial class Player
{
    static EconomyData Revives => EconomyManager.Instance.economyData;

    static void UseReviveBird()
    {
        var birds = Revives;
        if (!birds.HasUseReviveBirdCount()) return;
        AudioGlobal.ReviveRooster();
        birds.UseReviveBird();
        // What the player has paid for stays of use when he buys the raven later.
        if (birds.HasUseReviveBirdCount() || AdToIAP_Revive.Existing is { CanUseStored: true }) GM.Instance.Ride.reviveUsed = false;
    }

    public Steps ReviveBirdSequence(float reviveDelay, Vector3 reviveLocation)
    {
        const float behind = 60, height = 6, waitsAhead = 8, goneAfter = 100, flapsFaster = 3;
        if (AnimalManager.Instance.GetAnimalVariant("reviveBird") is not { } variant)
        {
            Log.Error("reviveBird variant doesn't exist, match name to IAP animal that gives free revives");
            yield break;
        }
        if (SpawnBird(variant, reviveLocation.Z - behind) is not { } bird) yield break;
        bird.Position = reviveLocation + new Vector3(0, height, -behind);
        bird.hurlstormAnimSpeedModifier = flapsFaster;
        bird.ResetAnimationTriggers();
        bird.HoldStill();
        while (bird.Alive && bird.Position.Z < Position.Z + goneAfter)
        {
            float z = bird.Position.Z + behind / reviveDelay * Time.Step;
            bird.Position = new(reviveLocation.X, height, WaitsToRideOn ? MathF.Min(z, reviveLocation.Z + waitsAhead) : z);
            yield return NextFrame;
        }
        if (!bird.Alive) yield break;
        bird.trailEffect?.Object.On = false;
        bird.RecycleAnimal();
    }

    /// <summary>Where it should begin there may be no track. Then it comes from a little farther behind.</summary>
    static Animal? SpawnBird(AnimalVariantMetaBase variant, float z)
    {
        const int attempts = 4;
        const float farther = 4;
        Animal? bird = null;
        for (int i = 0; bird is null && i < attempts; i++) bird = AnimalSpawner.Instance.SpawnSpecificAnimal(variant, z - farther * i, 0, true);
        return bird;
    }
}
