namespace Trovano;

// What stands in the pen: nothing yet, a building site, or all that has been built.
public partial class ZooEnclosureSection
{
    static bool BuildsByItself => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE && !npsManager.Instance.IsActive;

    /// <summary>Fence levels are one higher than pen levels, because fence 0 stands round the building site.</summary>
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

    /// <summary>Called when an animal has moved in. With the first one an empty place becomes a building site.</summary>
    public virtual void AnimalAdded()
    {
        if (animalMeta is not { } species || IsBuilt) return;
        Show(unbuiltStuff);
        shelterUpgrades?.Object.On = true;
        // Pens are only sold on the first ship; on the others they are built at once.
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
