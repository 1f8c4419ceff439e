using static Engine.Anchor;

namespace Trovano;

/// <summary>The wheel with its prizes. Each field is as wide as its chance.</summary>
sealed class LuckyWheel : Component
{
    public const float Across = 600;

    LuckyDrawData[] rows = [];

    public static GameObject Build() => Kit.Box("Wheel").Sized(Across, Across).With(
        Kit.Box("Face").Fill().And<WheelFace>(),
        Kit.Panel("Hub", Look.Badge, Hue.Gold).At(Centre, 0, 0, 112, 112).With(Kit.Icon("Paw", "pawPrint", 66).Tinted(Hue.Gold.Ink).At(Centre)),
        Kit.Box("Pointer").At(Top, 0, 30, 10, 10).With(Kit.Icon("Arrow", "markArrow", 104).Tinted(Colour.Hex("ff5a4e")).At(Centre, 0, -26)))
        .And<LuckyWheel>().And<WheelTurn>();

    /// <summary>Puts the prizes on the wheel, in a new random order each time.</summary>
    public void Fill(IReadOnlyList<LuckyDrawData> inPlay, bool luckyEvent)
    {
        rows = WheelPlaces.Place(inPlay, luckyEvent);
        float all = rows.Sum(static row => row.buffProbability), from = 0;
        float[] shares = [.. rows.Select(row => row.buffProbability / all)];
        var face = Object.Find("Face")!;
        face.Get<WheelFace>()!.Shares = shares;
        face.Refill(rows.Select((row, i) =>
        {
            var place = Kit.Box(row.buffId).At(Centre, 0, 0, 10, 10);
            place.LocalEuler = new(0, 0, -360 * (from + shares[i] / 2));
            from += shares[i];
            return place.With(Picture(row, MathF.Min(118, Across * 0.3f * MathF.Tau * shares[i] * 0.8f)).At(Centre, 0, Across * 0.31f));
        }));
    }

    /// <summary>The picture's top points outward, so that the picture of the winning field stands upright at the pointer.</summary>
    static GameObject Picture(LuckyDrawData row, float size)
    {
        var picture = Kit.Icon("Icon", "", size);
        Show(picture.Get<Image>()!, row);
        return picture.With(Kit.Icon("Lid", "lock", size * 0.7f).At(Centre).Hidden());
    }

    public static void Show(Image picture, LuckyDrawData row)
    {
        if (row.ThingOrCoins is { } thing) RewardManager.Instance.SetIconSprite(picture, thing);
        else picture.Sprite = Resources.Load<Sprite>(row.buffIconSpritePath);
    }

    GameObject PlaceOf(LuckyDrawData row) => Object.Find("Face")!.Find(row.buffId)!;

    /// <summary>Puts a lid on the prizes that the next turn can't bring.</summary>
    public void Cover(Predicate<LuckyDrawData> isOut)
    {
        foreach (var row in rows)
        {
            var icon = PlaceOf(row).Find("Icon")!;
            bool isCovered = isOut(row);
            icon.Find("Lid")!.On = isCovered;
            icon.Get<Image>()!.Greyed = isCovered ? 0.8f : 0;
        }
    }

    public void Turn(LuckyDrawData won, Action rested)
    {
        var turn = Get<WheelTurn>()!;
        turn.Rested = rested;
        turn.Begin(Array.IndexOf(rows, won), PlaceOf(won));
    }
}
