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

    static DigPfx Diggings(Animal animal)
    {
        var heap = animal.Object.Add(new GameObject("diggings") { On = false });
        var earth = OnCall(heap, "Earth");
        return heap.Add<DigPfx>(dig => dig.pfxList = [earth]);
    }
}
