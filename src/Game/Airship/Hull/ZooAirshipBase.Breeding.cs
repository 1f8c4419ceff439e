/*
 * Adds the breeding pen after the last group, either while the ship is constructed or when an
 * upgrade reaches the unlock level. Both ways go through ConstructBreedingEnclosure, which returns
 * the living pen in breedingEnclosure instead of building a second one. Only the upgrade also
 * flashes the pen and places the ship's parts again.
 */
namespace Trovano;

// The breeding pen has a section of its own after those of the worlds.
public partial class ZooAirshipBase
{
    public ZooEnclosureSection? ConstructBreedingEnclosure()
    {
        if (!HasBreedingEnclosure) return null;
        if (breedingEnclosure.Alive) return breedingEnclosure;
        if (breedingEnclosurePrefab is null) Log.Error("No Breeding Enclosure Prefab");
        return BreedingManager.Instance.IsBreedingPenUnlocked() ? AppendBreedingGroup() : null;
    }

    ZooEnclosureSection? AppendBreedingGroup()
    {
        var group = Object.Add(new GameObject("BreedingEnclosure")).Add<ZooAirshipSectionGroup>();
        group.Initialise(this);
        var section = enclosureSectionSingle!.Copy(parent: group.Object).Get<ZooAirshipEnclosureSection>()!;
        section.Initialise(this);
        breedingEnclosure = section.AddEnclosure(breedingEnclosurePrefab) as ZooBreedingEnclosure;
        if (breedingEnclosure is null) Log.Error("Enclosure is of wrong type");
        group.AddEnclosureSection(section, addEnclosures: true);
        // This must come before the group joins sectionGroups, because LastSectionGroup would then
        // be the group itself.
        group.LinkPrev(LastSectionGroup, reverseLink: true);
        sectionGroups.Add(group);
        return breedingEnclosure;
    }

    public virtual void OnAirshipUpgraded(int currentLevel)
    {
        if (currentLevel == BreedingManager.unlockShipLevel) npsUnlockBreedingEnclosure();
    }

    public void npsUnlockBreedingEnclosure()
    {
        if (ConstructBreedingEnclosure() is not { } pen) return;
        pen.FlashSpawn();
        // The ship has grown by a section, so the bow and the sides must move.
        PostConstruct();
    }

    /// <summary>Shows a newborn baby on the airship where its parents live.</summary>
    protected Steps CheckForSuccessfulBreed()
    {
        // The selection is cleared only once a baby is sure to be shown.
        if (transitionReason == ZooTransitionReason.Cruise || currentState == ZooAirshipState.MAPSCREEN || !BreedingManager.Instance.HasBabyToShow) yield break;
        DeselectAll();
        yield return All(BreedingManager.Instance.PresentFinishedBreeds());
    }
}
