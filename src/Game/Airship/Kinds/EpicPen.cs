namespace Trovano;

/// <summary>
/// The pen of the epic animals. It appears with the first of them, on a raft beside the stern. There it hangs where the picture has room for
/// it: behind the ship in a tall window, and beyond the deck in a wide one.
/// </summary>
public sealed class EpicPen : Component
{
    static readonly Vector3 behindShip = new(-16, 0, -64), beyondDeck = new(34, 7, -14);

    public static ZooSpecialEnclosure AddTo(GameObject ship)
    {
        var pen = ship.Add(Resources.Build("ZooAirship/Enclosures/epic")!).And<EpicPen>().Get<ZooSpecialEnclosure>()!;
        pen.selectionCollider = pen.Get<Collider>();
        pen.raft = pen.Object.Add(ShipKit.Sky.Shadowless("raft"));
        pen.raft.LocalPosition = new(ZooEnclosureSection.Half, 0, 0);
        return pen;
    }

    public override void OnCreate() => FollowWindow();
    public override void OnUpdate() => FollowWindow();

    void FollowWindow()
    {
        var place = Canvas.IsWideShape(ZooView.Shape) ? beyondDeck : behindShip;
        if (LocalPosition == place) return;
        LocalPosition = place;
        Get<ZooSpecialEnclosure>()!.SetActiveBounds();
    }
}
