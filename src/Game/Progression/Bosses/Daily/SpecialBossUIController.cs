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
        // On the screen of the ride, which is gone when a boss is caught and lies below the settings.
        var ride = UIController.Instance.pauseButton!.Parent!;
        line = ride.Add(Kit.Panel("BossLine", Look.Glass, radius: 24).At(TopRight, -18, -112, 118, 102).Outermost().With(
            Kit.Icon("Presents", "trophy", 42).At(TopLeft, 12, -8), Kit.Text("Count", "", Theme.Number.At(30), Left).At(TopLeft, 60, -8, 54, 42),
            Kit.Icon("Tries", "flag", 38).At(BottomLeft, 14, 8), Kit.Text("Left", "", Theme.Number.At(30), Left).At(BottomLeft, 60, 6, 54, 42)));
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
