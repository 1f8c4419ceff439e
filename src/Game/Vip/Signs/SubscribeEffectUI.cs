/*
 * Nests and Rescues each pair a membership type with a function that reads the current counts.
 * Each update first decides whether the flag is visible, then reads the counts and writes the text
 * only if they changed.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows on another screen how much of a membership's help is left, as long as a bought one runs.</summary>
public sealed class SubscribeEffectUI : Component
{
    SubscribePlusType type;
    Func<(int Left, int Most)> count = static () => default;
    (int, int) shown = (-1, -1);

    public static GameObject Nests() => Build(SubscribePlusType.AddBreedingItem, static () =>
        (BreedingManager.Instance.breedingData.GetCurrentCanBreedCount(), BreedingManager.Instance.breedingData.GetBreedCountMax()));

    public static GameObject Rescues() => Build(SubscribePlusType.ReviveEveryGame, static () =>
        (EconomyManager.Instance.economyData.currentUseReviveBirdCount, EconomyManager.Instance.economyData.maxUseReviveBirdCount));

    static GameObject Build(SubscribePlusType type, Func<(int Left, int Most)> count) =>
        Kit.Box("Effect").With(Kit.Flag("", Hue.Teal).At(TopLeft)).And<SubscribeEffectUI>(sign => (sign.type, sign.count) = (type, count));

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        var flag = Object.Child(0);
        // Both are asked because a membership that ended during a run still adds its value until
        // the player is home, while HasActiveSubscribe goes by the timers.
        flag.On = SubscribeManager.Instance.HasActiveSubscribe() && SubscribeManager.Instance.IsSupportAddValueByType(type);
        // A hidden flag skips the count and keeps shown, which still matches its old text when it
        // returns.
        if (!flag.On || count() is var now && now == shown) return;
        shown = now;
        flag.GetInChildren<Text>()!.Value = Texts.Format($"Subscribe{type}Tip", now.Left, now.Most);
    }
}
