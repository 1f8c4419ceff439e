namespace Trovano;

public partial class HurlstormAI
{
    const float WandersAnewAfter = 4, LassoReach = 30, NearestToLine = 1, FarthestFromLine = 15, LassoPull = 4;

    Vector2 randomComponent;

    /// <summary>Seconds that it has been steering. Flying animals swing from side to side by it.</summary>
    float lifetime;

    void Wander()
    {
        lifetime += Time.Step;
        bool drawn = MeetsTheLasso();
        if (IsFlying)
        {
            if (IsIn(FlyingState.waiting)) randomComponent = new(-4 * MathF.Sin(8 * lifetime), 0);
            else if (!IsIn(FlyingState.running)) randomComponent = Vector2.Zero;
            else if (!drawn) randomComponent = new(-8 * MathF.Sin(2 * lifetime), 0);
        }
        else if (!drawn && animal.newRandomComponentTimer < 0)
        {
            randomComponent = World.Dice.InsideCircle * 0.5f;
            animal.newRandomComponentTimer = WandersAnewAfter;
        }
    }

    /// <summary>Some species have learned to run to where the rider is about to land. True if this one does so now.</summary>
    bool MeetsTheLasso()
    {
        float learned = animal.animalUpgrades?.GetUpgrade(UpgradeKeys.moveToLassoo)?.Value ?? 0;
        var rider = Player.Instance;
        var at = animal.Position;
        if (learned <= 0 || rider.state != PlayerState.flying || rider.Position.Z >= at.Z || at.Z - rider.Position.Z >= LassoReach) return false;
        float missing = (at.Z - rider.jumpPoint.Z) * MathF.Tan(rider.jumpAngle * Angles.ToRadians) + rider.jumpPoint.X - at.X;
        if (MathF.Abs(missing) is > NearestToLine and < FarthestFromLine) randomComponent = new(MathF.Sign(missing) * LassoPull * learned, 0);
        return true;
    }

    bool IsIn(FlyingState state) => animal is AnimalFlyer flyer && flyer.flyingState == state;
}
