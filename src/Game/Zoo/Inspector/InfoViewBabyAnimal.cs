/*
 * Shows the baby animal that is selected on the airship, with what it does on a ride and what it
 * does for good. OnTabPressed picks the baby, after asking the pen to spawn one if it has none.
 * UpdateView depends on that selection and fills the head and both lists of skills, which Describe
 * turns into text.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab about a baby: what it does while it hops along behind the rider, and what it does for good.</summary>
public sealed class InfoViewBabyAnimal : InfoViewBase
{
    static readonly UpgradeKeys[] savesEnergy =
    [
        UpgradeKeys.babyGlobalSlowerEnergyDrain, UpgradeKeys.babyGlobalSlowerEnergyDrainOlympus,
        UpgradeKeys.babyGlobalSlowerEnergyDrainInsect, UpgradeKeys.babyGlobalSlowerEnergyDrainGreatWall,
    ];

    public Text? stats, passivestats;
    public GameObject? passiveStatsHeading;

    public static InfoViewBabyAnimal Build()
    {
        var root = Kit.Box("BabyView");
        var view = root.Add<InfoViewBabyAnimal>(static v => v.viewType = InfoViewType.BabyAnimal);
        root.With(
            BirthScreen.Skill("lasso", "babyAlong", out view.stats).Wide(Top, 0, 92),
            BirthScreen.Skill("star", "babyForEver", out view.passivestats).Wide(Top, -98, 92).Is(out view.passiveStatsHeading));
        return view;
    }

    public override void OnTabPressed()
    {
        if (Pen is not { } pen) return;
        if (pen.babyAnimalList.Count == 0)
        {
            Log.Warning("Couldn't find a baby animal, let's force one out!");
            pen.SpawnFirstBredAnimal();
        }
        // Counted again, since the spawn may have added none, and the selection below needs at
        // least one baby to fall back on.
        if (pen.babyAnimalList.Count == 0)
        {
            Log.Error("Still couldn't find a baby animal");
            return;
        }
        string? adult = Airship!.selectedAdultAnimal.Live?.Get<Animal>()?.animalVariantMeta?.id;
        // Prefers the baby of the same variant as the selected adult, else takes the first one.
        Airship.SelectBabyAnimal(pen.babyAnimalList.Find(b => b.animalVariantMeta?.id == adult) ?? pen.babyAnimalList[0]);
    }

    public override void UpdateView()
    {
        if (Airship?.selectedBabyAnimal is not { Alive: true, animalVariantMeta: { baseAnimalMeta: { } species } variant } baby)
        {
            Log.Error("Shouldn't be showing baby animal view without a selected baby animal");
            return;
        }
        Viewer?.SwitchActionButton(Zoo.IsCompanionAnimal(baby) ? ActionButtonType.Play : ActionButtonType.Companion);
        cycleButtons?.On = Pen is { babyAnimalList.Count: > 1 };
        UpdateAnimalCount(species);
        ShowFace(variant);
        title?.Value = Texts.Format("breedingBabyTitle", variant.Name);
        // Replaces the count of tamed animals that UpdateAnimalCount has just written to the same
        // text, so it has to come after that call.
        infoNumberTamed?.Value = Texts.Format("breedingCollectionCount",
            BreedingManager.Instance.GetBabiesCollectedInGenus(species), BreedingManager.Instance.GetPossibleBabiesInGenus(species));
        stats?.Value = Describe(baby.upgradeModifiers, variant.area);
        string forEver = Describe(PassiveSkills(variant), variant.area);
        passivestats?.Value = forEver;
        foreach (var part in (ReadOnlySpan<GameObject?>)[passivestats?.Object, passiveStatsHeading]) part?.On = forEver != "";
    }

    /// <summary>The skills that last for good. Saving energy is left out where rides need none.</summary>
    static UpgradeValueModifier[] PassiveSkills(AnimalVariantMetaBase variant)
    {
        var skills = (variant as AnimalVariantMeta)?.babyPassiveUpgradeModifiers ?? [];
        // Only a lone energy skill is dropped. With just that one the list becomes empty and
        // UpdateView hides the part; with an energy skill and another one, both stay.
        return !EnergyManager.IsNeeded && skills is [var only] && savesEnergy.Contains(only.key) ? [] : skills;
    }

    /// <summary>
    /// Gives one line for each skill. An empty array gives "", by which UpdateView knows that there
    /// is nothing to show.
    /// </summary>
    internal static string Describe(UpgradeValueModifier[] skills, Area area) => string.Join('\n', skills.Select(skill => skill.GetDesc(area)));

    protected override void Cycle(bool forward) => Airship?.CycleBabyAnimals(forward);
}
