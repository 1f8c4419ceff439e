namespace Trovano;

/// <summary>The light and the horizon of the zone that the rider is in. Behind a gate they change while he rides on.</summary>
public sealed class ZoneAir : Component
{
    const float ChangeSeconds = 3;

    /// <summary>For each zone; none: the light of the world.</summary>
    public Lighting?[] lights = [];

    public Backdrop? backdrop;

    public override void OnUpdate()
    {
        if (Player.Existing is not { } rider || lights.Length == 0) return;
        int zone = Math.Clamp(rider.currentZone, 0, lights.Length - 1);
        bool rides = rider is { state: PlayerState.riding or PlayerState.flying, runTimer: > 1 };
        backdrop?.Show(zone, atOnce: !rides);
        if (WorldLightController.Instance.GetWorldLightGroup(LevelSpawner.Instance.LoadedArea)?.normal?.skybox is not { } usual) return;
        var (shines, wanted) = (Environment.Current, lights[zone] ?? usual);
        if (shines != (object)wanted && IsOfThisWorld(shines, usual)) Environment.Blend(wanted, rides ? ChangeSeconds : 0);
    }

    /// <summary>A festival's light stays, and so do those of the zoo and of a stage.</summary>
    bool IsOfThisWorld(Lighting light, Lighting usual)
    {
        if (ReferenceEquals(light, usual)) return true;
        foreach (var own in lights)
            if (ReferenceEquals(light, own)) return true;
        return false;
    }
}
