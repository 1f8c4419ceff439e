/*
 * Builds the trader's panel for the animal of the day and fills it from AOTDManager and
 * DailyEventManager. Build stores the parts that change in the fields of the given ui. Show writes
 * to those fields without testing them for null, so Build has to run first. A click on the button
 * leads to Meet, which closes the trader and starts the ride.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The part above the trader's goods that shows today's animal, where it runs, and how long it stays.</summary>
public sealed class AOTDManagerUI : Singleton<AOTDManagerUI>
{
    const float PictureSize = 300;

    public GameObject? go;
    public Text? title, animalName, place, task;
    public Film? film;

    static AOTDManager Day => AOTDManager.Instance;

    public static GameObject Build(AOTDManagerUI ui) => Kit.Panel("AnimalOfTheDay", Look.Banner, Hue.Teal).And<ReadsInOrder>().With(
        Film.Of("Animal", PictureSize, setup: static f => (f.Podium, f.TurnedDegrees) = (Hue.Teal, 212)).At(Left, 6, 0).Is(out ui.film),
        Kit.Flag("", Hue.Red, "Title").At(Top, 0, 14, 330, 44).Is(out ui.title),
        Kit.Text("Name", "", Theme.Title.At(38), Left).BestFit().Wide(Top, -50, 48, PictureSize + 10, 20).Is(out ui.animalName),
        Kit.Text("Place", "", Theme.Number.At(25), Left).BestFit().Wide(Top, -100, 34, PictureSize + 10, 20).Is(out ui.place),
        Kit.Text("Task", "", Theme.Number.At(24), TopLeft, wraps: true).BestFit().Wide(Top, -138, 88, PictureSize + 10, 20).Is(out ui.task),
        Marks.Clock(static () => DailyEventManager.Instance.GetTimeRemaining()).At(TopRight, -14, -12),
        Kit.Button("Meet", Hue.Green, "", icon: "play", style: Theme.Label.At(30)).Term("aotdGo").At(BottomLeft, PictureSize + 10, 20, 206, 74)
            .OnClick(ui, static u => u.Meet()).Is(out ui.go));

    public void Show()
    {
        var (animal, days) = (Day.Active, DailyEventManager.Instance);
        // If the player stays in the zoo when the day ends, the old animal stays too until he comes home from a ride.
        title!.Value = days.GetTimeRemaining() < 1 ? days.GetTimeRemainingAsString() : Texts.Get("aotdTitle");
        // With no active animal the film and the button are hidden, and the texts say that all are
        // safe.
        film!.Object.On = animal is not null;
        animalName!.Value = animal is null ? Texts.Get("aotdAllSafe") : animal.Name;
        place!.Value = animal is null ? "" : Texts.Get("area" + animal.area);
        task!.Value = animal is null ? Texts.Get("aotdAllSafeWhy") : Task(animal);
        // An animal can be shown without the button, for instance while a tutorial is running.
        go!.On = animal is not null && Day.IsAvailableForCapture(animal);
        if (animal is not null) film.Show(() => AnimalLook.Build(animal.genusName.Name, animal.id).And<ShowsOff>());
    }

    /// <summary>
    /// IsDone has to be tested first: after today's catch the animal is in the zoo, and the last
    /// line would already ask for a partner.
    /// </summary>
    static string Task(AnimalVariantMeta animal)
    {
        if (Day.IsDone) return Texts.Get("aotdFound");
        if (AnimalManager.Instance.IsAnimalLocked(animal.id, true)) return AnimalManager.Instance.GetAnimalUnlockedDesc(animal.id);
        return Texts.Get(ZooManager.Instance.HasAnimal(animal) ? "aotdFindPartner" : "aotdCatch");
    }

    public void Hide() { }

    void Meet()
    {
        // The animal is read again at the click, so the ride goes to the area of the one that is
        // active now.
        if (Day.Active is not { } animal) return;
        AudioGlobal.UIConfirm();
        UIController.Instance.HideTrader();
        GM.Instance.RideIn(animal.area);
    }
}
