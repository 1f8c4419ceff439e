/*
 * Presents a pass and leads the player to it. Show keeps the pass and picks the text and gifts by
 * whether the golden side is already his. Look closes the window and opens the pass's own page, so
 * Show must have run before the button is used.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows a new pass: three of its best gifts, and no price.</summary>
public sealed class BattlePassIntroScreen : WindowScreen
{
    SpecialEventBattlePass pass = null!;
    Text about = null!;
    GameObject gifts = null!;

    [Template("Ostrix/Prefabs/UI/BattlePassIntro")]
    static GameObject Build() => Panel<BattlePassIntroScreen>("passIntroTitle", Hue.Gold, 640, 700, static screen =>
    [
        Kit.Icon("Star", "star", 150).At(Top, 0, -74),
        Kit.Text("About", "", Theme.Body.At(27), wraps: true).BestFit().Wide(Top, -230, 130, 40, 40).Is(out screen.about),
        Kit.Row("Gifts", 28, Centre).Wide(Top, -376, 130, 24, 24).Is(out screen.gifts),
        Kit.Button("Look", Hue.Green, "", style: Theme.Big.At(42)).Term("passLook").Main().OnlyOnceSeen().At(Bottom, 0, 36, 360, 104).OnClick(screen, static s => s.Look()),
    ]);

    public void Show(SpecialEventBattlePass shown)
    {
        pass = shown;
        // The last one was paid for and gave nothing.
        bool isGolden = shown.data.IsPurchased;
        about.Term = isGolden ? "passIntroGolden" : "passIntroText";
        // DistinctBy keeps the first gift of each type in rung order. True sorts first when
        // descending, so a countable gift from rung 1 and an uncountable one from rung 5 appear as
        // rung 5, then rung 1.
        gifts.Refill(shown.data.AllGifts(isGolden).DistinctBy(static gift => gift.Type).OrderByDescending(static gift => !gift.IsCountable()).Take(3)
            .Select(static gift => RewardPicture.WithAmount(gift)));
    }

    void Look()
    {
        Close();
        pass.ShowMenuUI("", 0);
    }
}
