/*
 * Shows the data of one pet and lets the player feed, upgrade, evolve or choose it. Init has to
 * follow the opening, because it sets the variant and the data that everything else reads.
 * RefreshView draws the whole page from that data, and runs again when an event names this pet.
 * The buttons change the data first and then redraw or close the page, while ShowButtons decides
 * which of them can be seen and used.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of one pet: its stars, its skills, and what the player can do for it.</summary>
public sealed class EvolutionInfoUI : EvolutionPageUI
{
    const int MostStars = 3;

    Image animalIcon = null!;
    Text levelTxt = null!, progressTxt = null!;
    PetBadge badge = null!;
    Bar progressBar = null!;
    EvolutionStatusUI status = null!;
    GameObject title = null!, stars = null!, skillRow = null!, btnFeed = null!, btnUpgrade = null!, btnEvolve = null!, btnUse = null!;
    AnimalVariantMeta animalVariantMeta = null!;
    AnimalEvolutionData animalData = null!;

    [Template("Ostrix/Prefabs/UI/EvolutionInfoUI")]
    static GameObject Build() => Panel<EvolutionInfoUI>("homePet", Hue.Teal, 620, 860, static ui =>
    [
        Kit.Panel("Ground", Look.Picture, Hue.Blue).At(TopLeft, 36, -78, 220, 220).With(Kit.Icon("Pet", "egg", 210).At(Centre, 0, 2).Is(out ui.animalIcon)),
        PetBadge.Build(62).At(TopLeft, 24, -66).Is(out ui.badge),
        Kit.Text("Name", "", Theme.Head.At(40), Left).BestFit().At(TopLeft, 280, -78, 300, 52).Is(out ui.title),
        Kit.Text("Level", "", Theme.Body.At(25), Left).At(TopLeft, 282, -128, 300, 34).Is(out ui.levelTxt),
        Kit.Row("Stars", 4).At(TopLeft, 276, -166, 300, 64).Is(out ui.stars)
            .With([.. Enumerable.Range(0, MostStars).Select(static i => Kit.Icon($"{i}", "starEmpty", 60))]),
        EvolutionStatusUI.Build().At(TopLeft, 288, -238).Is(out ui.status),
        Kit.Bar("Progress", 0, Hue.Gold).Wide(Top, -322, 42, 36, 36).Is(out ui.progressBar),
        Kit.Text("Metres", "", Theme.Number.At(25)).Wide(Top, -322, 42, 36, 36).Is(out ui.progressTxt),
        Kit.Column("Skills", 12).Wide(Top, -386, 190, 36, 36).Is(out ui.skillRow).With(
            EvolutionSkillUI.Build().Sized(0, 88),
            EvolutionSkillUI.Build().Sized(0, 88)),
        Kit.Row("Buttons", 16).Wide(Bottom, 132, 90, 36, 36).With(
            Kit.Button("Feed", Hue.Blue, "", icon: "bowl").Term("petFeed").OnClick(ui, static u => u.BtnFeed()).Is(out ui.btnFeed),
            Kit.Button("Use", Hue.Blue, "", icon: "heart").Term("petUse").OnClick(ui, static u => u.BtnUse()).Is(out ui.btnUse)),
        Kit.Box("Main").Wide(Bottom, 30, 92, 36, 36).With(
            Kit.Button("Upgrade", Hue.Green, "", icon: "star").Spends().Term("petStar").Fill().OnClick(ui, static u => u.BtnUpgrade()).Is(out ui.btnUpgrade),
            Kit.Button("Evolve", Hue.Gold, "", icon: "up").Term("petEvolve").Fill().OnClick(ui, static u => u.BtnEvolve()).Is(out ui.btnEvolve)),
    ]);

    public override void OnCreate()
    {
        Hear(EvolutionManager.EVENT_EVO_ANIMAL_EVOLVED, OnNews);
        Hear(EvolutionManager.EVENT_EVO_ANIMAL_PROPERTY_CHANGED, OnNews);
    }

    /// <summary>
    /// News about other pets is ignored, since nothing on this page depends on them.
    /// </summary>
    void OnNews(string pet)
    {
        if (pet == animalVariantMeta.id) RefreshView();
    }

    /// <summary>
    /// The data object is looked up once and kept, so each later refresh reads its present values.
    /// </summary>
    public void Init(AnimalVariantMeta pet)
    {
        (animalVariantMeta, animalData) = (pet, Pets.data.GetAnimalEvolutionData(pet.id)!);
        RefreshView();
    }

    void RefreshView()
    {
        var pet = animalData;
        RewardManager.Instance.SetIconSprite(animalIcon, pet.animalId, RewardType.Animal);
        title.Get<Text>()!.Value = Texts.Get($"Animal/{pet.animalId}Name");
        badge.Show(pet.Level);
        levelTxt.Value = pet.Level < 1 ? Texts.Get("evolution_no_hatching") : $"{Texts.Get("evolution_level")} {pet.Level}";
        for (int i = 0; i < MostStars; i++)
        {
            // Stars that the pet can't have at this level are hidden, not shown empty. With a
            // maximum of 2 and one star earned, the row is one full star, one empty star and
            // nothing third.
            stars.Child(i).On = i < pet.GetMaxStars();
            stars.Child(i).Get<Image>()!.Sprite = i < pet.Star ? "star" : "starEmpty";
        }
        status.Init(pet);
        progressBar.Part = pet.Progress;
        int target = pet.GetNextStarTarget();
        // The metres can pass the target while the star is not yet taken, so they are capped:
        // 9,500 of 9,000 reads 9,000/9,000.
        progressTxt.Value = pet.IsMaxLevel ? Texts.Get("petGrown") : $"{Math.Min(pet.MissionProgress, target):N0}/{target:N0}";
        // The unlock level is only used for the text of a skill that is still null. The next skill
        // adds the green flag with the coming percentage.
        skillRow.Child(0).Get<EvolutionSkillUI>()!.Init(pet.GetSkill(0), unlockLevel: 1, pet.GetNextSkill(0));
        skillRow.Child(1).Get<EvolutionSkillUI>()!.Init(pet.GetSkill(1), unlockLevel: 3, pet.GetNextSkill(1));
        ShowButtons();
    }

    void ShowButtons()
    {
        var pet = animalData;
        btnFeed.On = pet.Level > 0;
        // Upgrade and Evolve fill the same box, so at most one may be on. Missing stars come
        // first, then the next stage; a fully grown pet with all its stars shows neither.
        btnUpgrade.On = pet.Star < pet.GetMaxStars();
        btnEvolve.On = !btnUpgrade.On && !pet.IsMaxLevel;
        btnEvolve.Label.Term = pet.Level < 1 ? "petHatch" : "petEvolve";
        // Being visible is not enough: a button stays grey until the data says that the step can
        // be taken.
        Allow(btnUpgrade, pet.Upgradable, Hue.Green);
        Allow(btnEvolve, pet.Evolvable, Hue.Gold);
        bool isRaised = Pets.CurrentAnimalId == pet.animalId;
        btnUse.Label.Term = isRaised ? "petUsed" : "petUse";
        Allow(btnUse, !isRaised, Hue.Blue);
    }

    void BtnFeed() => Pets.ui.ShowFeedUI(animalData.animalId);

    void BtnUpgrade()
    {
        // With ignoreLimit false the data may refuse. Then there is no sound, no redraw and no
        // report.
        if (!animalData.Upgrade(ignoreLimit: false)) return;
        AudioGlobal.UIMissionCompleteTick();
        RefreshView();
        Tell();
    }

    void BtnEvolve()
    {
        if (!animalData.Evolve(ignoreLimit: false)) return;
        // Close comes after Evolve, so that its check sees the new level: a pet that has just
        // become fully grown brings the next egg at once.
        Close();
        Tell();
    }

    void BtnUse()
    {
        AudioGlobal.UIConfirm();
        Pets.CurrentAnimalId = animalData.animalId;
        // The choice of pet shows only on the buttons, so the rest needn't be redrawn.
        ShowButtons();
    }

    /// <summary>
    /// Call it after the change, because it reports the level and star that the pet has now, such
    /// as petfox_2_1.
    /// </summary>
    void Tell() => Report.Event(ThinkingDataEvolutionConstants.EVENT_PETTING,
        (ThinkingDataEvolutionConstants.PK_EVOLUTION, $"{animalData.animalId}_{animalData.Level}_{animalData.Star}"));

    /// <summary>If this pet is fully grown, the player gets the next egg.</summary>
    public override void Close()
    {
        // Without the check of IsClosing, a second call during closing would ask for an egg again.
        // The pattern also covers a page closed before Init, when there is no data yet.
        if (!IsClosing && animalData is { IsMaxLevel: true }) Pets.CheckFreeAnimal();
        base.Close();
    }
}
