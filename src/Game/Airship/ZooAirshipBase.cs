/*
 * Holds the fields that airships share and the virtual hooks through which other code drives them.
 * The hooks here do nothing or return null, so an airship type overrides only those it needs.
 */
namespace Trovano;

/// <summary>An airship that carries a zoo.</summary>
public class ZooAirshipBase : Component
{
    public ZooAirshipType airshipType;
    public ZooAirshipState currentState = ZooAirshipState.INTERACTABLE;
    public GameObject? airshipFront, zooTarget;
    public Animator? zooAnim;
    public ZooEnclosureSection? _firstEnclosure;
    public ZooAirshipCannon? cannonInstance;

    public virtual void DeselectAll() { }
    public virtual void ClearUpgradeUI() { }
    public virtual void UpdateUpgradeUI() { }
    public virtual void SpawnEnclosureAnimals(bool forceSpawn) { }
    /// <summary>
    /// Null means that there is no enclosure for this species, so callers must check before using
    /// the result.
    /// </summary>
    public virtual ZooEnclosureSection? GetEnclosureForAnimalMeta(AnimalMeta species) => null;
    public virtual ZooEnclosureSection? ConstructEnclosure(AnimalMeta species) => null;
    public virtual void StartCruise(int passengerCount) { }
    public virtual void SelectEnclosure(ZooEnclosureSection enclosure) { }
    public virtual void SelectAdultAnimal(ZooAnimal animal) { }
    /// <summary>
    /// Ends at once, so a caller can wait for it even if the airship has no steps of its own.
    /// </summary>
    public virtual Steps OnAirshipTransitionInCompleteCoroutine() { yield break; }
}
