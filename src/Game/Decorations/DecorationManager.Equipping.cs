namespace Trovano;

// Putting a decoration up, on the ship or on a pen.
public sealed partial class DecorationManager
{
    const float SecondsAfterArrival = 0.2f;

    public void UpdateDecoration(DecorationData? decoration)
    {
        if (decoration is null) return;
        if (decoration.IsEnclosure()) UpdateDecorationEnclosure(decoration, Airship?.GetFirstEnclosureBuiltedInArea(decoration));
        else PutOnShip(decoration);
    }

    void PutOnShip(DecorationData decoration)
    {
        decoration.decorationWholeData.SetCurrentEquipedDecorationId(decoration.config.decorationConfigId);
        decoration.decorationWholeData.Tried = null;
        UpdateCurrentEquipedDecorationShip();
    }

    /// <summary>All pens of the species wear it.</summary>
    public void UpdateDecorationEnclosure(DecorationData decoration, ZooEnclosureSection? pen)
    {
        if (pen is null || Airship is null) return;
        decoration.decorationWholeData.SetCurrentEnclosureEquipedDecorationId(pen.genus, decoration.config.decorationConfigId);
        decoration.decorationWholeData.Tried = null;
        Dress(pen, decoration);
    }

    static void Dress(ZooEnclosureSection pen, DecorationData decoration)
    {
        if (Airship is not { } ship) return;
        ship.UpdateSelectDecoration(decoration, pen);
        // A ship looks for one pen to give the new home to, and the breeding pen may look like that one.
        ship.breedingEnclosure.Live?.UpdateSelectDecoration(decoration, pen);
        ship.UpdateSelectFences(decoration, pen);
        ship.UpdateSelectGround(decoration, pen);
    }

    /// <summary>Leads the player to it, if need be to another ship.</summary>
    public void UpdateAndSelectDecoration(DecorationData decoration, Action? onAniEnd) => Run(LeadTo(decoration, onAniEnd));

    Steps LeadTo(DecorationData decoration, Action? onAniEnd)
    {
        var here = ZooAirshipManager.Instance.lastAirshipLoaded;
        var home = !decoration.config.IsShipSupport(here) && IsDecorationAvailable(decoration) && OpenShipFor(decoration) is { } other ? other : here;
        yield return All(ZooAirshipManager.Instance.Welcome(home, _ => PutUpAndSelect(decoration)));
        onAniEnd?.Invoke();
    }

    Steps PutUpAndSelect(DecorationData decoration)
    {
        yield return Seconds(SecondsAfterArrival);
        if (decoration.IsEnclosure()) UpdateAndSelectDecorationEnclosure(decoration);
        else if (!UpdateAndSelectDecorationShip(decoration, DecorationSelectType.none) && !UpdateAndSelectDecorationShip(decoration, DecorationSelectType.right))
            UpdateAndSelectDecorationShip(decoration, DecorationSelectType.noCirculation);
    }

    static ZooAirshipType? OpenShipFor(DecorationData decoration)
    {
        foreach (var type in decoration.config.zooAirshipType)
            if (ZooAirshipManager.Instance.IsAirshipUnlocked(type)) return type;
        return null;
    }

    /// <summary>False when nothing of that kind stands there.</summary>
    public bool UpdateAndSelectDecorationShip(DecorationData decoration, DecorationSelectType type)
    {
        PutOnShip(decoration);
        var spot = GetAllDecorationSelect().Find(spot => spot.IsEquals(decoration.decorationWholeData.id, decoration.config.decorationConfigId, type));
        spot?.Selected();
        return spot is not null;
    }

    public void UpdateAndSelectDecorationEnclosure(DecorationData decoration)
    {
        if (Airship is not { } ship || ship.GetFirstEnclosureBuiltedInArea(decoration) is not { } pen) return;
        UpdateDecorationEnclosure(decoration, pen);
        ship.SelectEnclosure(pen);
    }
}
