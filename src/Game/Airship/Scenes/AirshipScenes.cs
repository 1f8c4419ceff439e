namespace Trovano;

/// <summary>The zoo as the player finds it, from his first pen to the longest ship.</summary>
sealed class AirshipScenes : Scenes
{
    static ZooAirshipBase Ship => ZooAirshipManager.Instance.GetAirship()!;

    [Scene] void FirstDay() => Zoo(level: 0, skins: 1, pens: -1);
    [Scene] void Savannah() => Zoo(level: 4);
    [Scene] void AllWorlds() => Zoo(level: 24);
    [Scene] void Pen() => Zoo(level: 4, plan: (16, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)));

    void Zoo(int level, int skins = 3, int? pens = null, params ReadOnlySpan<(float, Action)> plan)
    {
        Camera.Object.On = false;
        ReadyZoo.Open(level, skins, pens is { } same ? _ => same : null);
        var steps = plan.ToArray();
        Show(new GameObject("guest").And<ZooGuest>(g => g.plan = [.. steps]));
        (Size, Seconds) = ((720, 1280), 30);
    }
}
