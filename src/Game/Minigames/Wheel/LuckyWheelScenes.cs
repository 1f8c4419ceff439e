/*
 * Shows the wheel in two scenes, with and without the fields of the lucky event. Table rows become
 * fields, their weights become shares of the circle, and the face and the icons are laid out from
 * those same shares. Each scene starts a turn to a fixed field, and its "turn" step starts one to
 * a random field.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The lucky wheel by itself. Its fields are as wide as their chances, so it cannot promise what the dice don't keep.</summary>
sealed class LuckyWheelScenes : Scenes
{
    const float Across = 600;

    static readonly Purse[] purses = [new("ticketLucky", static () => 3)];

    /// <summary>A row of the table that is in play: its weight and its picture.</summary>
    sealed record Field(string Id, float Weight, string Icon);

    /// <summary>
    /// Keeps the order of the table, since a turn names its field by index. A picture that does not
    /// load is replaced by a hat or a paw.
    /// </summary>
    static Field[] Fields(bool luckyEvent) =>
    [
        .. ConfigTable.Rows<LuckyDrawRow>(LuckyDrawRow.Table)
            .Where(row => luckyEvent || !row.OnlyInTheLuckyEvent)
            .Select(static row => new Field(row.BuffId, row.Chance, Resources.Load<Sprite>(row.Icon)?.Name ?? (row.BuffType == LuckyDrawBuffType.Hat ? "hat" : "paw"))),
    ];

    sealed class Screen : WindowScreen
    {
        public static GameObject Build(bool luckyEvent, out WheelTurn turn)
        {
            // A lambda cannot capture an out parameter, so the wheel is caught in this local and
            // passed on after Stage has run the builder.
            WheelTurn made = null!;
            var root = Stage<Screen>(Hue.Violet, purses, 690, _ =>
            [
                Kit.Text("Title", "Lucky wheel", Theme.Hero.At(68) with { Arc = 1500 }).At(Top, 0, -96, 640, 84),
                Wheel(Fields(luckyEvent)).At(Bottom, 0, 330).Set<WheelTurn>(t => made = t),
                Pages.Footer(Kit.Button("Spin", Hue.Green, "Spin", "ticketLucky", style: Theme.Big), Kit.RoundButton("Prizes", Hue.Pale, "question")),
            ]);
            turn = made;
            return root;
        }
    }

    [Scene] void Ordinary() => Turn(luckyEvent: false, 3, 2);
    [Scene] void LuckyEvent() => Turn(luckyEvent: true, 6, 9);

    /// <param name="seconds">A turn takes four and a half; then its field comes forward.</param>
    void Turn(bool luckyEvent, int field, float seconds)
    {
        Show(Screen.Build(luckyEvent, out var wheel));
        Seconds = seconds;
        wheel.Begin(field);
        Step("turn", () => wheel.Begin(World.Dice.Range(0, wheel.Count)));
    }

    static GameObject Wheel(Field[] fields)
    {
        float all = fields.Sum(static field => field.Weight), from = 0;
        var face = Kit.Box("Face").Fill().And<WheelFace>(f => f.Shares = [.. fields.Select(field => field.Weight / all)]);
        var places = new List<GameObject>();
        foreach (var field in fields)
        {
            // The icon shrinks with its slice: a share of 0.1 gives about 90, while from about
            // 0.13 upwards the limit of 118 holds.
            float share = field.Weight / all, size = MathF.Min(118, Across * 0.3f * MathF.Tau * share * 0.8f);
            var place = Kit.Box(field.Id).At(Centre, 0, 0, 10, 10);
            // Turns the place to the middle of its slice: after 0.25 of the circle, a share of 0.5
            // gives -180 degrees. The icon, set off from the centre, swings along.
            place.LocalEuler = new(0, 0, -360 * (from + share / 2));
            face.Add(place.With(Kit.Icon("Icon", field.Icon, size).At(Centre, 0, Across * 0.31f)));
            places.Add(place);
            from += share;
        }
        return Kit.Box("Wheel").Sized(Across, Across).With(
            face,
            Kit.Panel("Hub", Look.Badge, Hue.Gold).At(Centre, 0, 0, 112, 112).With(Kit.Icon("Paw", "pawPrint", 66).Tinted(Hue.Gold.Ink).At(Centre)),
            Kit.Box("Pointer").At(Top, 0, 30, 10, 10).With(Kit.Icon("Arrow", "markArrow", 104).Tinted(Colour.Hex("ff5a4e")).At(Centre, 0, -26)))
            .And<WheelTurn>(t => t.Places = places);
    }
}
