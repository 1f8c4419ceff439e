/*
 * Shows a grid of clan emblems and gives the id of the touched one to the caller's callback, then
 * closes. Build leaves the grid empty; Show fills it and colours the cell of the emblem chosen so
 * far.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with all clan emblems.</summary>
public sealed class ClanChangeAvatarUI : WindowScreen
{
    const int Emblems = 24;

    /// <summary>
    /// D4 pads each number to four digits, so the ids run from clanavatar0001 to clanavatar0024.
    /// </summary>
    static readonly string[] avatarIdList = [.. Enumerable.Range(1, Emblems).Select(static number => $"clanavatar{number:D4}")];

    GameObject cells = null!;

    /// <summary>A random emblem for a new clan.</summary>
    internal static string Any => avatarIdList[World.Dice.Range(0, Emblems)];

    [Template("Ostrix/Prefabs/UI/Clan/ClanChangeAvatarUI")]
    static GameObject Build() => Panel<ClanChangeAvatarUI>("clanEmblem", Hue.Blue, 640, 960, static ui =>
    [
        Kit.Grid("Cells", 4, 132, 12).Fill(28, 70, 28, 24).Is(out ui.cells),
    ]);

    public void Show(string chosen, Action<string> choose) => cells.Refill(avatarIdList.Select(id =>
    {
        var cell = Kit.Panel(id, Look.Card, id == chosen ? Hue.Gold : null, 24).And<PressedSmaller>().With(Kit.Icon("Icon", id, 112).At(Centre));
        return cell.OnClick(() =>
        {
            choose(id);
            Close();
        });
    }));
}
