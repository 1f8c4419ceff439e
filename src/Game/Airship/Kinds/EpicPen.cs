namespace Trovano;

/// <summary>The pen of the epic animals. It hangs beside the stern on a raft of its own, and appears with the first epic animal.</summary>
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
