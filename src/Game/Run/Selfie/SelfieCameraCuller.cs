namespace Trovano;

/// <summary>Hides what stands between the camera and the two who have their picture taken, and who crowds in right behind them.</summary>
public sealed class SelfieCameraCuller : Component
{
    static readonly PerGame<List<Obstacle>> obstacles = new(static () => []);
    static readonly PerGame<List<MeshRenderer>> parts = new(static () => []);
    static readonly PerGame<List<Animal>> herd = new(static () => []);

    /// <summary>Looks along a wall: one tile in the way hides the whole side.</summary>
    public bool sideCuller;

    public Layers cullLayers = Layers.Obstacle | Layers.Animal;

    /// <summary>Ears and horns reach farther than the colliders do, and so near they fill half the picture.</summary>
    public float radius = 2.2f;

    public float distance = 8;

    /// <summary>Metres beyond that in which the land is left as it is, but no other animal looks over their shoulders.</summary>
    const float Crowd = 10;

    readonly List<Collider> colliders = [], crowd = [], prevHits = [], currentlyCulled = [];

    public override void OnUpdate()
    {
        // Not in any other pause: nobody would show them again.
        if (!TimeManager.Instance.Paused || AnimalCaptureController.Instance.currentState is not (CaptureState.captured or CaptureState.selfieTaken)) return;
        // Not by a flying ball: that would pass over whoever touches the camera.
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

    /// <summary>Fins, necks and hats are no part of the colliders, and this near to the lens a fin is half the picture.</summary>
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
        // Never the one who has his picture taken.
        if (what.Get<Animal>() is { } animal && animal != AnimalCaptureController.Instance.currentAnimal) animal.IsVisible = visible;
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
