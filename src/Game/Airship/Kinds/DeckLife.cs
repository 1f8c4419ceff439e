namespace Trovano;

/// <summary>The crew, and what is put up on deck as the ship grows. Each part comes with the level that brings it.</summary>
static class DeckLife
{
    public static (int Level, GameObject Part)[] OfStern(GameObject stern)
    {
        Crew(stern, "captain", new(-4.6f, -24), yaw: 195);
        Crew(stern, "keeper", new(12.6f, -20.6f), yaw: 215);
        return
        [
            (0, Put(stern, "iceCreamStall", new(-14.5f, -18.5f))), (0, Put(stern, "balloonBunch", new(15.5f, -20))), (1, Put(stern, "sternBunting", default)),
            (3, Put(stern, "cafe", new(-11.5f, -26))), (8, Put(stern, "fountain", new(10.5f, -26))),
        ];
    }

    public static (int Level, GameObject Part)[] OfBow(GameObject bow)
    {
        Crew(bow, "engineer", new(-7, 28), yaw: 170);
        return [(2, Put(bow, "cafe", new(-15, 30))), (4, Put(bow, "balloonBunch", new(16, 29))), (12, Put(bow, "lighthouse", new(16.5f, 34)))];
    }

    public static (int Level, GameObject Part)[] OfSection(GameObject section) =>
    [
        (0, Put(section, "railBunting", default)), (5, Put(section, "railFlowers", default)),
        (10, Put(section, "hullShields", default)), (15, Put(section, "railFlags", default)), (20, Put(section, "hullWings", default)),
    ];

    static GameObject Put(GameObject on, string prop, Vector2 at)
    {
        var part = on.Add(ShipParts.Prop(prop));
        part.LocalPosition = new(at.X, 0, at.Y);
        return part;
    }

    static void Crew(GameObject on, string name, Vector2 at, float yaw)
    {
        var place = on.Add(new GameObject(name) { LocalPosition = new(at.X, 0, at.Y), LocalScale = new(VisitorTemplates.Size) });
        place.LocalEuler = new(0, yaw, 0);
        // Each at a pace of his own, or all would wave at once.
        place.Add(PeopleLook.Build("Crew/" + name)).Add<Animator>(a => (a.Controller, a.Speed) = (VisitorTemplates.MovesOf(Stroll.Walk), yaw / 200));
    }
}
