/*
 * Builds the pen for guests of honour on the current airship and plays the arrival of a guest in
 * it. CheckAndConstructVipSectionGroup is the way in for a ship that already stands: it builds the
 * pen through ConstructVipSectionGroup, then links the ship's enclosures again. Both leave a
 * living pen alone, so they can be called repeatedly. The vipEnclosure field is shared with the
 * arrival steps and is emptied when the player leaves the ship.
 */
namespace Trovano;

// The pen for guests of honour, the first one behind the gate.
public sealed partial class VipManager
{
    bool _IsUnlockVipEnclousure;

    public ZooSpecialEnclosure? vipEnclosure { get; private set; }

    /// <summary>
    /// The first guest counted sets the flag, and it then stays set until
    /// CheckAndConstructVipSectionGroup overwrites it. Without a guest, the pen opens only if the
    /// settings say AfterGuidBuild and the tutorial is complete.
    /// </summary>
    bool IsUnlockVipEnclosure() => (_IsUnlockVipEnclousure |= ZooManager.Instance.GetGenusAnimalCount(GenusName.vip) > 0)
        || onlineVipData.IsOpenVipEnclosureType(VipEnclosureOpenType.AfterGuidBuild) && TutorialController.Instance.IsComplete;

    public void CheckAndConstructVipSectionGroup(bool isUnlockVipEnclousure)
    {
        // Welcome passes true before it adds the animal, as the count of guests may still be 0 at
        // that moment.
        _IsUnlockVipEnclousure = isUnlockVipEnclousure;
        if (vipEnclosure.Alive || ZooAirshipManager.Instance.GetAirship() is not ZooAirshipRegular ship) return;
        if (ConstructVipSectionGroup(ship) is null) return;
        ship.RelinkSpecialEnclosure();
        ship.PostConstruct();
    }

    /// <summary>
    /// Returns null without a ship or while the pen is locked. It does not relink the ship;
    /// CheckAndConstructVipSectionGroup does that after a new build.
    /// </summary>
    public ZooSpecialEnclosure? ConstructVipSectionGroup(ZooAirshipRegular? airship)
    {
        if (airship is null || !IsUnlockVipEnclosure()) return null;
        if (vipEnclosure.Alive) return vipEnclosure;
        var group = airship.Object.Add(new GameObject("vipEnclosure")).Add<ZooAirshipSectionGroup>();
        group.Initialise(airship);
        var section = airship.enclosureSectionSingle!.Copy(parent: group.Object).Get<ZooAirshipEnclosureSection>()!;
        section.Initialise(airship);
        vipEnclosure = section.AddEnclosure(Resources.Template("ZooAirship/Enclosures/vip")) as ZooSpecialEnclosure;
        if (vipEnclosure is null) Log.Error("Enclosure is of wrong type");
        group.AddEnclosureSection(section, addEnclosures: true);
        group.LinkNext(airship.FirstSectionGroup, reverseLink: true);
        airship.AddSectionGroup(group);
        return vipEnclosure;
    }

    /// <summary>Forgets the pen when the player leaves the ship, because the whole ship would stay in memory with it.</summary>
    public void LeaveTheShip() => vipEnclosure = null;

    /// <summary>Moves the camera to the pen and shows the guest arriving.</summary>
    public void ShowGuest(string guest) => Run(BringAboard(guest));

    Steps BringAboard(string guest)
    {
        if (GM.Instance.gameState != GameState.Zoo || !ZooManager.Instance.HasAnimalById(guest)
            || AnimalManager.Instance.GetAnimalVariant(guest) is not { } variant)
            yield break;
        yield return All(Arrival.LeadTo(variant, ship => Receive(ship, variant)));
    }

    Steps Receive(ZooAirshipBase ship, AnimalVariantMetaBase guest)
    {
        // Looked up only now, because the pen may have gone while the camera was on its way; then
        // no arrival is played.
        if (vipEnclosure.Live is { } pen) yield return All(Arrival.Of(ship, pen, guest));
    }
}
