using static Engine.Anchor;

namespace Trovano;

/// <summary>Says that nothing here costs real money, and how much play money the month has left.</summary>
public sealed class PlayMoneyNote : Component
{
    double shown = -1;

    public static GameObject Build() => Kit.Panel("PlayMoney", Look.Card, Hue.Teal).And<PlayMoneyNote>().And<ReadsInOrder>().With(
        Kit.Icon("Icon", "info", 56).Tinted(Hue.Teal.Ink).At(Left, 18),
        Kit.Text("Text", "", Theme.Head.At(25), Left, wraps: true).Fill(88, 6, 18, 10));

    public override void OnEnable() => shown = -1;

    public override void OnUpdate()
    {
        double left = OstrixPackage.MoneyLeft;
        if (left == shown) return;
        shown = left;
        Object.Find("Text")!.Get<Text>()!.Value = Texts.Format("shopPlayMoney", InWords(left));
    }

    /// <summary>An amount of money, written like the prices of this edition.</summary>
    public static string InWords(double money) => OstrixLocalization.IsChinaChannel() ? $"{money:0.##}元" : Money.Local($"${money:0.00}");
}
