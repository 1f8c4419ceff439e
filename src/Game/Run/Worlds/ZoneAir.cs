namespace Trovano;

/// <summary>Changes the light, the horizon and the sound of steps when the rider enters another zone.</summary>
public sealed class ZoneAir : Component
{
    const float ChangeSeconds = 3;

    /// <summary>The light of each zone. Null means the usual light of the world. The list is empty if all zones have that.</summary>
    public Lighting?[] lights = [];

    public Backdrop? backdrop;

    /// <summary>What steps sound like in each zone.</summary>
    internal Footing[] steps = [];

    int heard = -1;

    /// <summary>The usual light of the world. It is looked up only once, because it is needed in every frame.</summary>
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

    /// <summary>Whether the current light belongs to this world. The light of a festival, of the zoo or of a stage must not be changed.</summary>
    bool IsOfThisWorld(Lighting light)
    {
        if (ReferenceEquals(light, usual)) return true;
        foreach (var own in lights)
            if (ReferenceEquals(light, own)) return true;
        return false;
    }
}
