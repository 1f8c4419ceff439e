/*
 * Hangs extra objects on a new animal, chosen by its class, and stores them in the fields through
 * which that class uses them later. AnimalTemplates.Build calls AddTo once the body and seat are
 * in place, and before the numbers of the species' file are filled in. The helpers differ in how a
 * thing starts: Hidden and Shown make objects that are switched off, while OnCall makes particles
 * that don't play just because they are shown. A class without a case gets nothing.
 */
namespace Trovano;

/// <summary>Adds what some species have besides their bodies: a glow, clouds below the hooves, a heap of earth.</summary>
static class AnimalGear
{
    public static void AddTo(Animal animal, float height)
    {
        switch (animal)
        {
            // The height is that of the seat, so the glow sits halfway up to it: a seat at 2 puts
            // it at 1, and 1.5 ahead of the middle.
            case AnimalShield shield: shield.chargeParticles = Shown(animal, "Boost", new(0, height / 2, 1.5f)); break;
            case AnimalZoomerCharge sword: sword.chargeParticles = Shown(animal, "Boost", new(0, height / 2, 2)); break;
            case AnimalKirin kirin:
                (kirin.cloudSingle, kirin.cloudBurst) = (OnCall(animal.Object, "Cloud"), OnCall(animal.Object, "Cloud"));
                kirin.clouds = [.. hooves.Select(hoof => Hidden(animal, "GreatWall", "hoofCloud", hoof))];
                break;
            case AnimalButterfly butterfly:
                (butterfly.cocoon, butterfly.threads) = (Hidden(animal, "Insect", "cocoon", default), OnCall(animal.Object, "Threads", new(0, 1.4f, 0)));
                break;
            case AnimalOctopus octopus: octopus.inkSquirtPfx = OnCall(animal.Object, "Ink"); break;
            // The left head must come first, because AnimalHydra turns WingLeft for index 0 and
            // WingRight for the other.
            case AnimalHydra hydra: hydra.heads = [Head(hydra, -1), Head(hydra, 1)]; break;
            case Wombat wombat: wombat.digPfx = Diggings(animal); break;
        }
    }

    /// <summary>
    /// Left front, right front, left back, right back. The lengths differ a little within each
    /// pair, so the clouds don't lie in straight rows.
    /// </summary>
    static readonly Vector3[] hooves = [new(-0.5f, -0.1f, 1), new(0.5f, -0.1f, 0.85f), new(-0.5f, -0.1f, -0.85f), new(0.5f, -0.1f, -1)];

    /// <summary>A prop that the animal only shows at certain moments.</summary>
    static GameObject Hidden(Animal animal, string place, string prop, Vector3 at)
    {
        var thing = animal.Object.Add(Scenery.Build(place, "plain", prop));
        (thing.On, thing.LocalPosition) = (false, at);
        thing.Get<MeshRenderer>()!.CastsShadow = false;
        return thing;
    }

    static Particles OnCall(GameObject on, string style, Vector3 at = default) =>
        on.Add(new GameObject(style) { LocalPosition = at }).Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), false));

    /// <summary>Particles that are shown for as long as their object is on.</summary>
    static Particles Shown(Animal animal, string style, Vector3 at)
    {
        // Here the switch is the object itself: it starts off, and PlaysWhenShown keeps its
        // default, unlike in OnCall.
        var shine = animal.Object.Add(new GameObject(style) { LocalPosition = at, On = false });
        return shine.Add<Particles>(p => p.Style = ParticleStyle.Of(style));
    }

    /// <summary>Makes the object that one head of the hydra follows. It swings out when the body turns.</summary>
    static AnimalHydraFollower Head(Animal animal, float side)
    {
        // The reach is both the distance from head to leader and the followDistance, so at rest
        // each head is just as far behind its leader as it should be. AnimalHydra also divides by
        // it: a head that is 0.9 off to the side gives a turn of 0.9 / 1.8 = 0.5.
        const float aside = 1.3f, high = 2.8f, reach = 1.8f;
        // A child of the animal, so it swings round with the body and the head has something to
        // trail behind.
        var leader = animal.Object.Add(new GameObject("way") { LocalPosition = new(side * aside, high, reach) });
        return animal.Object.Add(new GameObject("head") { LocalPosition = new(side * aside, high, 0) })
            .Add<AnimalHydraFollower>(head => (head.target, head.followDistance, head.animal) = (leader, reach, animal));
    }

    static DigPfx Diggings(Animal animal)
    {
        // The heap starts switched off. Wombat calls EnablePfx when it digs in and PausePfx when
        // it comes up.
        var heap = animal.Object.Add(new GameObject("diggings") { On = false });
        var earth = OnCall(heap, "Earth");
        return heap.Add<DigPfx>(dig => dig.pfxList = [earth]);
    }
}
