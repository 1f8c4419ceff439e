/*
 * Asks SubscribeManager for the percentage at each update, but touches the flag only when the
 * number differs from the last one.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A label on a price that tells by how much a membership lowers it.</summary>
public sealed class CheaperSign : Component
{
    SubscribePlusType type;
    int shown;

    public static GameObject Build(SubscribePlusType type) =>
        Kit.Box("Cheaper").At(TopLeft).With(Kit.Flag("", Hue.Teal).At(TopLeft, 20, 16).Hidden()).And<CheaperSign>(sign => sign.type = type);

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        int percent = SubscribeManager.Instance.GetSubscribeAddValueByType(type);
        // Since shown starts at 0 and the flag is built hidden, a first 0 rightly changes nothing.
        if (percent == shown) return;
        shown = percent;
        Object.Child(0).On = percent != 0;
        Object.Child(0).GetInChildren<Text>(hidden: true)!.Write($"{percent}%");
    }
}
