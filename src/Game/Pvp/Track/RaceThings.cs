namespace Trovano;

/// <summary>What only races have on their track. content/Zoo/Themes/Race.json tells how often, and in which worlds they don't.</summary>
static class RaceThings
{
    public const string Gate = "raceGate", Shield = "raceShield", Theme = "Race";

    static GameObject Prop(string prop) => Scenery.Build(ThemePlan.Place, ThemePlan.Zone, prop);

    /// <summary>Every animal is strong enough to go through the gate. A rider in the middle of a leap flies over it.</summary>
    public static GameObject BuildGate()
    {
        var gate = Prop(Gate);
        gate.Add<TransferGate>(static o => (o.type, o.isHighObstacle, o.smashStrength, o.jumpingPlayerDoesntCollide, o.lockRotation) =
            (ObstacleType.Tree, true, -1, true, true));
        // The herd only sees its sill and runs round it. A deer would leap over anything higher, and past the gate.
        TrackThings.LetHerdSee(gate, Scenery.About(ThemePlan.Place, Gate) with { Solid = [new(Shape.Box, new(5, 0.6f, 1), new(0, 0.3f, 0))] });
        return gate;
    }

    public static GameObject BuildShield()
    {
        var shield = Prop(Shield).With(Prop("raceShieldStar"));
        (shield.Layer, shield.Get<MeshRenderer>()!.Matter) = (Layers.Effects, Matter.Glass);
        shield.Add<Collider>(static c => (c.Centre, c.Size, c.IsTrigger) = (new(0, 0.9f, 0), new(2.4f, 1.8f, 2.4f), true));
        return shield.And<PickupPVP>(static p => (p.buffType, p.collectEffect) = (PVPBuff.Invincible, EffectTemplates.Of("PickupCollected")));
    }

    /// <summary>The bubble round the animal of a protected rider.</summary>
    [Template("PVP/Bubble")]
    static GameObject BuildBubble()
    {
        var bubble = Prop(Shield);
        bubble.Get<MeshRenderer>()!.Matter = Matter.Glass;
        return bubble;
    }
}
