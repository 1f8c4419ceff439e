using static Engine.Anchor;

namespace Trovano;

/// <summary>The screens of the boss of the day: its window in the zoo, and a line with tries and trophies during a hunt.</summary>
public sealed class SpecialBossUIController
{
    readonly GameWindow window = new("SpecialBoss/SpecialBossMainUI");
    GameObject? line;

    public void ShowSpecialBossMainUI() => window.Open();
    public void ShowExchange() => window.Open<SpecialBossMainUI>()?.ShowExchange();

    public void ShowGameUI(int presents, int tries)
    {
        HideGameUI();
        line = UIController.Instance.uiAnim!.Object.Add(Kit.Panel("BossLine", Look.Glass, radius: 24).At(TopRight, -18, -150, 210, 62).Outermost().With(
            Kit.Icon("Presents", "trophy", 44).At(Left, 12), Kit.Text("Count", "", Theme.Number.At(30), Left).At(Left, 60, 0, 60, 44),
            Kit.Icon("Tries", "flag", 40).At(Left, 118), Kit.Text("Left", "", Theme.Number.At(30), Left).At(Left, 162, 0, 44, 44)));
        UpdateGameUI(presents, tries);
    }

    public void UpdateGameUI(int presents, int tries)
    {
        if (line.Live is not { } shown) return;
        shown.Find("Count")!.Get<Text>()!.Write($"{presents}");
        shown.Find("Left")!.Get<Text>()!.Write($"{tries}");
    }

    public void HideGameUI()
    {
        line.Live?.Destroy();
        line = null;
    }
}
