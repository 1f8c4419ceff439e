namespace Trovano;

/// <summary>Builds the hazards that lie on the track of any world or strike it from the sky.</summary>
static class HazardTemplates
{
    /// <summary>The names of hazards that come from the sky. A world needs no prop of that name for them.</summary>
    public static readonly string[] NeedNoProp = ["lightning", "arrows", "stoneFall", "drop"];

    [Template("Worlds/{area}/Hazards/{name}")]
    static GameObject? Build(string area, string name) => name switch
    {
        "fire" => Flames(area),
        "lavaPool" => Ground<Fire>(area, name, new(6, 1, 6)),
        "waterPool" => Pool(area, name, new(6, 1, 5)),
        "pond" => Pool(area, name, new(11, 1, 15)),
        "ford" => Pool(area, name, new(44, 1, 12)),
        "ice" => Ground<Ice>(area, name, new(8.4f, 1, 7.4f)),
        "web" => Ground<SpiderWeb>(area, name, new(8, 1, 8)),
        "meteor" => Falling(area, "meteor", "crater", "Explosion", burns: true),
        "stoneFall" => Falling(area, "boulder", "gravel", "RockSmashed"),
        "drop" => Falling(area, "waterDrop", "splashRing", "WaterEnter"),
        "lightning" => StormPlace(area),
        "arrows" => ArrowPlace(area),
        _ => null,
    };

    static GameObject Ground<T>(string area, string prop, Vector3 size, Action<T>? setUp = null) where T : EffectObstacleBase, new()
    {
        var place = Thing(area, prop);
        place.Layer = Layers.Water;
        place.Add<Collider>(c => (c.Centre, c.Size, c.IsTrigger) = (new(0, size.Y / 2, 0), size, true));
        place.Add(setUp);
        place.Add<LevelObject>(l => (l.colourPointerArray, l.meshRenderer) = ([(int)PaintOf(area, prop)], [place.Get<MeshRenderer>()]));
        return place;
    }

    static GameObject Pool(string area, string prop, Vector3 size) =>
        Ground<Water>(area, prop, size, static water => water.enterEffectPrefab = EffectTemplates.Of("WaterEnter")).And<LakePosYLittleAdjust>();

    static GameObject Flames(string area)
    {
        var fire = Ground<Fire>(area, "fire", new(3, 2, 3));
        Emitter(fire, "Fire", new(0, 0.6f, 0));
        Emitter(fire, "Smoke", new(0, 2.4f, 0));
        return fire;
    }

    /// <summary>Everything that falls from the sky is built as a <see cref="Meteor"/>: a ring on the ground shows where it will hit.</summary>
    static GameObject Falling(string area, string what, string leaves, string effect, bool burns = false)
    {
        var place = new GameObject(what);
        var rock = place.Add(Thing(area, what));
        if (burns) Emitter(rock, "Fire", default);
        return place.And<Meteor>(m =>
        {
            (m.meteor, m.crater, m.warningParticle) = (rock, place.Add(Thing(area, leaves)), Emitter(place, "Danger", default));
            (m.landing, m.smashRadius, m.fallTime) = (EffectTemplates.Of(effect), burns ? 6 : 4, WarningSeconds);
            SeenInTime(m);
        });
    }

    /// <summary>
    /// Seconds from the ring on the ground to the blow. For a fast rider the ring appears farther ahead, so these seconds are the same for
    /// everybody.
    /// </summary>
    const float WarningSeconds = 2;

    /// <summary>Sets how many metres ahead of the rider the hazard starts. At 27 metres a second he reaches it just when it strikes.</summary>
    static void SeenInTime(SkyHazard hazard) => (hazard.triggerDistanceMinimum, hazard.triggerDistanceMaximum) = (56, 66);

    static GameObject StormPlace(string area)
    {
        var place = new GameObject("lightning");
        return place.And<Lightning>(l =>
        {
            (l.crater, l.bolt) = (place.Add(Thing(area, "scorch")), place.Add(Thing(area, "bolt")));
            l.warningParticle = Emitter(place, "Danger", default);
            l.triggerParticle = Emitter(place, "Sparks", default);
            // The ring stays until the blow. Sparks alone cannot be seen on bright sand.
            Emitter(l.triggerParticle.Object, "Danger", default);
            l.cloud = Emitter(place, "Storm", new(0, 17, 0));
            (l.lightningEffectPrefab, l.smashRadius, l.triggerTime) = (EffectTemplates.Of("Lightning"), 4, WarningSeconds);
            // The cloud is there as soon as its piece of track is laid.
            l.warningDistance = 160;
            SeenInTime(l);
        });
    }

    static GameObject ArrowPlace(string area)
    {
        var place = new GameObject("arrows");
        var (flying, stuck) = (place.Add(Volley(area)), new GameObject("crater"));
        var after = stuck.Add(Volley(area));
        return place.And<Arrows>(a =>
        {
            (a.arrow, a.arrowAfter, a.crater, a.warningParticle) = (flying, after, place.Add(stuck), Emitter(place, "Danger", default));
            (a.smashRadius, a.fallVector, a.fallTime) = (4, new(-0.3f, -1, 0.2f), WarningSeconds);
            SeenInTime(a);
        });
    }

    static GameObject Volley(string area)
    {
        var volley = new GameObject("volley");
        for (int i = 0; i < 7; i++)
        {
            var arrow = volley.Add(Thing(area, "arrow"));
            float turn = i * MathF.Tau / 6;
            arrow.LocalPosition = i == 0 ? Vector3.Zero : new(MathF.Cos(turn) * 2.2f, 0, MathF.Sin(turn) * 2.2f);
        }
        return volley;
    }

    static Particles Emitter(GameObject parent, string style, Vector3 at) =>
        parent.Add(new GameObject(style) { LocalPosition = at }).Add<Particles>(p => p.Style = ParticleStyle.Of(style));

    static Paint PaintOf(string area, string prop) => Scenery.About(WorldPlan.Of(area).Place, prop).Paint;

    static GameObject Thing(string area, string prop)
    {
        var plan = WorldPlan.Of(area);
        return Scenery.Build(plan.Place, plan.Zones[0], prop);
    }
}
