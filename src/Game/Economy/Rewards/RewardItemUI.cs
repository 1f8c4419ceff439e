/*
 * Builds a square item and fills it with a reward's picture and text. Build sizes all layers as
 * shares of one size and stores the icon and the text in the component. Both Init methods use
 * these two fields unchecked, so Build has to run first; Of does both steps for a RewardInfo.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>One present: its picture in a ring of light, and how much of it there is. An animal that is the only present moves.</summary>
public sealed class RewardItemUI : Component
{
    /// <summary>From this size on, an animal moves instead of being a picture.</summary>
    const float RoomToMove = 400;

    public Image? icon;
    public Text? desc;

    public static GameObject Build(float size)
    {
        // Raises the picture's layers by a tenth of the size, 20 for a size of 200, to leave room
        // for the text at the bottom.
        float up = size * 0.1f;
        var item = Kit.Box("Reward").Sized(size, size);
        var own = item.Add<RewardItemUI>();
        return item.With(
            Kit.Panel("Light", Look.Rays, Hue.Gold).At(Centre, 0, up, size * 1.5f, size * 1.5f),
            Kit.Panel("Ground", Look.Chosen, Hue.Gold, size).At(Centre, 0, up, size * 0.78f, size * 0.78f),
            Kit.Panel("Sky", Look.Picture, radius: size).At(Centre, 0, up, size * 0.7f, size * 0.7f),
            Kit.Icon("Icon", "gift", size * 0.78f).At(Centre, 0, up).Is(out own.icon),
            Kit.Text("Amount", "", Theme.Title.At(size * 0.15f), wraps: true).BestFit().Wide(Bottom, -size * 0.06f, size * 0.26f, -8, -8).Is(out own.desc));
    }

    public static GameObject Of(RewardInfo reward, float size)
    {
        var item = Build(size);
        // A kind with the default IconSize of 0.6 is drawn at 0.8 here, while larger sizes are
        // kept.
        item.Get<RewardItemUI>()!.Init(reward, true, MathF.Max(RewardInfoUtils.GetIconScaleFix(reward.Type).X, 0.8f));
        return item;
    }

    /// <summary>
    /// SpecialIconScale counts only if ignoreOldSystemScale is true; otherwise the kind's own
    /// IconSize applies, without a minimum.
    /// </summary>
    public void Init(RewardInfo reward, bool ignoreOldSystemScale, float SpecialIconScale)
    {
        RewardManager.Instance.SetIconSprite(icon, reward);
        icon!.Object.LocalScale = ignoreOldSystemScale ? new(SpecialIconScale, SpecialIconScale, 1) : RewardInfoUtils.GetIconScaleFix(reward.Type);
        desc!.Value = RewardManager.Instance.Describe(reward);
        // A width of exactly 400 keeps the picture, as does an id without a variant.
        if (reward.Type == RewardType.Animal && Object.Rect.Width > RoomToMove && AnimalManager.Instance.GetAnimalVariant(reward.GoodsId) is { } animal)
            BringToLife(animal);
    }

    public void Init(Sprite? sprite, string? text)
    {
        icon!.Sprite = sprite;
        icon.Object.LocalScale = Vector3.One;
        desc!.Value = text ?? "";
    }

    void BringToLife(AnimalVariantMeta animal)
    {
        icon!.Object.On = Object.Find("Ground")!.On = Object.Find("Sky")!.On = false;
        float size = Object.Rect.Width;
        var film = Film.Of("Animal", size * 1.2f, () => AnimalLook.Build(animal.genusName.Name, animal.id),
            static f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, 212));
        Object.Add(film.At(Centre, 0, size * 0.2f));
        // The name stands below the podium, also if it needs two lines.
        desc!.Object.SiblingIndex = Object.ChildCount - 1;
        // At a width of 500 the text moves from -30, where Build put it, to -70.
        desc.Object.Wide(Bottom, -size * 0.14f, size * 0.26f, -8, -8);
    }
}
