/*
 * Sets up pictures of the progress page for different stages of the game, languages, window sizes
 * and scroll positions. Open prepares the zoo and the records, and on arrival runs Look, which
 * opens the menu, waits for its screen and then brings the list to rest at the wanted place.
 */
namespace Trovano;

/// <summary>The progress page, early and late in the game.</summary>
sealed class ProgressScenes : GameScenes
{
    [Scene] void Progress() => Open(9, 3);
    [Scene] void ProgressBelow() => Open(9, 3, scrolled: 0.55f);
    [Scene] void ProgressEarly() => Open(2, 1);
    [Scene] void ProgressGerman() => Open(9, 3, language: "de");
    [Scene] void ProgressArabic() => Open(9, 3, language: "ar");
    [Scene] void Progress3To4() => Open(9, 3, size: (960, 1280));
    [Scene] void Progress16To9() => Open(9, 3, size: (1600, 900));

    void Open(int airshipLevel, int skins, float scrolled = 0, string? language = null, (int, int)? size = null)
    {
        Language = language;
        OpenZoo(airshipLevel, skins);
        // Gives areas 1 to 3 the records 1413, 1022 and 631, so that the cards show different
        // numbers.
        for (int area = 1; area < 4; area++) LevelSpawner.Instance.bestDistances[area].Value = 1804 - area * 391;
        OnArrival(() => GM.Instance.Run(Look(scrolled)));
        (Size, Seconds) = (size ?? (720, 1280), 7);
    }

    static Steps Look(float scrolled)
    {
        UIController.Instance.InvokeAnimation(UIController.animTriggerMenu);
        yield return Waits.Until(static () => Scene.First<MenuScreen>() is not null);
        var menu = Scene.First<MenuScreen>()!;
        menu.ShowProgress();
        yield return Waits.NextFrame;
        var list = menu.progressRoot.GetInChildren<ScrollView>()!;
        // The first showing sets the list moving by itself, which would make the picture depend on
        // the moment it is taken.
        list.StopMovement();
        // Position 1 is the top, so a scrolled value of 0.55 becomes 0.45.
        list.VerticalPosition = 1 - scrolled;
    }
}
