/*
 * Draws one page in three rows, each standing on a plinth at its own ground height. Put places a
 * steed, Mount seats a rider on one, and Alone places a rider without any. All three hold their
 * animator at a chosen moment through Freeze. Twirl and the thrower's loop are adjusted
 * afterwards, since they change a rider who already stands on the page.
 */
namespace Trovano;

sealed partial class PeopleScenes
{
    const float Passing = 134, Facing = 162;

    /// <summary>The scale in pixels a metre. On foot the rider is shown larger, as in the menus.</summary>
    const float OnTheTrack = 62, OnFoot = 88;

    /// <summary>The rider's moves: a ride from one steed to the next, the ways in which it can go on, and the rider on foot.</summary>
    [Scene]
    void RiderMoves()
    {
        var page = Open(1800, 1525, pitchDegrees: 14);
        ChangeSteeds(page, ground: 420);
        HoldOn(page, ground: 965);
        StandAndFall(page, ground: 1395);
    }

    static void ChangeSteeds(Showcase page, float ground)
    {
        // Wider than the page of 1800 and centred on it, so both ends run out of the picture.
        page.Plinth(new(900, ground), 2250, 340, colour: 1);
        Twirl(Mount(page, "ride", new(205, ground), new("horse", "running", 0.42f), "riding", 0.7f));
        Twirl(Alone(page, "leap", new(560, ground), "jumping", 0.012f, lifted: 125));

        var thrower = Alone(page, "cast", new(835, ground), "casting", 0.9f, lifted: 160);
        var quarry = Put(page, new("zebra", "running", 0.3f), new(1190, ground));
        var loop = LassoLook.PutInHand(thrower).Find("jointLoop")!;
        // Given in the zebra's own space, so the loop keeps its place on the animal if the quarry
        // is put elsewhere.
        loop.Position = quarry.ToWorld(new(0, 4.75f, 1.1f));
        loop.LocalEuler = new(0, -45, -18);

        Mount(page, "land", new(1570, ground), new("zebra", "running", 0.47f), "landing", 0.45f);
    }

    static void HoldOn(Showcase page, float ground)
    {
        page.Plinth(new(900, ground), 2250, 340, colour: 2);
        Twirl(Mount(page, "charge", new(205, ground), new("buffalo", "running", 0.45f), "riding", 0.7f));
        Mount(page, "hold on", new(620, ground), new("horse", "3D_buck", 0.56f), "riding", 0.75f);
        Twirl(Mount(page, "surf", new(1065, ground), new("alligator", "running", 0.4f), "riding", 0.7f));
        Mount(page, "trample", new(1500, ground), new("elephant", "running", 0.42f), "landing", 0.5f);
    }

    /// <summary>
    /// Moments are shares of a whole clip, so they must change when a clip's length does.
    /// "rewardStanding" lasts 30 seconds: 0.035 is 1.05 seconds, in the middle of the wave, and
    /// 0.123 is 3.69 seconds, during the hops. The falls last 60, so 0.003 is 0.18 seconds, while
    /// the rider is still spread against the wall.
    /// </summary>
    static void StandAndFall(Showcase page, float ground)
    {
        // For each picture its caption, the animator's state, how much of that has passed, and how the rider is turned.
        (string Name, string State, float Moment, float Turn)[] moments =
        [
            ("wait", "idle", 0.1f, Facing), ("wave", "rewardStanding", 0.035f, Facing), ("hop", "rewardStanding", 0.123f, Facing),
            ("cheer", "rewardJump", 0.05f, Facing), ("crash", "deadBack", 0.003f, Facing), ("tumble", "dead", 0.007f, 135),
        ];
        page.Plinth(new(900, ground), 2250, 340, colour: 5);
        foreach (var (i, (name, state, moment, turn)) in moments.Index())
        {
            var at = new Vector2(155 + i * 292, ground);
            // The namespace is needed because the scene method RiderMoves hides the class of that
            // name here.
            Freeze(page.Stand(Rider(Hats[0], look: 0), at, turn, OnFoot), Trovano.RiderMoves.Controller(), state, moment);
            Name(page, name, at);
        }
    }

    readonly record struct Steed(string Species, string State, float Moment);

    static GameObject Put(Showcase page, Steed steed, Vector2 at)
    {
        var animal = page.Stand(AnimalLook.Build(steed.Species), at, Passing, OnTheTrack);
        Freeze(animal, AnimalMoves.InTheRun(steed.Species), steed.State, steed.Moment);
        return animal;
    }

    /// <summary>Shows a steed with a rider, and returns the rider.</summary>
    static GameObject Mount(Showcase page, string name, Vector2 at, Steed steed, string state, float moment)
    {
        var animal = Put(page, steed, at);
        animal.Get<Animator>()!.Play("saddled");
        var rider = animal.Find("playerJoint")!.Add(Rider(Hats[0], look: 0));
        // The controller goes from riding to idle when isRunning is false, so the flag has to
        // match the state shown.
        Freeze(rider, Trovano.RiderMoves.On(steed.Species), state, moment).SetBool("isRunning", true);
        Name(page, name, at);
        return rider;
    }

    static GameObject Alone(Showcase page, string name, Vector2 at, string state, float moment, float lifted)
    {
        var rider = page.Stand(Rider(Hats[0], look: 0), at, Passing, OnTheTrack, lifted);
        Freeze(rider, Trovano.RiderMoves.Controller(), state, moment);
        Name(page, name, at);
        return rider;
    }

    /// <summary>
    /// Sets the flag as well as the state, because "swinging" returns to "lowered" while
    /// isReadyToJump is false. The arm swings only in "riding" or "jumping", so use this for riders
    /// in those states.
    /// </summary>
    static void Twirl(GameObject rider)
    {
        var moves = rider.Get<Animator>()!;
        moves.SetBool("isReadyToJump", true);
        moves.Play("swinging");
        var loop = LassoLook.PutInHand(rider).Find("jointLoop")!;
        (loop.LocalPosition, loop.LocalEuler) = (new(-1.3f, 3.05f, 1), new(0, -60, -14));
    }

    static void Name(Showcase page, string name, Vector2 at) => page.Caption(name, at + new Vector2(0, 90), Theme.Head);
}
