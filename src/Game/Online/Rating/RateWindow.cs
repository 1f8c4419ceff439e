/*
 * Builds the rating panel, whose three buttons all lead to Answer, which closes the window and
 * hands the choice to RateManager to be stored.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with five stars and three answers. Closing it means "next time".</summary>
sealed class RateWindow : WindowScreen
{
    const float Width = 620, Height = 820, Star = 92, StarGap = 104;
    /// <summary>
    /// An odd number gives a middle star: i - 2 runs from -2 to 2, so the stars stand at x from
    /// -208 to 208, and the outer ones at -116, 20 below the middle one at -96. They have no click
    /// handler here; only the buttons answer.
    /// </summary>
    const int Stars = 5;

    [Template("Ostrix/Prefabs/UI/RateWindow")]
    static GameObject Build() => Panel<RateWindow>("RateWindowTitle", Hue.Gold, Width, Height, static ui =>
    [
        .. Enumerable.Range(0, Stars).Select(static i => Kit.Icon($"Star{i}", "star", Star)
            .At(Top, (i - Stars / 2) * StarGap, -96 - 10 * MathF.Abs(i - Stars / 2), Star, Star).And<Entrance>(e => e.Delay = 0.08f * i)),
        Kit.Text("Words", "", Theme.Body.At(29), wraps: true).Term("RateWindowContent").Wide(Top, -220, 170, 50, 50),
        Kit.Button("Rate", Hue.Green, "", "heart").Term("RateWindowConfirm").Main().Wide(Bottom, 266, 112, 70, 70)
            .OnClick(ui, static ui => ui.Answer(RateManager.AllowRate.allow)),
        Kit.Button("Later", Hue.Blue, "").Term("RateWindowNextTime").Wide(Bottom, 152, 92, 70, 70)
            .OnClick(ui, static ui => ui.Answer(RateManager.AllowRate.nextTime)),
        Kit.Button("Refuse", Hue.Pale, "").Term("RateWindowRefuse").SaysNo().Wide(Bottom, 44, 88, 70, 70)
            .OnClick(ui, static ui => ui.Answer(RateManager.AllowRate.refuse)),
    ]);

    void Answer(RateManager.AllowRate answer)
    {
        Close();
        RateManager.Instance.OnRateWindow(answer);
    }
}
