namespace Trovano;

// Trying on: what the player touches in a list is shown on the ship at once. If he leaves the list without putting it up, it disappears.
public sealed partial class DecorationManager
{
    public void TryOn(DecorationData decoration, DecorationSelectType type)
    {
        decoration.decorationWholeData.Tried = (decoration, GenusName.none);
        UpdateCurrentEquipedDecorationShip();
        // The camera looks at the old thing, which no longer exists.
        if (SpotOf(decoration.decorationWholeData, type) is not { } spot) return;
        CameraTargetZoo.Instance.focusObject = spot.target;
        spot.Shake();
    }

    public void TryOn(DecorationData decoration, ZooEnclosureSection pen)
    {
        decoration.decorationWholeData.Tried = (decoration, pen.genus);
        Dress(pen, decoration);
    }

    public void TakeOff()
    {
        foreach (var set in decorationWholeDatas)
        {
            if (set.Tried is not { } tried) continue;
            set.Tried = null;
            if (set.area == Area.None) UpdateCurrentEquipedDecorationShip();
            else if (set.GetCurrentEquipedDecoration(tried.Genus) is { } own && PenOf(tried.Genus) is { } pen) Dress(pen, own);
        }
    }

    static ZooEnclosureSection? PenOf(GenusName genus) => Airship?.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(genus)).Live;
}
