using static Engine.Anchor;

namespace Trovano;

/// <summary>One present: its picture in a ring of light, and how much of it there is.</summary>
public sealed class RewardItemUI : Component
{
    public Image? icon;
    public Text? desc;

    /// <summary>Fills the cell that it gets.</summary>
    public static GameObject Build(float size)
    {
        var picture = Kit.Icon("Icon", "gift", size * 0.8f);
        var text = Kit.Text("Amount", "", Theme.Title.At(size * 0.19f)).Set<Text>(static t => t.BestFit = true);
        return Kit.Box("Reward").Sized(size, size).With(
            Kit.Panel("Light", Look.Rays, Hue.Gold).At(Centre, 0, size * 0.08f, size * 1.5f, size * 1.5f),
            Kit.Panel("Ground", Look.Chosen, Hue.Gold, size).At(Centre, 0, size * 0.08f, size * 0.78f, size * 0.78f),
            Kit.Panel("Sky", Look.Picture, radius: size).At(Centre, 0, size * 0.08f, size * 0.7f, size * 0.7f),
            picture.At(Centre, 0, size * 0.08f),
            text.Wide(Bottom, -size * 0.04f, size * 0.25f, -size * 0.06f, -size * 0.06f))
            .And<RewardItemUI>(item => (item.icon, item.desc) = (picture.Get<Image>(), text.Get<Text>()));
    }

    public void Init(RewardInfo reward, bool ignoreOldSystemScale, float SpecialIconScale)
    {
        RewardManager.Instance.SetIconSprite(icon, reward);
        icon!.Object.LocalScale = ignoreOldSystemScale ? new(SpecialIconScale, SpecialIconScale, 1) : RewardInfoUtils.GetIconScaleFix(reward.Type);
        desc!.Value = reward.GetRewardsDesc(false);
    }

    public void Init(Sprite? sprite, string? text)
    {
        icon!.Sprite = sprite;
        icon.Object.LocalScale = Vector3.One;
        desc!.Value = text ?? "";
    }
}
