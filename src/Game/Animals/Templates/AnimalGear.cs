namespace Trovano;

/// <summary>What some kinds carry besides their bodies: a glint, a cloud below the hooves, a heap of earth.</summary>
static class AnimalGear
{
    public static void AddTo(Animal animal, float height)
    {
        switch (animal)
        {
            case AnimalShield shield: shield.chargeParticles = Shown(animal, "Boost", new(0, height / 2, 1.5f)); break;
            case AnimalZoomerCharge sword: sword.chargeParticles = Shown(animal, "Boost", new(0, height / 2, 2)); break;
            case AnimalKirin kirin: (kirin.cloudSingle, kirin.cloudBurst) = (OnCall(animal.Object, "Cloud"), OnCall(animal.Object, "Cloud")); break;
            case AnimalOctopus octopus: octopus.inkSquirtPfx = OnCall(animal.Object, "Ink"); break;
            case AnimalHydra hydra: hydra.heads = [Head(hydra, -1), Head(hydra, 1)]; break;
            case Wombat wombat: wombat.digPfx = Diggings(animal); break;
        }
    }

    static Particles OnCall(GameObject on, string style, Vector3 at = default) =>
        on.Add(new GameObject(style) { LocalPosition = at }).Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), false));

    /// <summary>For as long as its object is switched on.</summary>
    static Particles Shown(Animal animal, string style, Vector3 at)
    {
        var shine = animal.Object.Add(new GameObject(style) { LocalPosition = at, On = false });
        return shine.Add<Particles>(p => p.Style = ParticleStyle.Of(style));
    }

    /// <summary>The way in which a head is drawn after its body: it swings out when that turns.</summary>
    static AnimalHydraFollower Head(Animal animal, float side)
    {
        const float aside = 1.3f, high = 2.8f, reach = 1.8f;
        var leader = animal.Object.Add(new GameObject("way") { LocalPosition = new(side * aside, high, reach) });
        return animal.Object.Add(new GameObject("head") { LocalPosition = new(side * aside, high, 0) })
            .Add<AnimalHydraFollower>(head => (head.target, head.followDistance, head.animal) = (leader, reach, animal));
    }

    static DigPfx Diggings(Animal animal)
    {
        var heap = animal.Object.Add(new GameObject("diggings") { On = false });
        var earth = OnCall(heap, "Earth");
        return heap.Add<DigPfx>(dig => dig.pfxList = [earth]);
    }
}
