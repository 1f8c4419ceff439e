/*
 * Puts an airship together with its pens, animals and visitors. The three scenes differ only in
 * the point the camera looks at and its distance; Build does the rest. It sets light and camera,
 * lays the parts out along z from the first section's origin, and lets Pen furnish each pen before
 * three animals go in. Animals and then visitors draw from one dice, so an extra draw shifts those
 * after it.
 */
namespace Trovano;

/// <summary>A ship of eight pens as the zoo shows it, and from near by.</summary>
sealed class ShipScenes : Scenes
{
    const int Sections = 4, SectionLength = 28;

    [Scene] void Whole() => Build(focus: 42, distance: 165);
    [Scene] void Pens() => Build(focus: 34, distance: 62);
    [Scene] void Stern() => Build(focus: 0, distance: 130);

    void Build(float focus, float distance)
    {
        Environment.Current = Lighting.Of("Airship");
        var (sin, cos) = MathF.SinCos(34 * Angles.ToRadians);
        var (aside, back) = MathF.SinCos(23 * Angles.ToRadians);
        // The direction has length 1, so the eye is exactly this distance from the target. Whole
        // gives about (-53, 96, -84), looking at (0, 4, 42).
        View(new Vector3(-aside * cos, sin, -back * cos) * distance + new Vector3(0, 4, focus), new(0, 4, focus), 40);
        (Camera.Near, Camera.Far) = (5, 900);

        Vector3 bow = new(0, 0, (Sections - 1) * SectionLength);
        Show(ShipParts.Hull(HullPart.Stern));
        for (int i = 0; i < Sections; i++) Show(ShipParts.Hull(HullPart.Section), new(0, 0, i * SectionLength));
        Show(ShipParts.Hull(HullPart.Bow), bow);
        Show(ShipParts.Balloon(), bow);
        Show(ShipParts.Cannon(), bow + ShipParts.CannonPlace);
        for (int i = 0; i < Sections; i += 2) Show(ShipParts.SidePanel(), new(0, 0, i * SectionLength + 2));
        Show(ShipParts.Sky(Sections * SectionLength, new(4)));

        (string Place, string Zone, string Species, int Level)[] pens =
        [
            ("Savannah", "plain", "buffalo", 1), ("Arctic", "", "polarbear", 4), ("Savannah", "waterhole", "elephant", 7), ("Savannah", "plain", "zebra", 10),
            ("Jungle", "", "gorilla", 5), ("Outback", "", "kangaroo", 3), ("Savannah", "canyon", "lion", 9), ("Alpine", "", "reindeer", 6),
        ];
        var dice = new Dice(9);
        for (int i = 0; i < pens.Length; i++)
        {
            // Each section holds two pens, one on each side: index 5 stands at x = -10, z = 2 * 28
            // + 6 = 62.
            var middle = new Vector3(i % 2 == 0 ? 10 : -10, 0, i / 2 * SectionLength + 6);
            Pen(middle, pens[i].Place, pens[i].Zone, pens[i].Level);
            for (int k = 0; k < 3; k++) Show(AnimalLook.Build(pens[i].Species), middle + new Vector3(k * 4 - 5, 0, dice.Range(-4f, 3f))).LocalEuler = new(0, dice.Range(120f, 300f), 0);
        }
        string[] visitors = [.. PeopleLook.All("Visitors/adult"), .. PeopleLook.All("Visitors/kid")];
        // Visitors keep to the lane, at most at -5 in their section, because the fences begin at 6
        // - 10 = -4.
        for (int i = 0; i < 70; i++)
            Show(PeopleLook.Build(visitors[i % visitors.Length]), new(dice.Range(-19f, 19f), 0.1f, i % Sections * SectionLength + dice.Range(-11f, -5f))).LocalEuler = new(0, dice.Range(0f, 360f), 0);
    }

    void Pen(Vector3 middle, string place, string zone, int level)
    {
        Put("penGround", default);
        // Shelters and pieces stop at nine, but the fence takes the level as it is: level 10 gets
        // shelter9, nine pieces and fence10.
        Put($"shelter{Math.Min(level, 9)}", new(5.6f, 0, 5.6f)).LocalEuler = new(0, 240, 0);
        ReadOnlySpan<Vector3> places = [new(-7, 0, 7), new(-7.5f, 0, -6.5f), new(-2.4f, 0, 7.6f), new(-5.5f, 0, 1.5f), new(7.4f, 0, -1), new(1.5f, 0, -7.6f), new(6.8f, 0, -7), new(0.2f, 0, 7), new(-1.5f, 0, -1.5f)];
        for (int i = 0; i < Math.Min(level, places.Length); i++) Put($"penPiece{i + 1}", places[i]);
        for (int side = 0; side < 4; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.PI / 2);
            Put($"fence{level}", new(sin * 10, 0, cos * 10)).LocalEuler = new(0, side * 90, 0);
        }

        GameObject Put(string prop, Vector3 at) => Show(Scenery.Build(place, zone, prop), middle + at);
    }
}
