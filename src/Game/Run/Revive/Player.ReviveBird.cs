namespace Trovano;

// A bird that the player has bought brings him back, and flies on.
public sealed partial class Player
{
    void UseReviveBird(Vector3 at)
    {
        var birds = EconomyManager.Instance.economyData;
        if (!birds.HasUseReviveBirdCount()) return;
        Run(ReviveBirdSequence(ReviveDelay, at));
        AudioGlobal.ReviveRooster();
        birds.UseReviveBird();
        if (birds.HasUseReviveBirdCount()) GM.Instance.Ride.reviveUsed = false;
    }

    public Steps ReviveBirdSequence(float reviveDelay, Vector3 reviveLocation)
    {
        const float behind = 60, height = 12, goneAfter = 100, flapsFaster = 3;
        if (AnimalManager.Instance.GetAnimalVariant("reviveBird") is not { } variant)
        {
            Log.Error("reviveBird variant doesn't exist, match name to IAP animal that gives free revives");
            yield break;
        }
        if (SpawnBird(variant, reviveLocation.Z - behind) is not { } bird) yield break;
        bird.Position = reviveLocation + new Vector3(0, height, -behind);
        bird.hurlstormAnimSpeedModifier = flapsFaster;
        bird.state = AnimalState.ridden;
        bird.ResetAnimationTriggers();
        while (bird.Alive && bird.Position.Z < Position.Z + goneAfter)
        {
            bird.Position = new(reviveLocation.X, bird.Position.Y, bird.Position.Z + behind / reviveDelay * Time.Step);
            yield return NextFrame;
        }
        if (!bird.Alive) yield break;
        bird.trailEffect?.Object.On = false;
        bird.RecycleAnimal();
    }

    /// <summary>Something may stand in its way; then it comes from a little farther behind.</summary>
    static Animal? SpawnBird(AnimalVariantMetaBase variant, float z)
    {
        const int attempts = 4;
        const float farther = 4;
        var bird = AnimalSpawner.Instance.SpawnSpecificAnimal(variant, z, 0, true);
        for (int i = 0; bird is null && i < attempts; i++) bird = AnimalSpawner.Instance.SpawnSpecificAnimal(variant, z - farther * i, 0, true);
        return bird;
    }
}
