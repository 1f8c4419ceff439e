/*
 * Turns a path such as "Festivals/Rocks/pawn" into an object: the kind picks the arm in Build, and
 * the prop's name picks the model. Most arms start from Thing, which builds the prop from the
 * festival scenery, and then add the component that gives it its part in a ride. Obstacle and
 * Greeble also read the prop's description through About.
 */
namespace Trovano;

/// <summary>The templates of all that festivals put on a track, made of the props in content/Places/Festivals.</summary>
static class ThemeTemplates
{
    static Prop About(string prop) => Scenery.About(ThemePlan.Place, prop);

    static GameObject Thing(string prop) => Scenery.Build(ThemePlan.Place, ThemePlan.Zone, prop);

    /// <summary>
    /// The first arm that matches wins, so the gate and the shield are caught before the general
    /// arms of their kinds. An unknown kind gives null.
    /// </summary>
    [Template("Festivals/{kind}/{prop}")]
    static GameObject? Build(string kind, string prop) => kind switch
    {
        "Trees" or "Rocks" when prop == RaceThings.Gate => RaceThings.BuildGate(),
        "Crates" when prop == RaceThings.Shield => RaceThings.BuildShield(),
        "Trees" => Obstacle(prop, ObstacleType.Tree),
        "Rocks" => Obstacle(prop, ObstacleType.Rock),
        "Shrubs" => Obstacle(prop, ObstacleType.Shrub),
        "Crates" => Crate(prop),
        "Growth" => Thing(prop).And<LevelObject>(),
        "Greebles" => Greeble(prop),
        "Followers" => Thing(prop).And<DecorativeFollower>(static f => f.leaveEffect = EffectTemplates.Of("PickupCollected")),
        "Horizon" => Backdrop.Sight(Thing(prop)),
        "Flags" => Thing(prop).And<Obstacle>(static o => o.justScenery = true),
        "Lights" => new GameObject(prop) { On = false }.And<WorldLight>(light => light.skybox = Lighting.Of(prop)),
        "Weather" => Backdrop.Weather(prop),
        "Camera" => new GameObject(prop) { LocalPosition = new(0, 2, 14) }.And<Particles>(p => p.Style = ParticleStyle.Of(prop)),
        _ => null,
    };

    /// <summary>Smashing it pays tokens of the event whose id <see cref="ThemeTokens"/> has written into it.</summary>
    static GameObject Obstacle(string prop, ObstacleType type)
    {
        var about = About(prop);
        var thing = Thing(prop);
        // Strength goes down by one but not below zero: 3 becomes 2, while 1 and 0 both become 0.
        thing.Add<ObstacleEvent>(o =>
        {
            (o.type, o.isHighObstacle, o.smashStrength) = (type, about.High, Math.Max(0, about.Strength - 1));
            o.destructionEffectsPrefab = EffectTemplates.Of("CrateSmashed");
        });
        thing.Add<SpecialProperty_CNY>(festive => festive.IsRandomRotate = !about.KeepsTurn);
        TrackThings.LetHerdSee(thing, about);
        return thing;
    }

    static GameObject Crate(string prop)
    {
        var thing = Thing(prop);
        thing.Layer = Layers.Effects;
        // The box stands on the object's origin: its centre at 0.9 and height of 1.8 make it reach
        // from 0 to 1.8.
        thing.Add<Collider>(static c => (c.Centre, c.Size, c.IsTrigger) = (new(0, 0.9f, 0), new(2.4f, 1.8f, 2.4f), true));
        return thing.And<PickupAnniversary>(static p => p.collectEffect = EffectTemplates.Of("CrateSmashed"));
    }

    /// <summary>A decoration that nobody can run into, even if the prop is an obstacle elsewhere.</summary>
    static GameObject Greeble(string prop)
    {
        // Starts from an empty object instead of Thing and takes over only the prop's mesh and
        // paint.
        var thing = new GameObject(prop);
        Scenery.Show(thing, Scenery.Mesh(ThemePlan.Place, prop), farMesh: null, Scenery.Skin(ThemePlan.Place, ThemePlan.Zone, About(prop).Paint)).CastsShadow =
            false;
        return thing.And<Greeble>();
    }
}
