namespace Trovano;

/// <summary>Clouds, balloons and birds round the ship. They go on below and beside it, however long it has become.</summary>
public sealed class ShipSky : Component
{
    const float LongestShip = 560;

    public override void OnCreate()
    {
        Object.Add(ShipParts.Sky(LongestShip, new(4)));
        Object.Add(PassingBirds.Build("crane", count: 5, size: 1.3f));
    }
}
