using static Trovano.UpgradeRequirementType;

namespace Trovano;

// How the player gets from the map to the place where a requirement can be met.
public sealed partial class UpgradeRequirement
{
    static ZooAirshipManager Ships => ZooAirshipManager.Instance;

    /// <summary>Opens a pen or a page. What only rides bring is shown on the map itself, where they begin.</summary>
    public void LeadThere(ZooAirshipUpgradeMapBase map)
    {
        if (Way() is { } way) Ships.Run(Ships.Welcome(Ships.lastAirshipLoaded, way));
        else
            map.PointAtPlay(zone is Area.None or Area.Tutorial
                ? ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.CurrentWorld?.area ?? zone : zone);
    }

    Func<ZooAirshipBase, Steps>? Way() => type switch
    {
        TotalUpgradeCount => ToPen(ZooManager.Instance.GetCheapestStep(zone)),
        AnimalHabitatLevel => ToPen(AnimalManager.Instance.GetAnimalVariant(animalVariantId)?.baseAnimalMeta),
        MissionsCompleted => To(UIController.Instance.ShowMissions),
        PVPPlayCount => To(PVPManager.Instance.ui.ShowMainUI),
        _ => null,
    };

    static Func<ZooAirshipBase, Steps>? ToPen(AnimalMeta? species) =>
        Ships.GetAirship()?.GetEnclosureForAnimalMeta(species) is { } pen ? To(() => Ships.GetAirship()?.SelectEnclosure(pen)) : null;

    static Func<ZooAirshipBase, Steps> To(Action open)
    {
        return _ => Open();

        Steps Open()
        {
            open();
            yield break;
        }
    }
}
