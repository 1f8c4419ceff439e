/*
 * Builds the wheel and takes the player from the swinging pointer to the paid coins. OnEnable
 * resets both views and starts Swing and Open side by side; a press on the button leads through
 * OnWatchAds to Choose, which blinks the part that was hit and then asks for the film. Depending
 * on the outcome, Pay books the coins and shows the result, Earn only books them, or Swing starts
 * again. The amounts all derive from EachRunMoney in AdManager, which Pay raises. HideView ends
 * whatever is running and switches the object off.
 */
using System.Globalization;
using static Engine.Anchor;

namespace Trovano;

/// <summary>A pointer swings over a dial. The part on which the player stops it says by how much a film multiplies the coins of his run.</summary>
public sealed class MultiCoins : Component
{
    const float OpenSeconds = 0.5f, ShutSeconds = 0.2f, BlinkSeconds = 0.2f, BeforeResult = 0.5f, SwingSeconds = 2.2f, Radius = 290, LabelAt = 230;
    const int Blinks = 3;

    GameObject wheelView = null!, resultView = null!, btnAd = null!;
    CoinDial point = null!;
    Text about = null!, result = null!, won = null!;
    Text[] ratios = [];

    static AdManager Adverts => AdManager.Instance;

    public static GameObject Build()
    {
        var dial = Kit.Box("Dial").At(Centre, 0, -60, 2 * Radius, 2 * Radius).InWide(Left, 500, 890);
        var pointer = dial.Add<CoinDial>();
        Text[] ratios = [.. CoinSector.All.Select(sector =>
        {
            // The sign is turned because angles above 0 lean to the left. The part from 12 to 45
            // has its middle at 28.5 degrees, which puts its label about 110 to the left of the
            // centre and 202 above it.
            var (sine, cosine) = MathF.SinCos(-(sector.Min + sector.Max) / 2 * MathF.Tau / 360);
            var ratio = Kit.Text("Ratio", "", Theme.Label.At(sector.Ratio > 2 ? 46 : 34)).At(Centre, sine * LabelAt, cosine * LabelAt, 110, 60);
            dial.Add(ratio);
            return ratio.Get<Text>()!;
        })];
        dial.Add(Kit.Icon("Hub", "coin", 124).At(Centre));
        var watch = FilmButton.Build("Watch", style: Theme.Big.At(40), tells: true).Main()
            .Term("coinWheelStop").At(Centre, 0, -190, 400, 110).InWide(Right, 385, 685);
        var wheel = Kit.Box("Wheel").Fill().With(
            Kit.Text("About", "", Theme.Title.At(34), wraps: true).At(Centre, 0, 330, 620, 130).InWide(Right, 745, 1045).Is(out GameObject about),
            dial,
            watch);
        var words = Kit.Text("Times", "", Theme.Title.At(54)).At(Centre, 0, 150, 600, 80);
        var amount = Kit.Text("Won", "", Theme.Hero.At(110).On(Hue.Gold)).At(Centre, 0, 20, 640, 140);
        var gain = Kit.Box("Result").Fill().With(words, amount).Hidden();
        var root = Kit.Box("MultiCoins").Fill().With(wheel, gain).Hidden();
        var own = root.Add<MultiCoins>(m =>
        {
            (m.wheelView, m.resultView, m.btnAd, m.point) = (wheel, gain, watch, pointer);
            (m.about, m.result, m.won, m.ratios) = (about.Get<Text>()!, words.Get<Text>()!, amount.Get<Text>()!, ratios);
        });
        watch.OnClick(own, static m => m.OnWatchAds());
        return root;
    }

    static string Written(float ratio) => ratio.ToString(Texts.Numbers);

    public override void OnEnable()
    {
        (wheelView.On, resultView.On, point.Chosen) = (true, false, null);
        // HideView leaves both views shrunk to zero, so they need their full size back before they
        // are shown again.
        wheelView.LocalScale = resultView.LocalScale = Vector3.One;
        about.Value = Texts.Format("coinWheelText", $"{Adverts.EachRunMoney:N0}");
        foreach (var (text, sector) in ratios.Zip(CoinSector.All)) text.Value = $"x{Written(sector.Ratio)}";
        // The button stays locked until Open has finished growing the wheel.
        CanWatch = false;
        Run(Swing());
        Run(Open());
    }

