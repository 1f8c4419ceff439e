namespace Trovano;

/// <summary>The light, the horizon and the sound of steps in the zone that the rider is in. Behind a gate they change while he rides on.</summary>
public sealed class ZoneAir : Component
{
    const float ChangeSeconds = 3;

    /// <summary>For each zone; none: the light of the world. Empty where all have that.</summary>
    public Lighting?[] lights = [];

    public Backdrop? backdrop;

    /// <summary>Of each zone.</summary>
    internal Footing[] steps = [];

    int heard = -1;

    /// <summary>Looked up once: a question in every frame would be litter.</summary>
    Lighting? usual;

    public override void OnUpdate()
    {
        if (Player.Existing is not { } rider) return;
        bool rides = rider is { state: PlayerState.riding or PlayerState.flying, runTimer: > 1 };
        backdrop?.Show(rider.currentZone, atOnce: !rides);
        if (heard != rider.currentZone && rider.currentZone < steps.Length) AudioGlobal.SetFooting(steps[heard = rider.currentZone]);
        if (lights.Length == 0) return;
        int zone = Math.Clamp(rider.currentZone, 0, lights.Length - 1);
        usual ??= WorldLightController.Instance.GetWorldLightGroup(LevelSpawner.Instance.LoadedArea)?.normal?.skybox;
        var (shines, wanted) = (Environment.Current, lights[zone] ?? usual);
        if (wanted is not null && !ReferenceEquals(shines, wanted) && IsOfThisWorld(shines)) Environment.Blend(wanted, rides ? ChangeSeconds : 0);
    }

    /// <summary>A festival's light stays, and so do those of the zoo and of a stage.</summary>
    bool IsOfThisWorld(Lighting light)
    {
        if (ReferenceEquals(light, usual)) return true;
        foreach (var own in lights)
            if (ReferenceEquals(light, own)) return true;
        return false;
    }
}
