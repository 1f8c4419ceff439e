namespace Trovano;

/// <summary>The pen of the epic animals: it hangs beside the stern, on a raft of its own, and comes with the first of them.</summary>
static class EpicPen
{
    static readonly Vector3 place = new(-46, 3, -14);

    public static ZooSpecialEnclosure AddTo(GameObject ship)
    {
        var pen = ship.Add(Resources.Build("ZooAirship/Enclosures/epic")!).Get<ZooSpecialEnclosure>()!;
        pen.LocalPosition = place;
        pen.selectionCollider = pen.Get<Collider>();
        return pen;
    }
}
