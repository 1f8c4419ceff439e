namespace Trovano;

/// <summary>A pen on an airship, the home of one species. Its level is saved by the zoo; the pen only shows it.</summary>
public partial class ZooEnclosureSection : Component
{
    /// <summary>Metres from the middle of a small pen to each of its fences.</summary>
    public const float Half = 10;

    /// <summary>Neighbours in the chain of all pens of the ship.</summary>
    public ZooEnclosureSection? nextEnclosure, prevEnclosure;

    /// <summary>NONE while an animal is coming out of its house, so that the pen stays on until it is there.</summary>
    public ZooAirshipCullingMode selfCulling = ZooAirshipCullingMode.OFFSCREEN;

    public Area areaNameEnum = Area.None;
    public GenusName genus = GenusName.none;

    /// <summary>Giants have a pen that is twice as wide.</summary>
    public bool isBig;

    public GameObject[] animalSpawnPoints = [];

    /// <summary>What stands here before the first animal is caught, after the pen was built, and between the two.</summary>
    public GameObject? emptyStuff, builtStuff, unbuiltStuff;

    public ZooEnclosureShelters? shelterUpgrades;

    /// <summary>The things that levels add. The first appears with level 1.</summary>
    public GameObject[] sceneryUpgrades = [];

    /// <summary>The other pen of the same section; both have a fence where they meet.</summary>
    public ZooEnclosureSection? adjacentEnclosure;
    public bool isRightEnclosure;

    /// <summary>The room that the pen takes in the world, which tells whether it is in the picture.</summary>
    public Bounds activeBounds;
    bool isBoundsNeedUpdate;

    public ZooEnclosureSection? Next => nextEnclosure;
    public ZooEnclosureSection? Prev => prevEnclosure;
    public AnimalMeta? animalMeta => genus == GenusName.none ? null : AnimalManager.Instance.GetAnimalMeta(genus);
    public Vector3 centerPosition => Position + new Vector3(isBig ? 2 * Half : Half, 0, 0);

    /// <summary>The species whose level and decorations the pen shows.</summary>
    public virtual GenusName LooksLike => genus;

    protected AnimalMeta? Model => LooksLike == GenusName.none ? null : AnimalManager.Instance.GetAnimalMeta(LooksLike);
    protected int Level => ZooManager.Instance.GetGenusUpgradeLevel(LooksLike);
    protected bool IsBuilt => Model?.enclosureBuilt.Value == true;

    public virtual bool IsPark() => false;

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE, this, OnBoundsChange);
        FindSign();
        if (fences.Length == 0) fences = new GameObject?[isBig ? 6 : 4];
        if (animalMeta is not null) UpdateSelectGround(DecorationManager.Instance.GetDecoration(genus), this);
    }

    public override void OnStart()
    {
        SetActiveBounds();
        if (animalMeta is null) return;
        SetupEnclosureDisplay();
        int level = Level;
        for (int i = 0; i < sceneryUpgrades.Length; i++)
            foreach (var part in sceneryUpgrades[i].All<MeshRenderer>(hidden: true)) part.Visible = i < level;
    }

    public override void OnEnable()
    {
        UpdateUpgradeUI();
        if (isBoundsNeedUpdate) SetActiveBounds();
        if (isSelected) Run(FillUp());
    }

    public override void OnDisable() => GiveBackLoadingPlaces();

    void OnBoundsChange(EventData? data)
    {
        isBoundsNeedUpdate = true;
        SetActiveBounds();
    }

    public void SetActiveBounds()
    {
        if (!Object.Shown || Get<Collider>() is not { } ground) return;
        activeBounds = ground.Bounds;
        isBoundsNeedUpdate = false;
    }

    public void LinkNext(ZooEnclosureSection? enclosure, bool reverseLink)
    {
        if (enclosure is null) return;
        nextEnclosure = enclosure;
        if (reverseLink) enclosure.LinkPrev(this, reverseLink: false);
    }

    public void LinkPrev(ZooEnclosureSection? enclosure, bool reverseLink)
    {
        if (enclosure is null) return;
        prevEnclosure = enclosure;
        if (reverseLink) enclosure.LinkNext(this, reverseLink: false);
    }
}
