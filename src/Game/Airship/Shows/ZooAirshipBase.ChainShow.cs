using static Engine.Waits;

namespace Trovano;

// Shows the pens that guided progress has just unlocked. They are built already.
public partial class ZooAirshipBase
{
    public Steps ShowNewPens(IReadOnlyList<GenusName> species)
    {
        const float beforeShow = 0.25f;
        currentState = ZooAirshipState.UPGRADING;
        yield return RealSeconds(beforeShow);
        foreach (var genus in species)
        {
            if (GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(genus)) is not { } pen) continue;
            yield return All(ShowAsNew(pen));
            AudioGlobal.UIUpgradeShipFlash();
            pen.FlashSpawn();
            yield return Seconds(ShowSeconds);
        }
        yield return Seconds(RestSeconds);
        currentState = ZooAirshipState.INTERACTABLE;
    }

    /// <summary>Moves the camera to the pen and plays the effects of an upgrade.</summary>
    Steps ShowAsNew(ZooEnclosureSection pen)
    {
        Helper2D.SetPosZ(CameraTargetZoo.Instance.Object, pen.Position.Z - 2 * SHIP_SECTION_LENGTH);
        ShowAnticipation(pen);
        yield return Seconds(ChargeSeconds);
        ShowUpgrade(pen);
    }
}
