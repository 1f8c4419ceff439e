namespace Trovano;

/// <summary>Builds what a rider can collect on the track of any world.</summary>
static class PickupTemplates
{
    /// <summary>
    /// What a crate in the sea is worth, as a share of what a tour earns. There are few dives a day: at first one pays little less than a
    /// ride, and late in the game a few times as much.
    /// </summary>
    const float SeaCrateShare = 0.015f;

    [Template("Worlds/{area}/Pickups/{name}")]
    static GameObject? Build(string area, string name) => name switch
    {
        "coinCrate" =>
            area == nameof(Area.ocean) ? Pickup<PickupOcean>(area, name, "CrateSmashed").Set<PickupOcean>(static p => p.MultipleOfZooTour = SeaCrateShare)
                : Pickup<Pickup>(area, name, "CrateSmashed"),
        "bubble" => Pickup<PickupOxygen>(area, name, "OxygenCollected").Set<MeshRenderer>(static r => r.Matter = Matter.Glass),
        "eggNest" => Nest(area),
        _ => null,
    };

    static GameObject Pickup<T>(string area, string prop, string effect) where T : Pickup, new()
    {
        var plan = WorldPlan.Of(area);
        var thing = Scenery.Build(plan.Place, plan.Zones[0], prop);
        thing.Layer = Layers.Effects;
        thing.Add<Collider>(static c => (c.Centre, c.Size, c.IsTrigger) = (new(0, 0.9f, 0), new(2.4f, 1.8f, 2.4f), true));
        var shadow = thing.Add(new GameObject("shadow").And<Disc>(static d => d.Size = new(2.6f, 2.6f)));
        thing.Add<T>(p => (p.collectEffect, p.shadow) = (EffectTemplates.Of(effect), shadow));
        return thing;
    }

    static GameObject Nest(string area)
    {
        var plan = WorldPlan.Of(area);
        var nest = Pickup<PickupEgg>(area, "nest", "PickupCollected");
        var egg = nest.Add(Scenery.Build(plan.Place, plan.Zones[0], "egg"));
        egg.LocalPosition = new(0, 0.2f, 0);
        var shine = nest.Add(new GameObject("shine") { LocalPosition = new(0, 1, 0) });
        shine.Add<Particles>(static p => p.Style = ParticleStyle.Of("Sparkles"));
        nest.Get<PickupEgg>()!.egg = egg;
        nest.Get<PickupEgg>()!.shine = shine;
        return nest;
    }
}
