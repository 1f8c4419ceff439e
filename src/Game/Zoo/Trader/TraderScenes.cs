/*
 * Sets up the trader for display in several states. The wagon scenes and Hello go through Visit,
 * which chooses the language, opens the zoo and acts on arrival. Endangered does not open the zoo:
 * it lays out the variants marked usedInAOTD in a grid of its own.
 */
namespace Trovano;

/// <summary>The trader's screen with his three animals and the animal of the day.</summary>
sealed class TraderScenes : GameScenes
{
    [Scene] void Wagon() => Visit("en");
    [Scene] void WagonGerman() => Visit("de");
    [Scene] void WagonArabic() => Visit("ar");
    [Scene] void Hello() => Visit("en", static () => TraderManagerUI.Instance.ShowPopup());

    /// <summary>All animals that can be the animal of the day.</summary>
    [Scene] void Endangered()
    {
        const int columns = 4;
        const float wide = 225, high = 250;
        var sheet = Kit.Panel("Sheet", Look.Plain).Tinted(Colour.Hex("bfe8f4")).Everywhere();
        var root = Kit.Box("Endangered").Fill().With(sheet);
        Show(new GameObject("book").And<AnimalManager>());
        AnimalVariantMeta[] rare =
            [.. AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta).Where(static variant => variant.usedInAOTD)];
        for (int i = 0; i < rare.Length; i++)
        {
            // A local for each turn, because the film's builder captures it. A captured i would be
            // shared by all builders and could have moved on before they run.
            var animal = rare[i];
            // Four columns of 225 fill the width of 900. Index 5 gives column 1 and row 1, so 225
            // and -270.
            root.With(Film.Of(animal.id, wide, () => AnimalLook.Build(animal.genusName.Name, animal.id), static f => (f.TurnedDegrees, f.Pixels) = (212, 300))
                .At(Anchor.TopLeft, i % columns * wide, -20 - i / columns * high));
        }
        Show(root);
        Size = (900, 1280);
    }

    void Visit(string language, Action? then = null)
    {
        Texts.Language = language;
        OpenZoo(9, skins: 1);
        OnArrival(then ?? (static () =>
        {
            DailyEventManager.Instance.OnTimeElapsed();
            UIController.Instance.ShowTrader();
        }));
        Seconds = 10;
    }
}
