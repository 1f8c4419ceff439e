namespace Trovano;

/// <summary>
/// The balloons that carry the ship: a large one over the bow, and on a long ship pairs of round ones beside the rails. At any other place
/// they would hide the pens from the camera.
/// </summary>
public sealed class Rigging : Component
{
    const int SectionsUnderGreatBalloon = 3, SectionsForEachPair = 3;

    GameObject? great;
    readonly List<GameObject> left = [];

    public void Carry(int sections, float sectionLength)
    {
        great ??= Object.Add(ShipParts.GreatBalloon());
        great.LocalPosition = new(0, 0, (sections - 1) * sectionLength);
        for (int pairs = left.Count; pairs * SectionsForEachPair < sections - SectionsUnderGreatBalloon; pairs++)
        {
            left.Add(Object.Add(ShipParts.RailBalloon(-1, colours: pairs + 1)));
            var right = Object.Add(ShipParts.RailBalloon(1, colours: pairs + 1));
            left[^1].LocalPosition = right.LocalPosition = new(0, 0, pairs * SectionsForEachPair * sectionLength);
        }
    }

    /// <summary>
    /// When the camera looks from the side, the near ones would hide the pens too, and the ropes of the great one would cross what the player puts
    /// up at the bow.
    /// </summary>
    public override void OnUpdate()
    {
        foreach (var balloon in left) balloon.On = ZooView.Side == 0;
        great?.On = ZooView.Side == 0 || !DecorationManager.Instance.IsDressingTheShip;
    }
}
