using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

/// <summary>The airship with which the player begins. It has the worlds from the savannah to the arctic.</summary>
public partial class ZooAirshipRegular : ZooAirshipBase
{
    const int LevelsPerWorld = 5;

    /// <summary>
    /// The zones of the place "Airship" that hold the ship's colours: the normal ones, and for each theme "worn" and the name of the theme's world.
    /// </summary>
    const string OwnColours = "sky", Worn = "worn";

    /// <summary>The clouds and balloons around the ship.</summary>
    public GameObject? cloudsRoot;

    public Rigging? rigging;

    /// <summary>The parents of the decorations at the bow and the stern.</summary>
    public GameObject? shipFrontGRPTrans, shipBackGRPTrans;

    public override bool HasBreedingEnclosure => true;

    public override void PostConstruct()
    {
        base.PostConstruct();
        rigging?.Carry(Math.Max(TotalSectionCount, 1), SHIP_SECTION_LENGTH);
    }

    /// <summary>If the player has chosen the theme of a world, the ship looks as at the last level of that world.</summary>
    public override int ShipVisualLevel(int shipLevel) =>
        ParkManager.Instance.GetAirshipThemeOverride(airshipType) is >= 0 and var world ? Math.Max(LevelsPerWorld * world - 1, 0) : shipLevel;

    protected override void ShowColours()
    {
        var theme = ParkManager.Instance.GetAirshipThemeOverrideAsArea(airshipType);
        ShipColours.Repaint(Object, "Airship", [OwnColours, .. Place.Named("Airship").Zones.Keys.Where(static zone => zone.StartsWith(Worn))],
            theme == Area.None ? OwnColours : Worn + theme);
    }

    public override void OnAirshipLoaded(ZooTransitionReason reason)
    {
        base.OnAirshipLoaded(reason);
        CheckIsUseLowQualityFence();
    }

    public void CheckIsUseLowQualityFence()
    {
        if (!AutoTuneManager.Instance.LowQualityFence() || Resources.Template("Ostrix/Prefabs/fence/fence")?.Get<ZooAirShipRegularFenceOpt>() is not { } plain)
            return;
        fencePrefabs = [.. fencePrefabs.Select((own, level) => plain.fencePrefabs.ElementAtOrDefault(level) ?? own)];
    }

    public override Steps OnAirshipTransitionInCompleteCoroutine() => PresentNewcomers();

    public override void SelectEnclosure(ZooEnclosureSection? enclosure)
    {
        if (!enclosure.Alive) return;
        base.SelectEnclosure(enclosure);
        if (enclosure == epicEnclosure) UIController.Instance.zooAnimalInfoPanel.Live?.Show(InfoViewType.SpecialEnclosure, enclosure);
        if (enclosure.genus == GenusName.buffalo) TutorialTextBox.Hide(SelectBuffalo, BuildBuffaloEnclosure);
        else if (enclosure.genus == GenusName.zebra) TutorialTextBox.Hide(SelectZebra, BuildZebraEnclosure);
    }
}
