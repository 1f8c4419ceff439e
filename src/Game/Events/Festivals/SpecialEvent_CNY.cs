/*
 * Hangs lanterns on the nian and the dragon when they spawn, and reports when they are ridden and
 * when their tokens are taken. The carriers table decides both who gets lanterns and which report
 * is sent, so a species added there gets both.
 */
namespace Trovano;

/// <summary>The lunar new year. Behind the Great Wall the nian and the dragon carry lanterns.</summary>
public class SpecialEvent_CNY : SpecialEventFestival
{
    static readonly (GenusName Who, string Report)[] carriers = [(GenusName.nian, "CNYFestival_Nian"), (GenusName.dragon, "CNYFestival_Dragon")];

    public override bool IsAnimalSpecial(AnimalVariantMetaBase variant) => IsCarrier(variant) && base.IsAnimalSpecial(variant);

    static bool IsCarrier(AnimalVariantMetaBase variant)
    {
        foreach (var (who, _) in carriers)
            if (variant.genusName == who) return true;
        return false;
    }

    /// <summary>
    /// Looks for hidden lanterns too, because a set that was taken or refreshed away is switched
    /// off but still hangs on the animal. Without that, a second set would be added. Refresh then
    /// decides whether they show.
    /// </summary>
    public override void OnSpawnAnimal(Animal animal)
    {
        if (!IsThemeActive() || animal.animalVariantMeta is not { } variant || !IsCarrier(variant)) return;
        (animal.Object.GetInChildren<SpecialEventAttach>(hidden: true) ?? HangLanterns(animal)).Refresh();
    }

    SpecialEventAttach HangLanterns(Animal animal)
    {
        const float above = 1.1f;
        // An animal without a playerJoint uses a height of 3, which puts its lanterns at (0, 4.1,
        // -1.2).
        var seat = animal.Object.Find("playerJoint")?.LocalPosition ?? new(0, 3, 0);
        var lanterns = Scenery.Build(ThemePlan.Place, ThemePlan.Zone, "carriedLanterns");
        lanterns.LocalPosition = seat + new Vector3(0, above, -1.2f);
        // Hidden renderers are included, so the animal's list also has those parts that are
        // switched off at this moment.
        animal.subRenderers.AddRange(lanterns.All<MeshRenderer>(hidden: true));
        return animal.Object.Add(lanterns).Add<SpecialEventAttach>(a => a.eventId = eventId);
    }

    public override void OnRide(Animal animal, bool startingAnimal)
    {
        base.OnRide(animal, startingAnimal);
        // Reports "Show" only for a ride that can bring tokens; Tell ignores species outside the
        // table.
        if (IsAnimalCanGetToken(animal, startingAnimal)) Tell(animal, "Show");
    }

    public override int OnAnimalTokensGet(Animal animal)
    {
        Tell(animal, "Finish");
        return base.OnAnimalTokensGet(animal);
    }

    static void Tell(Animal animal, string what)
    {
        foreach (var (who, report) in carriers)
            if (animal.animalVariantMeta?.genusName == who) Report.Event(report, (SwrvePreloadValue.DEFAULT_LABEL, what));
    }
}