    bool CanWatch { set => btnAd.Get<Button>()!.Interactable = value; }

    Steps Open()
    {
        yield return All(Auto.ScaleFrom(wheelView, Vector3.Zero, OpenSeconds, EaseType.BackOut));
        CanWatch = true;
    }

    Steps Swing()
    {
        float low = CoinSector.Lowest, wide = CoinSector.Highest - low;
        // A random start keeps the first position from being predictable, and the remainder holds
        // the time below 2.2 seconds, one full swing.
        for (float time = World.Dice.Range(0, SwingSeconds); ; time = (time + Time.RealStep) % SwingSeconds)
        {
            // Maps the sine from -1 to 1 onto the dial from -75 to 75 degrees: at 0 seconds the
            // pointer is in the middle, at 0.55 it is at 75.
            point.Angle = low + wide * (MathF.Sin(time * MathF.Tau / SwingSeconds) + 1) / 2;
            yield return NextFrame;
        }
    }

    public void OnWatchAds()
    {
        // Ends Swing first, so that the pointer rests at the very angle from which the part is
        // chosen below.
        StopRoutines();
        CanWatch = false;
        wheelView.LocalScale = Vector3.One;
        Run(Choose(CoinSector.At(point.Angle)));
    }

    Steps Choose(CoinSector sector)
    {
        AudioGlobal.UIConfirm();
        // Six steps of 0.2 seconds, lit on the even ones and dark on the odd ones, so the film is
        // asked for after about 1.2 seconds.
        for (int i = 0; i < 2 * Blinks; i++)
        {
            (point.Chosen, point.Glow) = (sector, i % 2 == 0 ? 0.5f : 0);
            yield return RealSeconds(BlinkSeconds);
        }
        point.Chosen = null;
        // Worked out before the film, so that the later payment doesn't depend on what
        // EachRunMoney holds by then.
        int more = MoreFor(sector.Ratio);
        // The invariant culture keeps the name the same in all languages, such as "1.5x" and never
        // "1,5x".
        string placement = sector.Ratio.ToString(CultureInfo.InvariantCulture) + "x";
        Adverts.GiveForVideoOfRide(placement, () => Pay(sector.Ratio), later: () => Earn(more), otherwise: () => GoOn(Swing()));
    }

    /// <summary>What has to be paid on top: the coins of the run themselves were paid when they were collected.</summary>
    static int MoreFor(float ratio) => (int)(ratio * Adverts.EachRunMoney) - Adverts.EachRunMoney;

    static void Earn(int more) => EconomyManager.Instance.EarnMoney(more, "inGame", "ad");

    void Pay(float ratio)
    {
        // Both amounts must be read before EachRunMoney is raised, or the ratio would be applied
        // twice. With 101 coins and 1.5 the product is cut to 151, so 50 are paid on top.
        int coins = Adverts.EachRunMoney, more = MoreFor(ratio);
        Adverts.EachRunMoney = coins + more;
        Earn(more);
        (result.Value, won.Value) = ($"{Written(ratio)}x  {coins:n0}", $"+{more:n0}");
        GoOn(Show());
    }

    /// <summary>Runs the next step only if the dial is still shown: the film may end after the player has left.</summary>
    void GoOn(Steps next)
    {
        if (Object.Shown) Run(next);
    }

    Steps Show()
    {
        yield return RealSeconds(BeforeResult);
        (wheelView.On, resultView.On) = (false, true);
        yield return All(Auto.ScaleFrom(resultView, Vector3.Zero, OpenSeconds, EaseType.BackOut));
        AudioGlobal.FXCurrency(100, false);
    }

    /// <summary>Takes the dial away to make room for the results.</summary>
    public Steps HideView()
    {
        StopRoutines();
        // Either view may be the one on show, so both shrink, at the same time, while the wait
        // below covers their 0.2 seconds.
        foreach (var view in (GameObject[])[wheelView, resultView]) Run(Auto.ScaleTo(view, Vector3.Zero, ShutSeconds));
        yield return RealSeconds(ShutSeconds);
        Object.On = false;
    }
}
