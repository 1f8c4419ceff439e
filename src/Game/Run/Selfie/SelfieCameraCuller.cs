namespace Trovano;

/// <summary>Hides what stands between the selfie camera and the animal with its rider, and other animals close behind them.</summary>
public sealed class SelfieCameraCuller : Component
{
    static readonly PerGame<List<Obstacle>> obstacles = new(static () => []);
    static readonly PerGame<List<MeshRenderer>> parts = new(static () => []);
    static readonly PerGame<List<Animal>> herd = new(static () => []);

    /// <summary>True for the part that looks along a wall: if one of its tiles is in the way, the whole side is hidden.</summary>
    public bool sideCuller;

    public Layers cullLayers = Layers.Obstacle | Layers.Animal | Layers.Effects;

    /// <summary>Wider than the view, because ears and horns reach out of the colliders, and this near they fill half the picture.</summary>
    public float radius = 2.2f;

    public float distance = 8;

    /// <summary>In this many more metres other animals are hidden too, but no obstacles.</summary>
    const float Crowd = 10;

    readonly List<Collider> colliders = [], crowd = [], prevHits = [], currentlyCulled = [];

    public override void OnUpdate()
    {
        // Only for the selfie. After any other pause nothing would show the hidden things again.
        if (!TimeManager.Instance.Paused || AnimalCaptureController.Instance.currentState is not (CaptureState.captured or CaptureState.selfieTaken)) return;
        // Not Physics.Ball: that would miss what touches the camera at its start.
        Physics.OverlapCapsule(Position, Position + Object.Forward * distance, radius, colliders, cullLayers);
        if (!sideCuller)
        {
            Physics.OverlapCapsule(Position, Position + Object.Forward * (distance + Crowd), radius, crowd, cullLayers & Layers.Animal);
            foreach (var one in crowd)
                if (!colliders.Contains(one)) colliders.Add(one);
            AddWhoeverIsInTheWay();
        }
        foreach (var near in colliders)
        {
            if (prevHits.Remove(near) || currentlyCulled.Contains(near)) continue;
            Show(near, false);
            currentlyCulled.Add(near);
        }
        bool wallIsStillThere = sideCuller && colliders.Exists(static c => c.Object.Layer == Layers.SideObstacle);
        if (!wallIsStillThere)
            foreach (var gone in prevHits)
            {
                Show(gone, true);
                currentlyCulled.Remove(gone);
            }
        prevHits.Clear();
        prevHits.AddRange(colliders);
    }

    /// <summary>
    /// Adds animals whose fins, necks or hats are in the way. Those are outside of the colliders, and so near to the camera a fin fills
    /// half the picture.
    /// </summary>
    void AddWhoeverIsInTheWay()
    {
        const float beforeTheLens = 6;
        Scene.GetAll(herd.Value);
        foreach (var animal in herd.Value)
            if (animal.state != AnimalState.ridden && animal.boxCollider is { } body && !colliders.Contains(body)
                && animal.IsInTheWay(Player.Instance.Position, Position, beforeTheLens)) colliders.Add(body);
        herd.Value.Clear();
    }

    public void ClearCulling()
    {
        foreach (var hidden in currentlyCulled) Show(hidden, true);
        currentlyCulled.Clear();
        prevHits.Clear();
    }

    void Show(Collider what, bool visible)
    {
        if (!what.Alive) return;
        if (what.Get<Obstacle>() is { } obstacle)
        {
            if (sideCuller) ShowSide(left: obstacle.Object.LossyScale.X >= 0, visible);
            else ShowAll(obstacle.Object, visible);
        }
        if (!sideCuller && what.Get<Pickup>() is { } crate) ShowAll(crate.Object, visible);
        // The animal whose picture is taken is never hidden.
        if (what.Get<Animal>() is { } animal && animal != AnimalCaptureController.Instance.currentAnimal) animal.Show(visible);
    }

    static void ShowSide(bool left, bool visible)
    {
        Scene.GetAll(obstacles.Value);
        foreach (var wall in obstacles.Value)
            if (wall.Object.Layer == Layers.SideObstacle && wall.Object.LossyScale.X > 0 == left) ShowAll(wall.Object, visible);
        obstacles.Value.Clear();
    }

    static void ShowAll(GameObject o, bool visible)
    {
        o.GetAll(parts.Value);
        foreach (var part in parts.Value) part.Visible = visible;
        parts.Value.Clear();
    }
}
