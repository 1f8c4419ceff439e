/*
 * Lists the skills that GuestSkills finds for an animal, one row each; Build makes the empty
 * column, and RefreshView fills it anew for each sheet.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with all abilities of a guest of honour.</summary>
public sealed class AnimalDescribeUI : WindowScreen
{
    const float Row = 78;

    GameObject content = null!;

    /// <summary>
    /// The height is 4 * 78 + 170 = 482. The column's insets leave 372 of it, and four rows with
    /// three gaps of 12 need 348.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/Vip/AnimalProperty/AnimalDescribeUI")]
    static GameObject Build() =>
        Panel<AnimalDescribeUI>("homeVip", Hue.Violet, 620, 4 * Row + 170, static ui => [Kit.Column("Skills", 12).Fill(28, 80, 28, 30).Is(out ui.content)]);

    public void RefreshView(AnimalPropertyData sheet)
    {
        Title = Texts.Get($"Animal/{sheet.Animal}Name");
        content.Refill(GuestSkills.Of(sheet).Select(static skill => EffectRow.Small(skill.Icon, skill.Words).Sized(0, Row)));
    }
}
