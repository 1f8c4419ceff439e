using static Engine.Anchor;
using Diamonds = Trovano.ThinkingDataDiamondConstants;

namespace Trovano;

/// <summary>Shows the player's diamonds. The number moves to its new value, and ticks while it grows.</summary>
public sealed class DiamondCounterUI : Component
{
    /// <summary>From which page the player has come to buy diamonds, for reports.</summary>
    public const string Feeding = "FEEDING", AddCap = "ADD_CAP";

    const float Share = 0.075f, LeastStep = 0.15f, Narrowest = 70, LetterWidth = 16, PlusSize = 38;
    const int LongestText = 10;

    Text coinText = null!;
    GameObject plus = null!;
    string intoPos = "";
    int previousCoinsShown;

    /// <summary>The number that is shown now, while it moves to the real one.</summary>
    public float currentCoinsShown { get; private set; }

    static int Owned => EvolutionManager.Existing?.Diamond ?? 0;

    /// <param name="intoPos">The page on which the counter stands, for reports. It leads to the shop, except in the shop itself.</param>
    public static GameObject Build(string intoPos = "")
    {
        var pill = Kit.Panel("Diamonds", Look.Glass).Sized(0, 48);
        var counter = pill.Add<DiamondCounterUI>(c => c.intoPos = intoPos);
        return pill.With(
            Kit.Icon("Icon", "diamond", 60).At(Left, -12, 0),
            Kit.Text("Text", "", Theme.Number.At(28)).Is(out counter.coinText),
            Kit.PlusSign().Is(out counter.plus))
            .OnClick(counter, static c => c.ShowDiamondShop()).Spends();
    }

    public void ShowDiamondShop() => EvolutionPageUI.TellOfShop(intoPos == Feeding ? Diamonds.PV_FEEDING : Diamonds.PV_ADD_CAP);

    public override void OnEnable()
    {
        currentCoinsShown = previousCoinsShown = Owned;
        plus.On = Get<Button>()!.Interactable = intoPos != "" && !EvolutionPageUI.IsWithoutAds;
        coinText.Object.Fill(42, 0, 10 + RoomForPlus, 0);
        UpdateText();
    }

    float RoomForPlus => plus.On ? PlusSize : 0;

    public override void OnUpdate()
    {
        int diamonds = Owned;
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
        Object.Rect.SetSize(width: Narrowest + RoomForPlus + Math.Min(coinText.Value.Length + 2, LongestText) * LetterWidth);
    }
}
