namespace Trovano;

/// <summary>The player's diamonds. The number runs after what he has, and ticks while it grows.</summary>
public sealed class DiamondCounterUI : Component
{
    const float Share = 0.075f, LeastStep = 0.15f, Narrowest = 70, LetterWidth = 16;
    const int LongestText = 10;

    Text coinText = null!;
    int previousCoinsShown;

    /// <summary>On the screen, with the part that is still on its way.</summary>
    public float currentCoinsShown { get; private set; }

    static int Diamonds => EvolutionManager.Existing?.Diamond ?? 0;

    public static GameObject Build()
    {
        var pill = Kit.Panel("Diamonds", Look.Glass).Sized(Narrowest + 2 * LetterWidth, 48);
        var counter = pill.Add<DiamondCounterUI>();
        return pill.With(Kit.Icon("Icon", "diamond", 60).At(Anchor.Left, -12, 0), Kit.Text("Text", "", Theme.Number.At(28)).Fill(42, 0, 10, 0).Is(out counter.coinText));
    }

    public override void OnEnable()
    {
        currentCoinsShown = previousCoinsShown = Diamonds;
        UpdateText();
    }

    public override void OnUpdate()
    {
        int diamonds = Diamonds;
        if (currentCoinsShown == diamonds) return;
        currentCoinsShown = Next(currentCoinsShown, diamonds);
        int whole = (int)MathF.Round(currentCoinsShown, MidpointRounding.ToEven);
        if (currentCoinsShown < diamonds && whole > previousCoinsShown) AudioGlobal.UICounterMini();
        previousCoinsShown = whole;
        UpdateText();
    }

    internal static float Next(float shown, int diamonds)
    {
        float missing = diamonds - shown, step = MathF.Max(MathF.Abs(missing) * Share, LeastStep);
        return MathF.Abs(missing) <= step ? diamonds : shown + MathF.CopySign(step, missing);
    }

    void UpdateText()
    {
        coinText.Value = $"{(int)currentCoinsShown:n0}";
        Object.Rect.SetSize(width: Narrowest + Math.Min(coinText.Value.Length + 2, LongestText) * LetterWidth);
    }
}
