namespace Trovano;

// Putting up decorations, on the ship or on pens.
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

    /// <summary>Puts a decoration on a pen. All pens of the same species get it.</summary>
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
        // The breeding pen may look like this pen, so it is updated too.
        ship.breedingEnclosure.Live?.UpdateSelectDecoration(decoration, pen);
        ship.UpdateSelectFences(decoration, pen);
        ship.UpdateSelectGround(decoration, pen);
    }

    /// <summary>Puts up a decoration and shows it to the player, if necessary on another ship.</summary>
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
        else if (!UpdateAndSelectDecorationShip(decoration, DecorationSelectType.none)
            && !UpdateAndSelectDecorationShip(decoration, DecorationSelectType.right))
            UpdateAndSelectDecorationShip(decoration, DecorationSelectType.noCirculation);
    }

    static ZooAirshipType? OpenShipFor(DecorationData decoration)
    {
        foreach (var type in decoration.config.zooAirshipType)
            if (ZooAirshipManager.Instance.IsAirshipUnlocked(type)) return type;
        return null;
    }

    /// <summary>Puts up a decoration and selects it. Returns false if there is no such thing on the ship.</summary>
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
