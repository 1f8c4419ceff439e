/*
 * Adds the tutorial zones to the track scenes. Each lays its track with LayTrack and then sets
 * props at fixed places with PutOut. FarmRide builds on Farm, so the track and the camera are
 * ready before Ride ties the camera to the herd.
 */
namespace Trovano;

sealed partial class TrackScenes
{
    [Scene]
    void Farm()
    {
        LayTrack("Tutorial", "farm", width: 20, low: true, [WallKind.Straight]);
        PutOut("farm", ("pumpkins", 7.8f, 37), ("milkCans", -8.8f, 41), ("hayBale", -8, 38), ("scarecrow", -8.4f, 56), ("hayStack", -8.4f, 96));
    }

    [Scene]
    void Pasture()
    {
        LayTrack("Tutorial", "pasture", width: 32, low: true, [WallKind.Straight]);
        PutOut("pasture", ("hurdle", 7, 24), ("waterPool", -8, 34), ("hayRollBig", 12, 50), ("fence", -11, 62));
    }

    /// <summary>The farm with the horses that live there, in all their colours.</summary>
    [Scene]
    void FarmRide()
    {
        Farm();
        var herd = Ride("horse");
        // The camera already hangs on the herd, so this moves rider, animals and view back
        // together.
        herd.Position = new(0, 0, -10);
        Gallop(herd, "buffalo", -4, 16);
        Gallop(herd, "horse", 3.9f, 9.5f, "horse3").Get<Animator>()!.SetBool("isTargeted", true);
        Gallop(herd, "horse", 1.2f, 22, "horse2");
        Gallop(herd, "horse", -2.8f, 29, "horse5");
        Gallop(herd, "buffalo", 3.9f, 38);
        Gallop(herd, "horse", -0.7f, 46, "horse4");
    }

    void PutOut(string zone, params (string Prop, float X, float Z)[] things)
    {
        // x runs across the track from its middle, z along it.
        foreach (var (prop, x, z) in things) Show(Scenery.Build("Tutorial", zone, prop), new(x, 0, z));
    }
}
