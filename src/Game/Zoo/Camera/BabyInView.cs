namespace Trovano;

/// <summary>While the player looks at a baby, nothing of its pen is drawn that stands between it and the camera.</summary>
[Order(60)]
public sealed class BabyInView : Singleton<BabyInView>
{
    /// <summary>What stands on the ground of a pen is no longer than this, in metres. The ground itself is.</summary>
    const float LongestThing = 14;

    /// <summary>How much room round the baby stays free, as a share of its size.</summary>
    const float Around = 1.25f;

    /// <summary>
    /// From how many metres on the camera draws: as usual, and while it looks at a baby. At the end of a deck it then hangs between the posts
    /// and ropes of the ship itself, which is too large to be hidden.
    /// </summary>
    const float DrawsFrom = 1, DrawsBabiesFrom = 4;

    readonly List<MeshRenderer> parts = [], hidden = [];
    readonly List<Disc> shadows = [], hiddenShadows = [];

    Vector3 eye, middle, across, up;

    public override void OnAfterUpdate()
    {
        ShowAll();
        var baby = ZooAirshipManager.Instance.GetAirship()?.selectedBabyAnimal.Live;
        if (baby?.parentEnclosure.Live is not { } pen || Camera.Main is not { } camera) return;
        camera.Near = DrawsBabiesFrom;
        var body = baby.Stature;
        (eye, middle) = (camera.Object.Position, body.Middle);
        (across, up) = (ZooView.Across * (body.Length / 2 * Around), new(0, body.Size.Y / 2 * Around, 0));
        foreach (var animal in pen.animalList)
            if (animal.Alive) HideWhole(animal.Object);
        foreach (var other in pen.babyAnimalList)
            if (other.Alive && other != baby) HideWhole(other.Object);
        HideEach(pen.builtStuff, LongestThing);
        HideEach(pen.shelterUpgrades?.Object);
        foreach (var fence in pen.fences) HideNearer(fence.Live);
        // The line between two pens has only one fence, which may belong to the neighbour.
        if (pen.adjacentEnclosure.Live is { } neighbour)
            foreach (var fence in neighbour.fences) HideEach(fence.Live);
    }

    public override void OnDisable() => ShowAll();

    /// <summary>Shows everything until the end of this frame. Whoever looks for a place with a good view has to know what stands there.</summary>
    public void ShowAll()
    {
        Camera.Main?.Near = DrawsFrom;
        foreach (var part in hidden) part.Visible = true;
        hidden.Clear();
        foreach (var shadow in hiddenShadows) shadow.Live?.Enabled = true;
        hiddenShadows.Clear();
    }

    /// <summary>An animal disappears together with all that it wears, and with the soft shadow below its feet.</summary>
    void HideWhole(GameObject animal)
    {
        animal.GetAll(parts);
        bool isInTheWay = false;
        foreach (var part in parts) isInTheWay |= Covers(part);
        if (isInTheWay)
        {
            foreach (var part in parts) Hide(part);
            animal.GetAll(shadows);
            foreach (var shadow in shadows)
            {
                if (!shadow.Enabled) continue;
                shadow.Enabled = false;
                hiddenShadows.Add(shadow);
            }
            shadows.Clear();
        }
        parts.Clear();
    }

    /// <summary>A fence between the baby and the camera would cross the picture with its posts, wherever the baby stands.</summary>
    void HideNearer(GameObject? fence)
    {
        fence?.GetAll(parts);
        foreach (var part in parts)
            if (part.Mesh is { } mesh && Vector3.Distance(eye, part.Object.ToWorld(mesh.Bounds.Centre)) < Vector3.Distance(eye, middle)) Hide(part);
        parts.Clear();
    }

    void HideEach(GameObject? things, float longest = float.MaxValue)
    {
        things?.GetAll(parts);
        foreach (var part in parts)
            if (LengthOf(part) <= longest && Covers(part)) Hide(part);
        parts.Clear();
    }

    void Hide(MeshRenderer part)
    {
        if (!part.Visible) return;
        part.Visible = false;
        hidden.Add(part);
    }

    static float LengthOf(MeshRenderer part) =>
        part.Mesh is { Bounds: var room } ? Vector3.Distance(part.Object.ToWorld(room.Min), part.Object.ToWorld(room.Max)) : 0;

    /// <summary>Whether the part stands between the camera and the baby, or an edge of it.</summary>
    bool Covers(MeshRenderer part)
    {
        if (part.Mesh is not { Bounds: var room }) return false;
        return IsBefore(middle) || IsBefore(middle - across) || IsBefore(middle + across) || IsBefore(middle + up) || IsBefore(middle - up);

        bool IsBefore(Vector3 place)
        {
            var from = part.Object.ToLocal(place);
            return room.IsOnTheWay(from, part.Object.ToLocal(eye) - from);
        }
    }
}
