namespace Trovano;

/// <summary>
/// The crew on the deck, and stalls and other things that appear there as the ship grows. Each is listed with the ship's level from which
/// it is shown.
/// </summary>
static class DeckLife
{
    public static (int Level, GameObject Part)[] OfStern(GameObject stern)
    {
        Crew(stern, "captain", new(-4.6f, -24), yaw: 195);
        Crew(stern, "keeper", new(12.6f, -20.6f), yaw: 215);
        return
        [
            (0, ZooShop.Build(Put(stern, "iceCreamStall", new(-14.5f, -18.5f)))),
            (0, Put(stern, "balloonBunch", new(15.5f, -20))), (1, Hang(stern, "sternBunting")),
            (3, ZooShop.Build(Put(stern, "cafe", new(-11.5f, -26)))), (8, Put(stern, "fountain", new(10.5f, -26))),
        ];
    }

    public static (int Level, GameObject Part)[] OfBow(GameObject bow)
    {
        Crew(bow, "engineer", new(-4.4f, 33), yaw: 200);
        return
        [
            (2, ZooShop.Build(Put(bow, "cafe", new(-20.5f, 30.5f)))), (4, Put(bow, "balloonBunch", new(23.2f, 31))), (12, Put(bow, "lighthouse", new(18.5f, 33)))
        ];
    }

    /// <summary>These parts are so fine that their shadows would look like the teeth of a saw.</summary>
    static GameObject Hang(GameObject on, string prop) => on.Add(ShipKit.Sky.Shadowless(prop));

    static GameObject Put(GameObject on, string prop, Vector2 at)
    {
        var part = on.Add(ShipParts.Prop(prop));
        part.LocalPosition = new(at.X, 0, at.Y);
        return part;
    }

    public static void Crew(GameObject on, string name, Vector2 at, float yaw, bool wearsHelmet = false)
    {
        var place = on.Add(new GameObject(name) { LocalPosition = new(at.X, 0, at.Y), LocalScale = new(VisitorTemplates.Size) });
        place.LocalEuler = new(0, yaw, 0);
        // Each moves at another speed. Otherwise all would wave at once.
        var person = place.Add(PeopleLook.Build("Crew/" + name));
        if (wearsHelmet) Helmet.PutOn(person).On = true;
        person.Add<Animator>(a => (a.Controller, a.Speed) = (VisitorTemplates.MovesOf(Stroll.Walk), yaw / 200));
    }
}
