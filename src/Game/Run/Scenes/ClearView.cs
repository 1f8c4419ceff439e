namespace Trovano;

/// <summary>
/// Waits for the first moment of a ride that makes a good picture: the rider can be seen, with the herd spread before him. If none comes,
/// it accepts one more flaw every second.
/// </summary>
sealed class ClearView : Component
{
    /// <summary>Seconds of the ride before it begins to look, and before it accepts the first flaw.</summary>
    const float SettledAfter = 2, PatientUntil = 5.5f;

    /// <summary>
    /// Metres ahead of the steed. The picture begins at Behind; animals up to the other distances count as beside the rider, near him and
    /// in sight.
    /// </summary>
    const float Behind = -11, Beside = 14, Near = 30, InSight = 60;

    const float Straight = 0.1f, HalfAnAnimal = 1.2f, HidesFor = 9;

    /// <summary>Share of the picture by which horns and ears reach in from an animal that is outside it.</summary>
    const float Horns = 0.04f;

    const int Company = 7, NearCompany = 3;

    readonly List<Animal> herd = [];
    readonly List<Spot> seen = [];

    public Action? Found;

    /// <summary>Where an animal is: in metres from the steed, and where its left and right side are across the picture, from 0 to 1.</summary>
    readonly record struct Spot(float Aside, float Ahead, float Left, float Right, bool Tumbles)
    {
        float Middle => (Left + Right) / 2;

        public bool IsCut => Left < 0 || Right > 1;
        public bool CrowdsTheRider => Ahead < 0 || MathF.Abs(Aside) < 3 * HalfAnAnimal;

        public bool Hides(Spot other) => other.Ahead > Ahead && other.Ahead < Ahead + HidesFor && other.Middle > Left && other.Middle < Right;
    }

    public override void OnUpdate()
    {
        if (Player.Existing is not { state: PlayerState.riding, runTimer: > SettledAfter, steed: { angerStage: 0 } steed } rider) return;
        if (!GoesStraight(steed) || Camera.Main is not { } eye) return;
        Look(steed, eye);
        if (Flaws() > MathF.Max(0, MathF.Ceiling(rider.runTimer - PatientUntil))) return;
        Found?.Invoke();
        Enabled = false;
    }

    static bool GoesStraight(Animal steed) => steed.model is { } body && MathF.Abs(body.Forward.X) < Straight && MathF.Abs(body.Up.X) < Straight;

    void Look(Animal steed, Camera eye)
    {
        herd.Clear();
        seen.Clear();
        Scene.GetAll(herd);
        var flank = new Vector3(HalfAnAnimal, 0, 0);
        foreach (var animal in herd)
        {
            var way = animal.Position - steed.Position;
            if (animal == steed || way.Z is < Behind or > InSight) continue;
            float left = eye.ToViewport(animal.Position - flank).X, right = eye.ToViewport(animal.Position + flank).X;
            if (right > -Horns && left < 1 + Horns)
                seen.Add(new(way.X, way.Z, left, right, Tumbles: animal.state is not (AnimalState.running or AnimalState.idle)));
        }
    }

    int Flaws()
    {
        var near = seen.FindAll(static spot => spot.Ahead < Near);
        int missing = Math.Max(0, Company - seen.Count) + Math.Max(0, NearCompany - near.Count);
        return missing + near.Count(spot => spot.Tumbles || seen.Exists(spot.Hides))
            + near.Count(static spot => spot.Ahead < Beside && (spot.IsCut || spot.CrowdsTheRider));
    }
}
