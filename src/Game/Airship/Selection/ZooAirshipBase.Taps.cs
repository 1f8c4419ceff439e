namespace Trovano;

// Finds out what a tap on the deck means. Coins come first, then a stall in front of everything else, then animals and pens, then decorations and other
// buttons.
public partial class ZooAirshipBase
{
    public Layers animalClickLayer = Layers.Animal | Layers.Ground;
    public float clickRadius = 2;
    public Vector3 clickPlaneOffset;

    readonly List<Collider> tapped = [];
    readonly List<Hit> inSight = [];

    public void WorldClick(PointerEvent? e)
    {
        if (e is null || currentState != ZooAirshipState.INTERACTABLE || CameraTargetZoo.Instance.dragging || Camera.Main is not { } eye) return;
        var (from, way) = eye.RayAt(e.PressPosition);
        if (MathF.Abs(way.Y) < 1e-5f) return;
        float distance = (Position.Y + clickPlaneOffset.Y - from.Y) / way.Y;
        if (distance > 0) Tap(from + way * distance);
    }

    void Tap(Vector3 point)
    {
        if (AirshipCoinSpawner.Instance.CheckForCoinClicks(point) || TapButtonBefore(point)
            || TapAnimalsAndPens(point) || TapDecorations(point) || TapButtons(point)) return;
        if (selectedEnclosure.Alive) AudioGlobal.DeselectAnimal();
        DeselectAll();
    }

    /// <summary>
    /// Finds a button on the way from the camera to the tapped point. The roof of a stall may cover the deck behind it, where a pen may be.
    /// </summary>
    bool TapButtonBefore(Vector3 point)
    {
        var (eye, way) = (Camera.Main!.Position, point - Camera.Main.Position);
        Physics.RayAll(eye, Vector3.Normalize(way), way.Length(), inSight);
        var pressed = inSight.Select(static hit => hit.Object.Get<ObjectButton>()).FirstOrDefault(static found => found is not null);
        pressed?.InvokeOnClicked();
        return pressed is not null;
    }

    /// <summary>Decorations stand high above the deck, so everything on the way from the camera counts.</summary>
    bool TapDecorations(Vector3 point)
    {
        var eye = Camera.Main!;
        Physics.RayAll(eye.Position, Vector3.Normalize(point - eye.Position), eye.Far, inSight);
        var spot = inSight.Select(static hit => hit.Object.Get<DecorationSelect>()).FirstOrDefault(static found => found is not null);
        spot?.Selected();
        return spot is not null;
    }

    bool TapButtons(Vector3 point)
    {
        Physics.OverlapBall(point, clickRadius, tapped);
        bool any = false;
        foreach (var collider in tapped)
        {
            if (collider.Get<ObjectButton>() is not { } button) continue;
            button.InvokeOnClicked();
            any = true;
        }
        return any;
    }

    /// <summary>In the ocean the animals swim above the tapped point, so everything on the way down to it counts.</summary>
    bool TapAnimalsAndPens(Vector3 point)
    {
        const float deepest = 8;
        if (airshipType == ZooAirshipType.OCEAN)
            Physics.OverlapCapsule(point, point - Camera.Main!.Object.Forward * deepest, clickRadius, tapped, animalClickLayer);
        else Physics.OverlapBall(point, clickRadius, tapped, animalClickLayer);
        var chosen = Nearest(point);
        if (chosen?.Get<ZooEnclosureSection>() is { } pen)
        {
            if (selectedEnclosure is null) AudioGlobal.SelectEnclosure();
            else if (pen == selectedEnclosure) return true;
            else AudioGlobal.SwitchEnclosure();
            SelectEnclosure(pen);
            return true;
        }
        if (chosen?.Get<ZooAnimal>() is { } animal)
        {
            if (!SwitchTo(animal.parentEnclosure)) return true;
            AudioGlobal.SelectAnimal();
            SelectAdultAnimal(animal);
            return true;
        }
        if (chosen?.Get<BabyAnimal>() is not { } baby) return false;
        if (!SwitchTo(baby.parentEnclosure)) return true;
        AudioGlobal.SelectBabyAnimal();
        SelectBabyAnimal(baby);
        return true;
    }

    /// <summary>The first tap on an animal selects its pen. Only the next one selects the animal.</summary>
    bool SwitchTo(ZooEnclosureSection? home)
    {
        if (home == selectedEnclosure) return true;
        AudioGlobal.SwitchEnclosure();
        SelectEnclosure(home);
        return false;
    }

    /// <summary>
    /// Prefers an animal to the pen in which it stands. For pens the distance to the middle counts, because their position is on the
    /// neighbour's fence.
    /// </summary>
    Collider? Nearest(Vector3 point) => tapped.MinBy(collider => collider.Get<ZooEnclosureSection>() is { } pen
        ? (IsPen: true, Vector3.Distance(pen.centerPosition, point))
        : (IsPen: false, Vector3.Distance(collider.Position, point)));
}
