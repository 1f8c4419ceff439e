/*
 * Builds and fills the inspector's tab for the adult animal that is selected on the airship.
 * OnTabPressed selects an adult of the open pen, and UpdateView reads that selection and writes
 * the head, the story, the picture and the large button. The photo comes through a callback, so
 * ShowPicture first runs without one and again when the cache answers. The selection is kept by
 * the airship, so ShowPicture and ShowSkills read it again instead of relying on the animal seen
 * earlier.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab about one animal: its name, its story, and the picture that the player took when he caught it.</summary>
public sealed class InfoViewAnimal : InfoViewBase
{
    const float Beside = 190, PictureSize = 144, CameraSize = 104;

    public Image? polaroid;
    Film living = null!;
    GameObject? skills;
    public Text? selfieInstructionText, animalNameText, animalDescText, animalRarityText;

    public static InfoViewAnimal Build()
    {
        var root = Kit.Box("AnimalView").And<ReadsInOrder>();
        var view = root.Add<InfoViewAnimal>(static v => v.viewType = InfoViewType.Animal);
        // Arguments are evaluated from left to right, so the story's Text is already stored when
        // InfoViewEpicAnimal.Build receives it as the last one. Moving that call above the story
        // would pass null.
        root.With(
            Kit.Panel("Polaroid", Look.Card, radius: 8).At(Left, 2, 0, 168, 190).With(
                Kit.Icon("Picture", "camera", PictureSize).At(Top, 0, -8).Is(out view.polaroid),
                Film.Of("Living", PictureSize + 20, setup: static f => f.TurnedDegrees = 212).At(Centre).Is(out view.living).Hidden(),
                Kit.Text("Hint", "", Theme.Tiny, wraps: true).Term("selfieInstruction").At(Bottom, 0, 8, 152, 72).Is(out view.selfieInstructionText)),
            Kit.Row("Line", 16, Left).Wide(Top, 0, 42, Beside + 4, 0).With(
                Kit.Text("Name", "", Theme.Head.At(32), Left).And<FitSize>(static f => f.Width = true).Is(out view.animalNameText),
                Kit.Text("Rarity", "", Theme.Number.At(26), Left).And<FitSize>(static f => f.Width = true).Is(out view.animalRarityText)),
            Kit.Panel("Well", Look.Well).Fill(Beside - 4, 50, 0, 0).With(
                Kit.Text("Story", "", Theme.Body.At(26), wraps: true).Fill(16, 6, 16, 6).Is(out view.animalDescText)),
            Kit.RoundButton("Skills", Hue.Violet, "star", 72).At(BottomRight, 6, -2).OnClick(view, static v => v.ShowSkills()).Hidden().Is(out view.skills),
            InfoViewEpicAnimal.Build(view.animalDescText).At(BottomRight, 6, -2));
        return view;
    }

    public override void OnTabPressed()
    {
        if (Pen is not { animalList: { Count: > 0 } animals }) return;
        // When a baby was selected, the adult of the same variant is picked, else the first one:
        // with a baby "b" and the adults "a" and "b", the second. The check above leaves at least
        // one animal in the list, so animals[0] exists.
        string? baby = Airship!.selectedBabyAnimal?.animalVariantMeta?.id;
        Airship.SelectAdultAnimal((animals.Find(a => a.animalVariantMeta?.id == baby) ?? animals[0]).zooAnimal);
    }

    public override void UpdateView()
    {
        if (Airship?.selectedAdultAnimal is not { Alive: true } selected)
        {
            Log.Warning("Shouldn't be showing animal view without a selected animal");
            return;
        }
        if (selected.Get<Animal>() is not { } animal)
        {
            Log.Warning("Selected zoo animal doesn't have animal component");
            return;
        }
        if (animal.animalVariantMeta is not { baseAnimalMeta: { } species } variant) return;
        cycleButtons?.On = Zoo.Tamed(species.genusName) > 1;
        // Play is offered only when this animal itself is the chosen start. If the whole pen is
        // the chosen start, isChosen is false and the button offers Ride, even for the starting
        // animal.
        bool isChosen = Zoo.IsAnimalStartingAnimal(animal) && Pen is { } pen && !Zoo.IsEnclosureStartingEnclosure(pen);
        Viewer?.SwitchActionButton(isChosen ? ActionButtonType.Play : ActionButtonType.Ride);
        title?.Value = TitleOf(variant);
        string given = Zoo.GetAnimalName(variant.id);
        animalNameText?.Value = given;
        animalNameText?.Object.On = given != "";
        animalDescText?.Value = variant.Flavour;
        AnimalCaptureController.Instance.SetAnimalRarityText(variant.animalVariantRarity, animalRarityText);
        ShowFace(variant);
        // Clears the photo of the animal shown before, so that it doesn't stay while the cache
        // looks for this one's.
        ShowPicture(variant, null);
        AnimalCaptureCache.RefreshAnimalCaptureImage(variant, taken => ShowPicture(taken, AnimalCaptureCache.Instance.GetSpriteByKey(taken)));
        UpdateAnimalCount(species);
        bool isGuest = SheetOf(animal) is not null;
        skills?.On = isGuest;
        // The skills button, 72 wide, stands over the lower corner of the story, so a guest's text
        // keeps 76 free on that side.
        LeaveRoom(animalDescText, isGuest ? 76 : 16);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_EPIC_ANIMAL_INFO_UI, new OstrixAny<Animal?>(animal));
    }

    /// <summary>Moves the story away from the button beside it, which stands on the left in Arabic.</summary>
    internal static void LeaveRoom(Text? story, float room) =>
        story?.Object.Fill(Texts.RightToLeft ? room : 16, 6, Texts.RightToLeft ? 16 : room, 6);

    /// <summary>The skills of a guest of honour; null for all other animals.</summary>
    static AnimalPropertyData? SheetOf(Animal? animal) =>
        VipManager.Instance.animalPropertyController.GetAnimalPropertyData(animal?.animalVariantMeta?.id ?? "");

    void ShowSkills()
    {
        // The sheet is looked up at the press, so it belongs to the animal selected at that
        // moment; without a sheet nothing opens.
        if (SheetOf(Airship?.selectedAdultAnimal?.Get<Animal>()) is { } sheet) VipManager.Instance.vipUIMgr.ShowSkills(sheet);
    }

    protected override void Cycle(bool forward) => Airship?.CycleAnimals(forward);

    /// <summary>The animal's name. For one that is only lent, also the number of days that are left.</summary>
    static string TitleOf(AnimalVariantMetaBase variant)
    {
        string name = variant.Name;
        // An owned animal counts as 0 seconds and gets its plain name. Otherwise the longer of
        // trial and subscription counts, rounded up to whole days: 129600 seconds are 1.5 days and
        // are told as 2.
        var left = TimeSpan.FromSeconds(Zoo.AnimalCount(variant) > 0 ? 0
            : Math.Max(TryManager.Instance.GetTimeLeft(variant.id), SubscribeManager.Instance.SecondsOf(variant.id)));
        return left > TimeSpan.Zero ? Texts.Format("TrialAnyDesc", Math.Ceiling(left.TotalDays), name) : name;
    }

    /// <summary>Shows the player's photo of the animal, or tells how to take one. Animals that cannot be caught are shown alive.</summary>
    void ShowPicture(AnimalVariantMetaBase of, Sprite? picture)
    {
        // The picture may arrive when the player already looks at another animal.
        if (!Object.Alive || Airship?.selectedAdultAnimal?.Get<Animal>()?.animalVariantMeta?.id != of.id) return;
        // There are three cases. A photo hides the film and the hint. Without a photo, a group
        // species shows the film in place of the picture, and any other species shows the camera,
        // smaller than a photo, together with the hint.
        bool isAlive = picture is null && of.genusName.IsGroup;
        (living.Object.On, polaroid!.Object.On) = (isAlive, !isAlive);
        if (isAlive) living.Show(() => AnimalLook.Build(AnimalTemplates.SpeciesOf(of.id) ?? of.genusName.Name, of.id));
        polaroid.Sprite = picture ?? Resources.Load<Sprite>("Ostrix/Textures/camera");
        polaroid.Object.Sized(picture is null ? CameraSize : PictureSize, picture is null ? CameraSize : PictureSize);
        selfieInstructionText?.Object.On = picture is null && !isAlive;
    }
}
