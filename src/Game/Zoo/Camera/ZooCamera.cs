namespace Trovano;

/// <summary>The point that the zoo's camera follows, with all its distances.</summary>
static class ZooCamera
{
    const float ToAnimal = 34, ToBaby = 12, ToBabyInWideWindow = 9, ToPen = 66, ToBigPen = 98, ToGrowingPen = 68, PulledOut = 290;

    /// <summary>Metres from the ship's middle towards the stern, so that the first ship shows its stern.</summary>
    const float RestsBehindMiddle = 22;

    // A pen's position is the middle of its left side. These are the metres from there to the pen's centre.
    const float HalfPen = 10, HalfBigPen = 20;

    [Template("Scene/CameraTargetZoo")]
    static GameObject Build()
    {
        var all = new GameObject("zooCamera");
        var eye = all.Add(new GameObject("CameraTargetZoo")).Add<CameraTargetZoo>();
        all.Add<BabyInView>();
        eye.focus = eye.Object.Add(new GameObject("focus"));
        eye.bottomLeft = all.Add(new GameObject("bottomLeft"));
        eye.topRight = all.Add(new GameObject("topRight"));
        Measure(eye);
        return all;
    }

    /// <summary>Sets all distances of the camera, which depend on the shape of the window.</summary>
    public static void Measure(CameraTargetZoo eye)
    {
        eye.startPosOffset = -ZooView.Ahead - RestsBehindMiddle;
        eye.zFocusOffset = eye.enclosureFocusOffsetZ = eye.enclosureBigFocusOffsetZ = -ZooView.Ahead;
        eye.enclosureFocusOffset = ZooView.NearerOverPanel(ToPen) + new Vector3(HalfPen, 0, 0);
        eye.enclosureBigFocusOffset = ZooView.NearerOverPanel(ToBigPen) + new Vector3(HalfBigPen, 0, 0);
        eye.enclosureUpgradeOffset = ZooView.Nearer(ToGrowingPen) + new Vector3(HalfPen, 0, 0);
        eye.enclosureBigUpgradeOffset = ZooView.Nearer(ToBigPen) + new Vector3(HalfBigPen, 0, 0);
        eye.startCameraOffset = ZooView.Nearer(PulledOut);
    }

    public static Vector3 OffsetTo(Stature animal, bool isBaby) =>
        ZooView.NearerToAllOf(animal, isBaby ? float.Lerp(ToBaby, ToBabyInWideWindow, ZooView.Side) : ToAnimal);
}
