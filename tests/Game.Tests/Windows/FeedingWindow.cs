/*
 * A small window that the window tests open under the name Test/FeedingWindow. Build lays out the
 * panel and stores the list and the counter in fields, which OnStart, Invite and Feed then use, so
 * these rely on Build having run.
 */
using static Engine.Anchor;

namespace Game.Tests.Windows;

/// <summary>An example of a feature's window, with a list, two buttons and a countdown.</summary>
sealed class FeedingWindow : WindowScreen
{
    /// <summary>
    /// The countdown subtracts whole seconds of game time: at 12.7 it shows the time for 90 - 12 =
    /// 78.
    /// </summary>
    const int DinnerSeconds = 90;

    GameObject guests = null!;
    Text fed = null!;
    int meals;

    [Template("Ostrix/Prefabs/UI/Test/FeedingWindow")]
    static GameObject Build() => Panel<FeedingWindow>("zoo", Hue.Green, 620, 800, static ui =>
    [
        CountdownText.Build(static () => DinnerSeconds - (int)Time.Now).At(Top, 0, -70, 300, 30),
        Kit.List("Guests", narrowest: Pages.NarrowestRow).Fill(40, 120, 40, 150).Is(out ui.guests),
        Kit.Text("Fed", "", Theme.Head).At(Bottom, 0, 130, 300, 40).Is(out ui.fed),
        Kit.Button("Feed", Hue.Green, "", "food").At(Bottom, -140, 36, 240, 88).OnClick(ui, static ui => ui.Feed()),
        Kit.Button("Later", Hue.Pale, "", "close").At(Bottom, 140, 36, 240, 88).OnClick(ui, static ui => ui.Close()),
    ], isWide: true);

    public override void OnStart() => Invite("zebra", "lion", "ostrich");

    /// <summary>
    /// Replaces the rows and does not add to them, so a caller passes the full list of guests.
    /// </summary>
    public void Invite(params string[] animals) => guests.Rows.Refill(animals.Select(static animal => Kit.ListRow(animal, animal, animal)));

    /// <summary>
    /// Counts first and shows then, so the first press gives 1. Until then the text is empty.
    /// </summary>
    void Feed() => fed.Value = $"{++meals}";
}
