namespace Trovano;

/// <summary>The window round an event's page, with a close button and the back key. It closes like any window when the player leaves the zoo.</summary>
public sealed class SpecialEventWindow : WindowScreen
{
    internal static GameObject Page<T>(string title, Hue hue, Purse[] purses, Parts<T> parts,
        Func<T, GameObject>? footer = null, bool grows = false, bool isWide = false) where T : SpecialEventPageUI, new()
    {
        T page = null!;
        return Book<SpecialEventWindow>(title, hue, purses, window => parts(page = window.Object.Add<T>()),
            footer is null ? null : _ => footer(page), grows, isWide);
    }

    internal static GameObject Small<T>(string title, Hue hue, float width, float height, Parts<T> parts) where T : SpecialEventPageUI, new() =>
        Panel<SpecialEventWindow>(title, hue, width, height, window => parts(window.Object.Add<T>()));
}
