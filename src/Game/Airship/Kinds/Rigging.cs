namespace Trovano;

/// <summary>
/// The balloons that carry the ship: a great one over the bow, and pairs of round ones beside the rails of a long ship.
/// Anywhere else they would hang between the camera and the pens.
/// </summary>
public sealed class Rigging : Component
{
    const int SectionsUnderGreatBalloon = 3, SectionsForEachPair = 3;

    GameObject? great;
    int pairs;

    public void Carry(int sections, float sectionLength)
    {
        great ??= Object.Add(ShipParts.GreatBalloon());
        great.LocalPosition = new(0, 0, (sections - 1) * sectionLength);
        for (; pairs * SectionsForEachPair < sections - SectionsUnderGreatBalloon; pairs++)
            Object.Add(ShipParts.RailBalloons(colours: pairs + 1)).LocalPosition = new(0, 0, pairs * SectionsForEachPair * sectionLength);
    }
}
