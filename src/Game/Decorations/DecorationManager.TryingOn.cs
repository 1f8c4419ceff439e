namespace Trovano;

// What the player touches in a list stands there at once. It goes again if he leaves without putting it up.
public sealed partial class DecorationManager
{
    public void TryOn(DecorationData decoration, DecorationSelectType type)
    {
        decoration.decorationWholeData.Tried = (decoration, GenusName.none);
        UpdateCurrentEquipedDecorationShip();
        // The thing that the camera looked at is gone.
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
