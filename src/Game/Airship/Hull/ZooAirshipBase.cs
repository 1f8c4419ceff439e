namespace Trovano;

/// <summary>
/// The root of an airship: a row of sections with pens, between a stern and a bow. It is built from what the player owns whenever the zoo
/// opens, and is not saved itself.
/// </summary>
public partial class ZooAirshipBase : Component, IHoldsPens
{
    public ZooAirshipType airshipType;

    /// <summary>The bow, the stern, and the deck that is shown between them while there are no pens.</summary>
    public GameObject? airshipFront, airshipBack, bareDeck;

    /// <summary>Propellers and floats. One copy is made for each world.</summary>
    public GameObject? airshipSidesPrefab;

    /// <summary>By the level of the pen. The first one stands around a building site.</summary>
    public GameObject?[] fencePrefabs = [];

    public GameObject? cannonRoot, cannonPrefab, breedingEnclosurePrefab;

    /// <summary>Sections with room for one pen, or for two small ones.</summary>
    public GameObject? enclosureSectionSingle, enclosureSectionDouble;

    /// <summary>What the camera follows.</summary>
    public GameObject? zooTarget;

    /// <summary>Where visitors come aboard, and where the path begins on which they walk.</summary>
    public GameObject? punterSpawnPoint, zooAnchorNode;

    /// <summary>Animates the gates and the vehicles that bring visitors.</summary>
    public Animator? zooAnim;

    /// <summary>Lets new parts of a pen pop up.</summary>
    public AnimatorController? zooItemUpgradeAnimController;

    public ZooTransitionReason transitionReason { get; private set; }

    /// <summary>What the airship is doing. While the map is open over an airship at rest, this is MAPSCREEN.</summary>
    public ZooAirshipState currentState
    {
        get => field == ZooAirshipState.INTERACTABLE && ZooAirshipUpgradeManager.Existing is { IsMapOpen: true } ? ZooAirshipState.MAPSCREEN : field;
        set;
    }

    public ZooAirshipCullingMode cullingMode = ZooAirshipCullingMode.OFFSCREEN;

    /// <summary>In the order of the ship, from the stern to the bow.</summary>
    public readonly List<ZooAirshipSectionGroup> sectionGroups = [];
    public readonly List<GameObject> shipSides = [];

    /// <summary>The first and the last pen. All pens of the ship are linked in a chain.</summary>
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

    /// <summary>Runs when the camera has arrived, and shows for example newly caught animals.</summary>
    public virtual Steps OnAirshipTransitionInCompleteCoroutine() { yield break; }

    /// <summary>Shows the player the animals that he has caught and the babies that were born.</summary>
    public Steps PresentNewcomers()
    {
        yield return All(CheckForAnimalCapture());
        yield return All(CheckForSuccessfulBreed());
    }

    /// <summary>Shows the animals that were caught in the last run.</summary>
    protected Steps CheckForAnimalCapture()
    {
        if (transitionReason != ZooTransitionReason.Cruise) yield return All(AnimalCaptureController.Instance.RecentlyCaptured());
    }

    public override void OnUpdate()
    {
        CullEnclosures();
        SizeRider();
    }
}
