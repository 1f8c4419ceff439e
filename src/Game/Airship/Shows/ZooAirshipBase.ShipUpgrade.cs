namespace Trovano;

// Shows that the airship has reached a new level: its new species get their pens, one after another.
public partial class ZooAirshipBase
{
    const float BeforeShow = 0.5f, FullSectionAhead = 8, FreePlaceBehind = -19, BesideMiddle = -2;

    /// <summary>Parts of the hull that flash when the ship reaches a level, by level.</summary>
    public ShipLevelUpgradeItems[] mapUpgradeElements = [];

    public Steps AirshipUpgradeSequence(int currentLevel)
    {
        yield return RealSeconds(BeforeShow);
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } levels) yield break;
        bool added = false;
        foreach (var genus in levels.GetNextAnimalsUnlocked())
        {
            if (AnimalManager.Instance.GetAnimalMeta(genus) is not { baseWorldMeta: { } home } species || home.airshipType != airshipType) continue;
            added = true;
            yield return All(UpgradeSequence_AnticipationEffect());
            yield return FrameEnd;
            yield return All(UpgradeSequence_ConstructAnimalEnclosure(species));
        }
        yield return FrameEnd;
        yield return RealSeconds(BeforeShow);
        OnAirshipUpgraded(currentLevel - 1);
        if (!added) yield break;
        UpdateEnclosureBounds();
        TriggerMapUpgradeFlash(currentLevel);
        PlaceVisitorsAgain();
    }

    /// <summary>
    /// Moves the camera to the end of the ship while the map still covers the deck. On a long ship the new pens would otherwise be out of
    /// sight.
    /// </summary>
    public void LookWhereItGrows()
    {
        const float cameraBehind = -40;
        float end = GlobalDebugOptions.DisableShipUpgradeAnimation ? 0 : LastSection?.Position.Z ?? 0;
        Helper2D.SetLocalPosZ(CameraTargetZoo.Instance.Object, end + cameraBehind);
    }

    /// <summary>Puts the visitors on their path again, because it is longer now.</summary>
    void PlaceVisitorsAgain()
    {
        var visitors = VisitorPathManager.Instance;
        int aboard = Ships.currentPunterCount.Value;
        if (Zoo.TimeLeftOnCruise >= 1) visitors.PackupPunters(fadeOut: false);
        else if (aboard > 0)
        {
            Ships.ForgetVisitors();
            return;
        }
        else if (!visitors.GetSpecialTourActive()) return;
        visitors.SetupPunters(aboard);
    }

    public Steps UpgradeSequence_AnticipationEffect()
    {
        if (GetMapUpgradeSection() is not { } section || ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap is not { } map) yield break;
        var place = section.Position + new Vector3(BesideMiddle, 0, section.IsSectionFull() ? FullSectionAhead : FreePlaceBehind);
        Show(map.enclosureAnticipationEffect, place);
        AudioGlobal.UIUpgradeShipCharge();
        if (!GlobalDebugOptions.DisableShipUpgradeAnimation)
        {
            yield return All(CameraTargetZoo.Instance.ShipExpandPullOut(map.cameraPullOutDuration));
            map.upgradeBar?.On = false;
            yield return Seconds(map.popDelay);
        }
        Show(map.enclosureSpawnEffect, place);
        AudioGlobal.UIUpgradeShipFlash();

        static void Show(EffectsEvent? effect, Vector3 at)
        {
            if (effect is not null) EffectsEvent.SpawnEffect(effect, at);
        }
    }

    public Steps UpgradeSequence_ConstructAnimalEnclosure(AnimalMeta species)
    {
        if (GetEnclosureForAnimalMeta(species) is not null || ConstructEnclosure(species) is not { } pen) yield break;
        pen.FlashSpawn();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE);
    }

    /// <summary>The section where the ship grows: the last one, or the one before the breeding pen.</summary>
    public virtual ZooAirshipEnclosureSection? GetMapUpgradeSection() =>
        LastSection is { } last && breedingEnclosure is not null && last.Pens.Contains(breedingEnclosure) ? last.Prev : LastSection;

    public void TriggerMapUpgradeFlash(int currentLevelIdx)
    {
        FlashWhatIsNew(mapUpgradeElements, currentLevelIdx);
        for (var section = FirstSection; section is not null; section = section.Next) section.TriggerMapUpgradeFlash(this, currentLevelIdx);
        foreach (var side in shipSides)
            if (side.Get<UpgradeFlashReferences>() is { } trim) FlashWhatIsNew(trim.upgradeItems, currentLevelIdx);
    }

    /// <summary>Level 0 is there from the start, so nothing flashes.</summary>
    internal void FlashWhatIsNew(ShipLevelUpgradeItems[] byLevel, int level)
    {
        if (level >= 1 && level < byLevel.Length) TriggerMapUpgradeItemFlash(byLevel[level]);
    }

    public void TriggerMapUpgradeItemFlash(ShipLevelUpgradeItems? parts)
    {
        foreach (var part in parts?.items ?? [])
            foreach (var mesh in part.All<MeshRenderer>(hidden: true)) Run(Helper2D.UpgradeFlash(mesh));
    }
}
