/*
 * Shows the current pet in a film above a drawer with today's metres, its skills and the cards of
 * all pets. RefreshView draws everything through ShowPet, ShowLimit and ShowList, once at the
 * start and again when another pet is chosen. Smaller news redraws only what it touches, so the
 * pet in the film stays and can play its animation. OnCreate connects the events to these methods.
 * The film's builder sets animalContainer, through which clicks and news reach the pet.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The main page of the pets, with the one that is growing now, and all others in a list.</summary>
public sealed class EvolutionMainUI : EvolutionPageUI
{
    /// <summary>
    /// The Ready button takes its place from this height too: its lower edge is at 516, so it
    /// overlaps the top of the drawer by 16.
    /// </summary>
    const float DrawerHeight = 532, Margin = 26;

    Film film = null!;
    GameObject who = null!, skillObject = null!, container = null!, limitExt = null!,
        limitButtonAdd = null!, ready = null!, idleLight = null!, openLight = null!, growLight = null!;
    Text name = null!, limitTxt = null!, limitExtTxt = null!;
    PetBadge badge = null!;
    Bar progress = null!, limitBar = null!;
    EvolutionStatusUI status = null!;
    EvolutionSkillUI[] skillList = [];
    /// <summary>
    /// Null until the film has run its builder, so calls to it go through Live and do nothing
    /// without a pet.
    /// </summary>
    EvolutionUpgradeContainer? animalContainer;

    [Template("Ostrix/Prefabs/UI/EvolutionMainUI")]
    static GameObject Build() => Stage<EvolutionMainUI>(Hue.Teal, [], 800, static ui =>
    [
        Kit.Panel("GrowLight", Look.Rays, Hue.Gold).At(Bottom, 0, 390, 980, 980).And<Entrance>().Hidden().Is(out ui.growLight),
        Kit.Panel("IdleLight", Look.Rays).At(Bottom, 0, 440, 760, 760).And<Entrance>().Hidden().Is(out ui.idleLight),
        Film.Of("Pet", 570, setup: static f => (f.Podium, f.TurnedDegrees, f.Metres) = (Hue.Green, 206, 1)).Is(out ui.film).At(Bottom, 0, 528)
            .OnClick(ui, static u => u.OnAnimalClick())
            .Set<Film>(static f => f.TakesTouches = true),
        Kit.Box("OpenLight").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (70, 320)).Hidden().Is(out ui.openLight),
        Kit.Panel("Who", Look.Glass, radius: 36).At(TopLeft, 20, -96, 350, 100).Outermost().OnClick(ui, static u => u.ShowInfo()).And<ReadsInOrder>().Is(out ui.who).With(
            PetBadge.Build(70).At(Left, 14, 0).Is(out ui.badge),
            Kit.Text("Name", "", Theme.Head.At(32).In(Colour.White), Left).At(TopLeft, 100, -12, 220, 40).Is(out ui.name),
            Kit.Bar("Bar", 0, Hue.Gold).At(BottomLeft, 100, 18, 220, 24).Is(out ui.progress)),
        EvolutionStatusUI.Build().At(TopRight, -18, -110).Outermost().Is(out ui.status),
        Kit.RoundButton("About", Hue.Blue, "info", 72).At(TopRight, -18, -180).Outermost().OnClick(ui, static _ => Pets.ui.ShowDescUI()),
    ], static ui => Pages.Drawer(DrawerHeight,
        Kit.Panel("Today", Look.Well, radius: 24).Wide(Top, -30, 84, Margin, Margin).And<ReadsInOrder>().With(
            Kit.Text("Label", "", Theme.Body.At(21), Left).Term("petToday").At(TopLeft, 22, -10, 330, 28),
            Kit.Row("Extra", 8, Right).At(TopRight, -92, -7, 250, 32).Is(out ui.limitExt).With(
                Kit.Text("More", "", Theme.Head.At(21).In(Hue.Green.Bottom), Right).Sized(140, 28).Is(out ui.limitExtTxt),
                Marks.Wait(static () => EventTimer.Instance.GetSecondsTillNextDay(EvolutionManager.EVOLUTION_TIMER))),
            Kit.Bar("Bar", 0, Hue.Green).Wide(Bottom, 12, 30, 20, 92).Is(out ui.limitBar),
            Kit.Text("Value", "", Theme.Number.At(21)).Wide(Bottom, 12, 30, 20, 92).Is(out ui.limitTxt),
            Kit.RoundButton("Add", Hue.Green, "plus", 62).Spends().At(Right, -14, 0).OnClick(ui, static u => u.BuyLimit()).Is(out ui.limitButtonAdd)),
        Kit.Row("Skills", 12).Wide(Top, -126, 92, Margin, Margin).Is(out ui.skillObject).With(EvolutionSkillUI.Build(), EvolutionSkillUI.Build()),
        Kit.Grid("Pets", 3, 132, 12).Wide(Top, -230, 0, Margin, Margin).And<FitSize>().Is(out ui.container),
        Kit.Button("Ready", Hue.Gold, "", icon: "star", style: Theme.Big.At(36)).Main().Term("petReady").At(Bottom, 0, DrawerHeight - 16, 340, 86)
            .OnClick(ui, static u => u.ShowInfo()).Is(out ui.ready).Hidden())).With(
                DiamondCounterUI.Build(DiamondCounterUI.AddCap).At(TopLeft, 28, -24).Outermost());

    public override void OnStart()
    {
        // Has to come before RefreshView, since ShowState reads entries 0 and 1. Hidden ones are
        // included, because the row is off while there is no pet.
        skillList = [.. skillObject.All<EvolutionSkillUI>(hidden: true)];
        RefreshView();
    }

    public override void OnCreate()
    {
        // A change of the daily data touches only the limit. The film is rebuilt only when the
        // current pet is another one.
        OstrixEventManager.Instance.Register(EvolutionManager.EVENT_EVO_DATA_CHANGED, this, _ => ShowLimit());
        OstrixEventManager.Instance.Register(EvolutionManager.EVENT_EVO_ANIMAL_CHANGED, this, _ => RefreshView());
        Hear(EvolutionManager.EVENT_EVO_ANIMAL_EVOLVED, OnEvolved);
        Hear(EvolutionManager.EVENT_EVO_ANIMAL_PROPERTY_CHANGED, OnChanged);
    }

    public void RefreshView()
    {
        ShowPet();
        ShowLimit();
        ShowList();
    }

    static AnimalVariantMeta? Current => AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)?.GetVariant(Pets.CurrentAnimalId);

    void ShowPet()
    {
        if (Current is { } pet)
        {
            // The film gets a builder, not a finished pet, and animalContainer is set inside it,
            // so the field belongs to the pet that was built last. The three lights are part of
            // the page and are lent to the container for its effects.
            film.Show(() =>
            {
                animalContainer = EvolutionUpgradeContainer.Of(pet);
                (animalContainer.vfxEggIdle, animalContainer.vfxEggImpact, animalContainer.vfxAnimalUp) = (idleLight, openLight, growLight);
                return animalContainer.Object;
            });
        }
        ShowState();
    }

    /// <summary>
    /// Redraws what depends on the pet's data but leaves the film alone, so it can be called during
    /// an animation.
    /// </summary>
    void ShowState()
    {
        var pet = Pets.GetCurrentAnimalData();
        who.On = pet is not null;
        status.Init(pet);
        ready.On = pet is { IsReady: true };
        skillObject.On = pet is not null;
        // There is nothing to add for a fully grown pet, and a player without adverts isn't
        // offered it.
        limitButtonAdd.On = !IsWithoutAds && pet is { IsMaxLevel: false };
        // The parts above are set even without a pet, so that they get hidden. From here on both
        // the data and the variant are needed.
        if (pet is null || Current is not { } variant) return;
        name.Value = Texts.Get($"Animal/{variant.id}Name");
        badge.Show(pet.Level);
        progress.Part = pet.Progress;
        // No next skill is passed, so the flag with the coming percentage stays hidden here.
        skillList[0].Init(pet.GetSkill(0), unlockLevel: 1);
        skillList[1].Init(pet.GetSkill(1), unlockLevel: 3);
    }

    void ShowLimit()
    {
        var data = Pets.data;
        // The text counts against the default limit, the bar against the raised one. With 61,300
        // metres, a default of 50,000 and a limit of 70,000 it reads 61,300/50,000 with (+20,000)
        // beside it, and the bar stands at about 0.88.
        limitTxt.Value = $"{data.DailyMissionValue:N0}/{data.missionLimitDefault:N0}";
        // Without the cast this would be a division of whole numbers, and the bar would stay empty
        // until the limit is reached.
        limitBar.Part = Math.Clamp((float)data.DailyMissionValue / data.DailyMissionLimit, 0, 1);
        int more = data.DailyMissionLimit - data.missionLimitDefault;
        limitExt.On = more > 0;
        limitExtTxt.Value = $"(+{more:N0})";
    }

    void ShowList() => container.Refill(AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.animalVariantsMeta.Select(PetCard.Build));

    void OnEvolved(string pet)
    {
        bool isCurrent = pet == Pets.CurrentAnimalId;
        if (isCurrent)
        {
            // Not RefreshView, which would have the film build the pet anew; the container has to
            // live on to play its change.
            ShowState();
            AudioGlobal.UINewAnimalCollected();
            animalContainer.Live?.Evolve();
        }
        ShowList();
        // The current pet gets 3 instead of 1, which leaves room for its animation on this page.
        // Level 1 means that it has just hatched, and only then is the UI hidden.
        Pets.DelayShowEnclouse(isCurrent ? 3 : 1, pet, hideUI: Pets.data.GetAnimalEvolutionData(pet)?.Level == 1);
    }

    void OnChanged(string pet)
    {
        // Comes before the check, because the cards show all pets, also those that are not
        // current.
        ShowList();
        if (pet != Pets.CurrentAnimalId) return;
        ShowState();
        animalContainer.Live?.DoSomething();
    }

    void OnAnimalClick()
    {
        AudioGlobal.SelectAnimal();
        animalContainer.Live?.DoSomething();
    }

    void ShowInfo()
    {
        // Without a current variant a click does nothing.
        if (Current is { } pet) Pets.ui.ShowInfoUI(pet);
    }

    static void Tell(string what) => Report.Event(ThinkingDataEvolutionConstants.EVENT_PETTING, (ThinkingDataEvolutionConstants.PK_ADD_CAP, what));

    void BuyLimit()
    {
        Pets.ui.ShowLimitUI();
        // Reports the click alone; a purchase is reported by the limit window, so the two can be
        // told apart.
        Tell(ThinkingDataEvolutionConstants.PV_CLICK);
    }
}
