/*
 * Stages the wardrobe in several window sizes and languages. Each scene goes through Open, which
 * prepares a zoo and gives a guest a plan of two steps. The first unlocks the hats, shows the
 * wardrobe and selects the tab, and the second moves the tab's row to the chosen entry.
 */
using Tab = Trovano.CharacterEquipmentUIBase.UIType;

namespace Trovano;

/// <summary>The wardrobe's tabs in the shapes of all windows.</summary>
sealed class WardrobeScenes : Scenes
{
    static readonly string[] owned = ["cowboy", "beanie", "propeller", "mushroom", "pineapple", "dragonhood", "headphones", "flowercrown", "wizard"];

    static LassoSelectUI Tabs => UIController.Instance.characterEquipmentSettingUI!.tabs;

    [Scene] void Hats() => Open(Tab.Hat, "dragonhood");
    [Scene] void HatsSquarish() => Open(Tab.Hat, "wizard", size: (960, 1280));
    [Scene] void HatsWide() => Open(Tab.Hat, "flowercrown", size: (1600, 900));
    [Scene] void HatsGerman() => Open(Tab.Hat, "propeller", language: "de");
    [Scene] void HatsArabic() => Open(Tab.Hat, "mushroom", language: "ar");
    /// <summary>
    /// This hat is not among those that Open unlocks.
    /// </summary>
    [Scene] void MissingHat() => Open(Tab.Hat, "viking");

    [Scene] void Looks() => Open(Tab.Character);
    [Scene] void LooksSquarish() => Open(Tab.Character, size: (960, 1280));
    [Scene] void LooksWide() => Open(Tab.Character, size: (1600, 900));
    [Scene] void LooksGerman() => Open(Tab.Character, language: "de");
    [Scene] void LooksArabic() => Open(Tab.Character, language: "ar");

    void Open(Tab tab, string chosen = "", string language = "en", (int, int)? size = null)
    {
        Camera.Object.On = false;
        Texts.Language = language;
        ReadyZoo.Open(5, 1);
        Show(new GameObject("guest").And<ZooGuest>(g => g.plan =
        [
            (2, () =>
            {
                foreach (string hat in owned) HatManager.Instance.UnlockHat(hat);
                UIController.Instance.ShowHatSelection();
                // Showing the wardrobe selects the lasso tab, so the scene's own tab has to be
                // selected afterwards.
                Tabs.SelectUI(tab);
            }),
            (0.5f, () => Choose(chosen)),
        ]));
        (Size, Seconds) = (size ?? (720, 1280), 12);
    }

    static void Choose(string id)
    {
        // FindIndex gives -1 for an id that no cell has, and the pattern accepts only 0 and above.
        // An unknown id, or a tab without a row, therefore changes nothing.
        if (Tabs.Current.Object.GetInChildren<WardrobeRow>() is { } row && row.Cells.ToList().FindIndex(cell => cell.Id == id) is >= 0 and var place) row.GoTo(place);
    }
}
