namespace Trovano;

/// <summary>
/// The balloon that brings visitors to the stern and takes them away again. Guests of the more expensive tours come in a finer one.
/// </summary>
static class VisitorBalloon
{
    const string Name = "visitorBalloon";
    const float Size = 1.3f, ArrivalSeconds = 1.6f, LeavingSeconds = 6, Swing = 0.5f;

    static readonly Vector3 dock = new(-3, -2, -38), comesFrom = new(-70, 34, -70), leavesTo = new(90, 46, -40);

    /// <summary>Adds the balloons to the ship. The returned animations are for the ship's own animator.</summary>
    public static AnimatorController AddTo(GameObject ship) => AddTo(ship, ShipParts.HotAirBalloon(colours: 1), ShipParts.HotAirBalloon(colours: 2));

    /// <summary>Adds vehicles of another kind, in a plain and a fine form.</summary>
    public static AnimatorController AddTo(GameObject ship, GameObject plain, GameObject fine)
    {
        var place = ship.Add(new GameObject(Name) { LocalScale = new(Size) });
        place.LocalPosition = dock + comesFrom;
        place.Add(plain.And<AudioPunterBus>()).Name = "balloon";
        place.Add(fine.And<AudioPunterBus>(static bus => bus.propeller = "AmbLimoPropeller")).Name = "limo";
        return Moves();
    }

    static AnimatorController Moves()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("away", new("away", 1, true) { Pose = static (a, _, _) => Show(a, null) });
        layer.State("docked", new("docked", 5, true)
        {
            Pose = static (a, seconds, _) => Place(a).LocalPosition = dock + new Vector3(0, Swing * MathF.Sin(seconds / 5 * MathF.Tau), 0)
        });
        Come("loadPunters", "balloon");
        Come("limoArrive", "limo");
        Leave("balloonLeave");
        Leave("limoLeave");
        return controller;

        void Come(string trigger, string which)
        {
            layer.State(trigger, new(trigger, ArrivalSeconds)
            {
                Pose = (a, seconds, _) =>
                {
                    Show(a, which);
                    Place(a).LocalPosition = dock + comesFrom * (1 - Ease.SineOut(Math.Clamp(seconds / ArrivalSeconds, 0, 1)));
                },
            });
            layer.On(trigger, trigger, 0).After(trigger, "docked", 0);
        }

        void Leave(string trigger)
        {
            layer.State(trigger, new(trigger, LeavingSeconds)
            {
                Pose = static (a, seconds, _) => Place(a).LocalPosition = dock + leavesTo * Ease.SineIn(Math.Clamp(seconds / LeavingSeconds, 0, 1)),
            });
            layer.On(trigger, trigger, 0).After(trigger, "away", 0);
        }
    }

    static GameObject Place(Animator ship) => ship.Object.Find(Name)!;

    static void Show(Animator a, string? which)
    {
        foreach (var balloon in Place(a).Children) balloon.On = balloon.Name == which;
    }
}
