using static Engine.Anchor;

namespace Trovano;

/// <summary>The sign at the top of the shop: for this long, a purchase that is large enough brings an extra gift.</summary>
public sealed class ExtraGiftSign : Component
{
    GameObject face = null!;

    public static GameObject Build()
    {
        var sign = Kit.Box("ExtraGift").Sized(128, 64);
        var own = sign.Add<ExtraGiftSign>();
        return sign.With(Kit.Panel("Face", Look.Glass, radius: 30).Fill().And<PressedSmaller>()
            .OnClick(static () => RechargeGiftManager.Instance.Show()).Is(out own.face).With(
                Kit.Icon("Icon", "chest", 56).At(Left, 6),
                CountdownText.Build(static () => RechargeGiftManager.Instance.GetRemindSeconds(), Theme.Number.At(23)).Set<Text>(static t => t.Wraps = true).Fill(60, 0, 8, 0)));
    }

    public override void OnEnable() => OnUpdate();
    public override void OnUpdate() => face.On = RechargeGiftManager.Existing?.IsEnable() == true;
}
