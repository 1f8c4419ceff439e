namespace Trovano;

sealed partial class TrackScenes
{
    [Scene]
    void Farm()
    {
        LayTrack("Tutorial", "farm", width: 20, low: true, [WallKind.Straight]);
        PutOut("farm", ("pumpkins", 7.6f, 45), ("milkCans", -8.8f, 51), ("hayStack", -8.4f, 96), ("scarecrow", -8.8f, 62), ("hayBale", -7.8f, 48));
    }

    [Scene]
    void Pasture()
    {
        LayTrack("Tutorial", "pasture", width: 32, low: true, [WallKind.Straight]);
        PutOut("pasture", ("hurdle", 7, 24), ("waterPool", -8, 34), ("hayRollBig", 12, 50), ("fence", -11, 62));
    }

    /// <summary>The farm with the horses that live there, in all their coats.</summary>
    [Scene]
    void FarmRide()
    {
        Farm();
        var herd = Ride("horse");
        Gallop(herd, "horse", -4.4f, 9, "horse3").Get<Animator>()!.SetBool("isTargeted", true);
        Gallop(herd, "buffalo", 4.3f, 9.5f);
        Gallop(herd, "horse", 0.6f, 19, "horse2");
        Gallop(herd, "horse", -4.6f, 27, "horse1");
        Gallop(herd, "horse", 4.6f, 30, "horse5");
        Gallop(herd, "buffalo", -0.6f, 42);
    }

    void PutOut(string zone, params (string Prop, float X, float Z)[] things)
    {
        foreach (var (prop, x, z) in things) Show(Scenery.Build("Tutorial", zone, prop), new(x, 0, z));
    }
}
