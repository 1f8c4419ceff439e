using static Engine.Anchor;

namespace Trovano;

/// <summary>A skill of a pet and what it grows to next, or from which level on the pet will have it.</summary>
public sealed class EvolutionSkillUI : Component
{
    GameObject lockObj = null!, next = null!;
    Image icon = null!;
    Text descTxt = null!;

    public static GameObject Build()
    {
        var well = Kit.Panel("Skill", Look.Well, radius: 22).And<ReadsInOrder>();
        var skill = well.Add<EvolutionSkillUI>();
        return well.With(
            Kit.Icon("Icon", "bolt", 58).At(Left, 12, 0).Is(out skill.icon), Kit.Icon("Lock", "lock", 52).At(Left, 14, 0).Is(out skill.lockObj),
            Kit.Text("Text", "", Theme.Body.At(20), Left, wraps: true).BestFit().Fill(78, 6, 12, 6).Is(out skill.descTxt),
            Kit.Panel("Next", Look.Flag, Hue.Green).At(Right, -14, 0, 104, 44).Hidden().Is(out skill.next).With(
                Kit.Icon("Icon", "up", 26).At(Left, 10), Kit.Text("Text", "", Theme.Label.At(22).On(Hue.Green)).BestFit().Fill(36, 4, 10, 6)));
    }

    /// <param name="grown">The same skill after the next star or stage, if that is to be shown.</param>
    public void Init(UpgradeValueModifier? skill, int unlockLevel, UpgradeValueModifier? grown = null)
    {
        next.On = skill is not null && grown is not null;
        if (grown is not null) next.Find("Text")!.Get<Text>()!.Value = Texts.Format("percent", (int)MathF.Round(grown.value * 100));
        descTxt.Object.FillAsRead(78, 6, next.On ? 124 : 12, 6);
        (icon.Object.On, lockObj.On) = (skill is not null, skill is null);
        descTxt.Value = (skill is null ? Texts.Format("evolution_skill_lock", unlockLevel) : skill.GetDesc(Area.None)) ?? "";
        descTxt.Style = Theme.Body.At(20).In(skill is null ? Theme.QuietInk : Theme.Ink);
        if (skill is not null && UpgradeManager.Instance.GetIcon(skill.key) is { } picture) icon.Sprite = picture;
    }
}
