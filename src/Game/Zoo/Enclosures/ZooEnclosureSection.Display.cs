namespace Trovano;

// Empty, a building site, or built.
public partial class ZooEnclosureSection
{
    static bool BuildsByItself => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE && !npsManager.Instance.IsActive;

    /// <summary>The fence of a pen has one level more than the pen: the lowest stands round the site.</summary>
    protected int FenceLevel => Level + 1;

    public virtual void SetupEnclosureDisplay()
    {
        bool occupied = genus.IsGroup || ZooManager.Instance.GetGenusAnimalCount(genus, true, true) > 0;
        Show(occupied ? IsBuilt ? builtStuff : unbuiltStuff : emptyStuff);
        shelterUpgrades?.Object.On = occupied;
        if (!occupied) return;
        ShowShelter();
        if (IsBuilt || BuildsByItself) SpawnFences(FenceLevel);
        else FenceOffSite();
    }

    protected void Show(GameObject? stuff)
    {
        foreach (var other in (ReadOnlySpan<GameObject?>)[emptyStuff, builtStuff, unbuiltStuff]) other?.On = other == stuff;
    }

    bool IsDecorated => !DecorationManager.Instance.IsDefaultEnclosureDecoration(areaNameEnum, LooksLike);

    protected GameObject? ShowShelter() => IsDecorated ? DecorationManager.Instance.ShowShelterDecoration(this) : shelterUpgrades?.ShowShelterForLevel(Level);

    void FenceOffSite()
    {
        if (ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) is { Length: > 0 }) SpawnFences(0);
    }

    /// <summary>The first animal of the species has moved in.</summary>
    public virtual void AnimalAdded()
    {
        if (animalMeta is not { } species || IsBuilt) return;
        Show(unbuiltStuff);
        shelterUpgrades?.Object.On = true;
        // On the farther ships no pen is sold.
        if (ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.REGULAR)
        {
            species.enclosureBuilt.Value = true;
            SetupEnclosureDisplay();
        }
        else FenceOffSite();
        ShowShelter();
    }

    /// <summary>Lights up the bare ground of a pen that has just come aboard.</summary>
    public void FlashSpawn()
    {
        if (emptyStuff?.Find("groundUnbuilt") is { Shown: true } ground && ground.Get<MeshRenderer>() is { } mesh) Run(Helper2D.UpgradeFlash(mesh));
    }
}
