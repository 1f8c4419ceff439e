namespace Trovano;

// A tap on the deck: coins come first, then a stall that stands before the rest, then animals and pens, then what else stands there.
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
        if (AirshipCoinSpawner.Instance.CheckForCoinClicks(point) || TapButtonBefore(point) || TapAnimalsAndPens(point) || TapDecorations(point) || TapButtons(point)) return;
        if (selectedEnclosure.Alive) AudioGlobal.DeselectAnimal();
        DeselectAll();
    }

    /// <summary>Whoever presses the roof of a stall aims at the deck behind it, where a pen may lie.</summary>
    bool TapButtonBefore(Vector3 point)
    {
        var (eye, way) = (Camera.Main!.Position, point - Camera.Main.Position);
        Physics.RayAll(eye, Vector3.Normalize(way), way.Length(), inSight);
        var pressed = inSight.Select(static hit => hit.Object.Get<ObjectButton>()).FirstOrDefault(static found => found is not null);
        pressed?.InvokeOnClicked();
        return pressed is not null;
    }

    /// <summary>They stand high above the deck, so all along the line of sight counts.</summary>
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

    /// <summary>In the water animals swim above the floor that the tap meets, so all on the way down counts.</summary>
    bool TapAnimalsAndPens(Vector3 point)
    {
        const float deepest = 8;
        if (airshipType == ZooAirshipType.OCEAN) Physics.OverlapCapsule(point, point - Camera.Main!.Object.Forward * deepest, clickRadius, tapped, animalClickLayer);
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

    /// <summary>The first tap on an animal chooses its pen, only the next one the animal itself.</summary>
    bool SwitchTo(ZooEnclosureSection? home)
    {
        if (home == selectedEnclosure) return true;
        AudioGlobal.SwitchEnclosure();
        SelectEnclosure(home);
        return false;
    }

    /// <summary>An animal goes before the pen that it stands in. Pens count from their middle: their origin lies on the neighbour's fence.</summary>
    Collider? Nearest(Vector3 point) => tapped.MinBy(collider => collider.Get<ZooEnclosureSection>() is { } pen
        ? (IsPen: true, Vector3.Distance(pen.centerPosition, point))
        : (IsPen: false, Vector3.Distance(collider.Position, point)));
}
