namespace Trovano;

// How a baby in the zoo avoids fences and grown animals, and comes to where the player can see it.
public sealed partial class BabyAnimal
{
    const float Girth = 1, SidestepMetresPerSecond = 3, FromFence = 1.8f,
        Farther = 1.5f, Farthest = 7.5f, LooksUpAfterSeconds = 0.7f, RestlessChance = 0.12f;

    /// <summary>Metres from the middle of the pen towards the camera. Farther on, the fence would cross the picture.</summary>
    const float BeforeTheOthers = 3.8f;

    const int Ways = 12;

    static readonly PerGame<List<MeshRenderer>> things = new(static () => []);

    /// <param name="place">Measured from the pen.</param>
    Vector3 InsideThePen(Vector3 place)
    {
        if (parentEnclosure.Live is not { } pen) return place;
        Vector3 middle = pen.centerPosition - pen.Position, room = new(middle.X - FromFence, float.MaxValue, ZooEnclosureSection.Half - FromFence);
        // The fence between the pen and the camera would hide a baby that stands close to it.
        float before = ZooAnimal.FromFrontFence - FromFence;
        return Vector3.Clamp(place, middle - room + new Vector3(before * ZooView.Side, 0, before), middle + room);
    }

    /// <summary>Where the baby stays in the pen: near its parent, or in front of all the others while the player looks at it.</summary>
    Vector3 Haunt(GameObject parent)
    {
        if (!IsLookedAt || parentEnclosure.Live is not { } pen) return parent.LocalPosition;
        var toCamera = -Vector3.Normalize(ZooView.WayToBaby with { Y = 0 });
        return (pen.centerPosition - pen.Position + toCamera * BeforeTheOthers) with { Y = parent.LocalPosition.Y };
    }

    /// <summary>The nearest place in the pen where no grown animal stands. A place close to the parent would often be inside its body.</summary>
    Vector3 FreePlace(Vector3 place)
    {
        if (parentEnclosure.Live is null) return place;
        var pushed = InsideThePen(place + WayOut(place));
        if (IsFree(pushed)) return pushed;
        // An animal that stands at the fence leaves no room in front of it, so places all around are tried.
        for (float metres = Girth; metres <= Farthest; metres += Girth)
            for (int way = 0; way < Ways; way++)
                if (InsideThePen(place + Offset(way * 360f / Ways, metres) with { Y = 0 }) is var round && IsFree(round)) return round;
        return pushed;
    }

    /// <summary>Each animal is checked on its own. Between two of them the directions to get out would cancel each other.</summary>
    bool IsFree(Vector3 place)
    {
        if (parentEnclosure.Live is not { } pen) return true;
        foreach (var animal in pen.animalList)
            if (animal is { Alive: true, zooAnimal: { } grown } && grown.WayOut(pen.Position + place, Girth).Length() >= Girth / 4) return false;
        return true;
    }

    Vector3 WayOut(Vector3 place)
    {
        var way = Vector3.Zero;
        if (parentEnclosure.Live is not { } pen) return way;
        foreach (var animal in pen.animalList)
            if (animal is { Alive: true, zooAnimal: { } grown }) way += grown.WayOut(pen.Position + place, Girth);
        return way;
    }

    /// <summary>Moves the resting baby aside when another animal walks into it.</summary>
    void StepAside()
    {
        var way = FreePlace(currentPosition) - currentPosition;
        float length = way.Length();
        if (length > 0) currentPosition += way / length * MathF.Min(length, SidestepMetresPerSecond * Time.Step);
    }

    /// <summary>Goes to the nearest place with a good view, if something stands between the baby and the camera or if it has stood still for long.</summary>
    void ComeIntoSight()
    {
        followOffsetZooChangeTime = LooksUpAfterSeconds;
        if (parentEnclosure.Live is not { } pen || followTarget.Live is not { } parent) return;
        BabyInView.Existing?.ShowAll();
        pen.Object.GetAll(things.Value);
        for (int i = things.Value.Count - 1; i >= 0; i--)
            if (things.Value[i] is { Visible: false } or { Mesh: null } || things.Value[i].Object.Parent == Object) things.Value.RemoveAt(i);
        bool isRestless = !following && World.Dice.Chance(RestlessChance);
        if (isRestless) followOffsetZooAngle = World.Dice.Range(0, 360);
        int fewest = isRestless ? int.MaxValue : ThingsBefore(following ? targetPosition : currentPosition);
        for (float metres = isRestless ? Farther : 0; metres <= Farthest && fewest > 0; metres += Farther)
            for (int way = 0; way < Ways; way++)
            {
                var offset = Offset(followOffsetZooAngle + way * 360f / Ways, metres);
                int before = ThingsBefore(FreePlace(Haunt(parent) + offset));
                if (before < fewest) (followOffsetZoo, fewest, following) = (offset, before, true);
            }
        things.Value.Clear();

        // All of it has to be seen: a baby whose head is behind its mother's leg is hidden, too.
        int ThingsBefore(Vector3 place)
        {
            var body = Stature.Size;
            var (middle, half) = (pen.Position + place + new Vector3(0, body.Y / 2, 0), ZooView.Across * Stature.Length / 2);
            int count = 0;
            foreach (var thing in things.Value)
                if (Hides(thing, middle - half) || Hides(thing, middle + half) || Hides(thing, middle + new Vector3(0, body.Y / 2, 0))) count++;
            return count;
        }
    }

    static bool Hides(MeshRenderer thing, Vector3 place)
    {
        var from = thing.Object.ToLocal(place);
        return thing.Mesh!.Bounds.IsOnTheWay(from, thing.Object.ToLocal(place - ZooView.WayToBaby) - from);
    }
}
