namespace Trovano;

/// <summary>The balloons that carry the ship: a longer one needs more of them.</summary>
public sealed class Rigging : Component
{
    const int SectionsForEachBalloon = 3;

    /// <summary>The camera looks from behind: a balloon is seen above its load when it floats a little behind it.</summary>
    const float Behind = 27, Hindmost = -12;

    readonly List<GameObject> balloons = [];

    public void Carry(int sections, float sectionLength)
    {
        int count = Math.Max(1, sections / SectionsForEachBalloon);
        while (balloons.Count < count) balloons.Add(Object.Add(ShipParts.Balloon(colours: balloons.Count)));
        float load = sections * sectionLength / count;
        for (int i = 0; i < count; i++) balloons[i].LocalPosition = new(0, 0, MathF.Max(Hindmost, load * (i + 0.5f) - sectionLength / 2 - Behind));
    }
}
