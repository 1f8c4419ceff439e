namespace Engine;

/// <summary>Coins that burst out of one place and fly in an arc into a counter. Its icon swells each time one arrives.</summary>
public sealed class FlyingCoins : Graphic
{
    const float BurstSeconds = 0.24f, FlightSeconds = 0.43f, Apart = 0.038f, SwellSeconds = 0.12f, Swell = 0.2f, Size = 58;

    float seconds;
    int landed;

    public int Count = 12;

    /// <summary>Where the coins begin, and the icon into which they fly.</summary>
    public UIRect Source = null!, Goal = null!;

    /// <summary>Called when the first coin arrives: now the counter may begin to count.</summary>
    public readonly ClickList Landed = new();

    public FlyingCoins() => TakesTouches = false;

    Vector2 Middle(UIRect rect)
    {
        rect.PlaceAll();
        var at = Object.ToLocal(rect.Object.ToWorld(new(rect.Rect.Centre, 0)));
        return new(at.X, at.Y);
    }

    public override void OnUpdate()
    {
        seconds += Time.RealStep;
        int nowLanded = 0;
        while (nowLanded < Count && seconds >= LandsAt(nowLanded)) nowLanded++;
        if (landed == 0 && nowLanded > 0) Landed.Invoke();
        landed = nowLanded;
        float sinceLast = landed == 0 ? SwellSeconds : seconds - LandsAt(landed - 1);
        if (Goal.Alive) Goal.Object.LocalScale = new(1 + Swell * MathF.Max(0, 1 - sinceLast / SwellSeconds));
        if (landed == Count && sinceLast >= SwellSeconds) Object.Destroy();
    }

    static float LandsAt(int coin) => BurstSeconds + coin * Apart + FlightSeconds;

    /// <summary>Where a coin is and how large, this many seconds after the burst. Null once it has arrived.</summary>
    public static (Vector2 At, float Size)? Place(int coin, Vector2 from, Vector2 to, float seconds)
    {
        // The golden angle, in radians, spreads any number of coins evenly round the circle.
        var (sine, cosine) = MathF.SinCos(coin * 2.4f);
        var burst = from + new Vector2(cosine, sine * 0.8f) * (46 + coin * 29 % 50);
        if (seconds < BurstSeconds) return (Vector2.Lerp(from, burst, Easing.Back(seconds / BurstSeconds)), Easing.Back(seconds / BurstSeconds));
        float part = (seconds - BurstSeconds - coin * Apart) / FlightSeconds;
        if (part >= 1) return null;
        part = MathF.Max(part, 0);
        part *= part * (1.6f - 0.6f * part);
        var bow = (burst + to) / 2 + new Vector2((burst.X - to.X) * 0.25f + 70, -40);
        return (Vector2.Lerp(Vector2.Lerp(burst, bow, part), Vector2.Lerp(bow, to, part), part), 1 - 0.35f * part);
    }

    protected internal override void Draw(Pen pen)
    {
        if (!Source.Alive || !Goal.Alive) return;
        Vector2 from = Middle(Source), to = Middle(Goal);
        for (int i = landed; i < Count; i++)
            if (Place(i, from, to, seconds) is var (at, size)) pen.Icon("coin", at, Size * size, turned: seconds * 4 + i);
    }
}
