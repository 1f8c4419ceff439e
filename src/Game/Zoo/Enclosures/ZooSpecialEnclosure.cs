namespace Trovano;

/// <summary>
/// The home of animals that are won or bought. It belongs to no world and nobody has to build it: it appears with its first
/// animal, and grows with their number.
/// </summary>
public sealed class ZooSpecialEnclosure : ZooEnclosureSection
{
    /// <summary>What a tap on the pen hits.</summary>
    public Collider? selectionCollider;

    /// <summary>The platform that carries the pen, and comes and goes with it.</summary>
    public GameObject? raft;

    public override void OnCreate()
    {
        base.OnCreate();
        OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_EPIC_ANIMAL, this, RefreshAnimal);
    }

    public override void OnStart()
    {
        UpdateBuiltStatus();
        base.OnStart();
    }

    public override bool CanUpgrade() => false;

    AnimalVariantMetaBase[] Residents => ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) ?? [];
    internal bool IsLivedIn => Residents.Length > 0;
    bool IsWanted => IsLivedIn || SubscribeManager.Instance.subscribeFunctionSwitch.IsOpenSubscribeNewUI();

    public void UpdateBuiltStatus()
    {
        if (!IsWanted || animalMeta is not { } species) return;
        ZooManager.Instance.SetGenusUpgradeLevel(genus, Math.Max(Residents.Count(static v => EconomyManager.Instance.IsUnlockEpicAnimalById(v.id)), 1));
        species.enclosureBuilt.Value = true;
        // The pens of pets and guests are of this class, too, but stand elsewhere in the row.
        if (ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>() is { } ship && ship.epicEnclosure == this) ship.OnSpecialEnclosureBuilt();
    }

    public override void SetupEnclosureDisplay()
    {
        bool wanted = IsWanted;
        raft?.On = wanted;
        selectionCollider?.Enabled = wanted;
        if (!wanted)
        {
            Show(null);
            shelterUpgrades?.Object.On = false;
            return;
        }
        selfCulling = ZooAirshipCullingMode.OFFSCREEN;
        SetActiveBounds();
        base.SetupEnclosureDisplay();
    }

    public override void AnimalAdded()
    {
        UpdateBuiltStatus();
        SetupEnclosureDisplay();
        base.AnimalAdded();
    }

    public override void UpgradeScenery()
    {
        UpdateBuiltStatus();
        base.UpgradeScenery();
    }

    /// <summary>An animal that a subscription lends may be shown in a better form. Animals that are still eggs are not shown.</summary>
    public override void SpawnAnimalImmediate(out ZooAnimal? zooAnimal, out BabyAnimal? babyAnimal,
        AnimalVariantMetaBase animalVariantMeta, int spawnPointIdx, bool checkForDuplicates)
    {
        (zooAnimal, babyAnimal) = (null, null);
        if (ZooManager.IsStillAnEgg(animalVariantMeta.id)) return;
        var shown = SubscribeManager.Instance.epicAnimalController.GetAnimalVariantMeta(animalVariantMeta);
        if (shown.id != animalVariantMeta.id) RemoveAnimal(animalVariantMeta.id);
        base.SpawnAnimalImmediate(out zooAnimal, out babyAnimal, shown, spawnPointIdx, checkForDuplicates);
    }

    public override ZooAnimal? GetAdultAnimalFromList(AnimalVariantMeta? variant)
    {
        if (variant is null) return null;
        var better = SubscribeManager.Instance.epicAnimalController.GetUpgradeAnimal(variant);
        return animalList.Find(a => a.Alive && (a.animalVariantMeta == variant || better is not null && a.animalVariantMeta == better))?.zooAnimal;
    }

    /// <summary>Called when a subscription began or ended.</summary>
    void RefreshAnimal(EventData? data)
    {
        var lent = SubscribeManager.Instance.epicAnimalController;
        if (!lent.IsPurchase) ZooAirshipManager.Instance.UIResponse_DeselectAll();
        lent.IsPurchase = false;
        foreach (var variant in animalMeta?.GetVariants() ?? [])
        {
            if (lent.HasForGood(variant.id) || !lent.IsSubscribeAnimal(variant.id)) continue;
            if (!lent.HasSubscribeByAnimlaId(variant.id)) RemoveAnimal(variant.id);
            else if (!HasAnimal(variant.id))
            {
                SpawnAnimalImmediate(out _, out _, variant, -1, checkForDuplicates: true);
                AnimalAdded();
            }
        }
    }
}
