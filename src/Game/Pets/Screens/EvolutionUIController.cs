/*
 * Holds the windows of the pet pages and hands the chosen pet to a page once its window is open.
 * The Show methods that take a pet pass it on through Init, which is skipped when Open returns no
 * page. HideAll closes whatever is open, and AddHomeButton registers the button that leads to the
 * main page.
 */
namespace Trovano;

/// <summary>Opens and closes the pages of the pets.</summary>
public sealed class EvolutionUIController
{
    /// <summary>The colours of a pet's levels. Higher levels use the first one.</summary>
    static readonly Hue[] levelColors = [Hue.Pale, Hue.Green, Hue.Blue, Hue.Violet, Hue.Gold];

    readonly GameWindow menu = new("EvolutionMainUI"), reward = new("EvolutionRewardUI"), info = new("EvolutionInfoUI"),
        feed = new("EvolutionFeedUI"), limit = new("EvolutionLimitUI"), desc = new("EvolutionDescUI"), buy = new("BuyDiamondUI");

    /// <summary>
    /// Level 4 is the last with its own colour, gold; 5 or -1 finds no element and falls back to
    /// the pale one.
    /// </summary>
    public static Hue ColourOf(int level) => levelColors.ElementAtOrDefault(level) ?? levelColors[0];

    public EvolutionMainUI? ShowMenuUI()
    {
        // Read before Open can change it, so that only a page that was already open is refreshed.
        bool isOpen = menu.IsOpen;
        var page = menu.Open<EvolutionMainUI>();
        if (isOpen) page?.RefreshView();
        return page;
    }

    public void ShowRewardUI(string animalId) => reward.Open<EvolutionRewardUI>()?.Init(animalId);
    public void ShowInfoUI(AnimalVariantMeta pet) => info.Open<EvolutionInfoUI>()?.Init(pet);
    public void ShowFeedUI(string animalId) => feed.Open<EvolutionFeedUI>()?.Init(animalId);
    public void ShowLimitUI() => limit.Open();
    public void ShowDescUI() => desc.Open();
    public void ShowBuyUI() => buy.Open();

    public void HideAll()
    {
        foreach (var page in (ReadOnlySpan<GameWindow>)[menu, reward, info, feed, limit, desc, buy])
            if (page.IsOpen) page.Close();
    }

    public void AddHomeButton() => HomeButtons.Add(new("Pet", HomePlace.HubBoard, 1, "bowl")
    {
        Activity = ActivityType.Evolution,
        Shown = static () => EvolutionManager.Instance.IsOpenEvoSystem(),
        Progress = static () => EvolutionManager.Instance.GetCurrentAnimalData()?.Progress ?? 0,
        ToTake = static () => EvolutionManager.Instance.GetCurrentAnimalData() is { IsReady: true } ? 1 : 0,
        Click = () => ShowMenuUI(),
    });
}
