namespace Trovano;

/// <summary>
/// The root of an airship: a row of sections that carry the pens, between a stern and a bow. It is built anew from what the
/// player owns whenever the zoo opens, and nothing of it is saved.
/// </summary>
public partial class ZooAirshipBase : Component, IHoldsPens
{
    public ZooAirshipType airshipType;

    /// <summary>Bow and stern. What lies between them when there is no pen yet is the bare deck.</summary>
    public GameObject? airshipFront, airshipBack, bareDeck;

    /// <summary>Propellers and floats, one copy for each world.</summary>
    public GameObject? airshipSidesPrefab;

    /// <summary>By the level of the pen; the first stands round a building site.</summary>
    public GameObject?[] fencePrefabs = [];

    public GameObject? cannonRoot, cannonPrefab, breedingEnclosurePrefab;

    /// <summary>Sections with room for one pen, or for two small ones.</summary>
    public GameObject? enclosureSectionSingle, enclosureSectionDouble;

    /// <summary>What the camera looks after.</summary>
    public GameObject? zooTarget;

    /// <summary>Where visitors come aboard, and where the way that they walk begins.</summary>
    public GameObject? punterSpawnPoint, zooAnchorNode;

    /// <summary>Gates, balloon and limousine.</summary>
    public Animator? zooAnim;

    /// <summary>Lets a part of a pen pop up when it is new.</summary>
    public AnimatorController? zooItemUpgradeAnimController;

    public ZooTransitionReason transitionReason { get; private set; }

    /// <summary>What the ship does. The map lies over one that rests, for as long as it is open.</summary>
    public ZooAirshipState currentState
    {
        get => field == ZooAirshipState.INTERACTABLE && ZooAirshipUpgradeManager.Existing is { IsMapOpen: true } ? ZooAirshipState.MAPSCREEN : field;
        set;
    }

    public ZooAirshipCullingMode cullingMode = ZooAirshipCullingMode.OFFSCREEN;

    /// <summary>In the order of the ship, from the stern to the bow.</summary>
    public readonly List<ZooAirshipSectionGroup> sectionGroups = [];
    public readonly List<GameObject> shipSides = [];

    /// <summary>The ends of the chain on which all pens of the ship hang.</summary>
    public ZooEnclosureSection? _firstEnclosure, _lastEnclosure;
    public ZooEnclosureSection? FirstEnclosure { get => _firstEnclosure; set => _firstEnclosure = value; }
    public PenChain PenChain => new(_firstEnclosure);
    public ZooEnclosureSection? LastEnclosure { get => _lastEnclosure; set => _lastEnclosure = value; }

    public ZooAirshipCannon? cannonInstance;
    public ZooEnclosureSection? breedingEnclosure;

    public virtual int SHIP_SECTION_LENGTH => 28;
    public virtual int ENCLOSURE_LEFT => -20;
    public virtual int ENCLOSURE_RIGHT => 0;
    public virtual int ENCLOSURE_Z => 6;
    public virtual bool HasBreedingEnclosure => false;

    public ZooAirshipSectionGroup? FirstSectionGroup => sectionGroups.FirstOrDefault();
    public ZooAirshipSectionGroup? LastSectionGroup => sectionGroups.LastOrDefault();
    public ZooAirshipEnclosureSection? FirstSection => FirstSectionGroup?.FirstSection;
    public ZooAirshipEnclosureSection? LastSection => LastSectionGroup?.LastSection;
    public int TotalSectionGroupCount => sectionGroups.Count;
    public IEnumerable<ZooEnclosureSection> Pens => sectionGroups.SelectMany(static group => group.Pens);

    public int TotalSectionCount
    {
        get
        {
            int count = 0;
            for (var group = FirstSectionGroup; group is not null; group = group.Next) count += group.SectionCount;
            return count;
        }
    }

    public int TotalEnclosureCount
    {
        get
        {
            int count = 0;
            foreach (var _ in PenChain) count++;
            return count;
        }
    }

    public virtual void OnAirshipLoaded(ZooTransitionReason reason)
    {
        transitionReason = reason;
        zooTarget ??= CameraTargetZoo.Instance.focus;
        PreConstruct();
        Construct();
        PostConstruct();
        CameraTargetZoo.Instance.RestOver(this);
        HaveSomebodyInEveryPen();
        SpawnEnclosureAnimals(forceSpawn: false);
    }

    /// <summary>What is due once the camera has arrived: a new animal is shown, a baby is born.</summary>
    public virtual Steps OnAirshipTransitionInCompleteCoroutine() { yield break; }

    /// <summary>Animals that were caught and babies that were born are shown to who stands on deck.</summary>
    public Steps PresentNewcomers()
    {
        yield return All(CheckForAnimalCapture());
        yield return All(CheckForSuccessfulBreed());
    }

    /// <summary>An animal that was caught in the run just ended is presented.</summary>
    protected Steps CheckForAnimalCapture()
    {
        if (transitionReason != ZooTransitionReason.Cruise) yield return All(AnimalCaptureController.Instance.RecentlyCaptured());
    }

    public override void OnUpdate() => CullEnclosures();
}
