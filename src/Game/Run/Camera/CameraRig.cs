namespace Trovano;

/// <summary>
/// Builds the camera rig. The player turns and zooms the "selfie..." nodes while he takes a picture, "shakeOffset" shakes, and below it the
/// cameras stand where the rig's animator wants them.
/// </summary>
static class CameraRig
{
    /// <summary>How strongly the land of a ride bends down with the distance from the camera. An airship must not bend.</summary>
    public const float OfTheLand = 0.00045f;

    static readonly CameraView
        // From behind, with the sun: seen from the front, the barrel is only a dark ring.
        cannon = new(new(-10.5f, 12, 5), new(-0.8f, 5.8f, 26), 50);

    /// <summary>
    /// A photo is a square, as high as a wide window and as wide as a tall one. The lens fits the animal and its rider into either.
    /// </summary>
    static readonly Curve portraitDegrees = new((0.75f, 56), (1, 34));

    /// <summary>A wide window has room for the ship beside the rider, so the camera can be nearer to him.</summary>
    static readonly Curve flightDegrees = new((0.75f, 50), (1.6f, 38));

    static CameraView Portrait => new(new(0, 1.2f, -10), new(0, -0.25f, 0), portraitDegrees.At((float)Screen.Width / Screen.Height), OfTheLand);

    /// <summary>
    /// Shows the rider's face, with the ship behind him. In space the stars are behind him: seen along the ship, the domes over all pens are one
    /// white wall.
    /// </summary>
    static CameraView Flight(Animator rig)
    {
        var (from, at) = (new Vector3(3, 4.5f, 15), new Vector3(0, 2, 0));
        if (ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE)
        {
            // Seen from the side, steed and rider would leave a narrow picture: the rig is slower than they are.
            at += CameraTarget.Instance.Position - rig.Position;
            from = at + new Vector3(10, 1.5f, 11);
        }
        return new(from + Vector3.Normalize(from - at) * RoomFor(Player.Instance.steed.Live), at, flightDegrees.At((float)Screen.Width / Screen.Height));
    }

    /// <summary>How many metres the camera steps back, so that a large animal fits into the picture.</summary>
    static float RoomFor(Animal? steed)
    {
        const float fitsAsItIs = 8, backPerMetre = 1.6f;
        return steed?.skinnedMeshRenderer is { Mesh: { } mesh } ? MathF.Max(mesh.Bounds.Size.Length() - fitsAsItIs, 0) * backPerMetre : 0;
    }

    [Template("Scene/CameraController")]
    static GameObject Build()
    {
        var rig = new GameObject("CameraController");
        var zoom = rig.Add(new GameObject("selfieOffsetY")).Add(new GameObject("selfieOffsetX")).Add(new GameObject("selfieZoomOffset"));
        var shake = zoom.Add(new GameObject("tilt").And<GyroOffset>()).Add(new GameObject("shakeOffset"));
        var eye = shake.Add(new GameObject("main camera")).Add<Camera>(c => (c.Sees, c.GroundDrop) = (~Layers.UI, OfTheLand));
        eye.Object.Add<CameraCalls>();
        eye.Object.Add<SelfieCameraCuller>();
        rig.Add<RunFraming>();
        rig.Add<CameraViews>();
        var moves = rig.Add<Animator>(a => (a.Controller, a.RealTime) = (Moves(), true));
        var rays = rig.Add(new GameObject("oceanGodRays") { On = false }).Add<Particles>(static p => p.Style = ParticleStyle.Of("LightShafts"));
        var streaks = rig.Add(new GameObject("speedStreaks")).Add<Particles>(static p => (p.Style, p.Rate) = (ParticleStyle.Of("WindStreaks"), 0));
        rig.Add<CameraController>(c => (c.anim, c.mainCamera, c.shakeOffset, c.oceanGodRays, c.speedStreaks) = (moves, eye, shake, rays, streaks));
        return rig;
    }

    [Template("Scene/CameraTarget")]
    static GameObject BuildTarget() => new GameObject("CameraTarget").And<CameraTarget>(static t =>
        (t.lead, t.leadOffsetStart, t.leadTransitionDuration) =
            (RunFeel.Tuned.Camera.Lead, RunFeel.Tuned.Camera.CatchUpFrom, RunFeel.Tuned.Camera.CatchUpSeconds));

    static AnimatorController Moves()
    {
        // Both views of the rider face him: "riderSelect" under the title, "riderSelectNear" above the choice of clothes.
        var rider = new Vector3(-CameraTarget.BesideRider, 0, -RunFeel.Tuned.Camera.Lead);
        var riderSelect = new CameraView(rider + new Vector3(0, 1.5f, -7.6f), rider + new Vector3(0, 1.95f, 0), 48, OfTheLand);
        var riderSelectNear = new CameraView(rider + new Vector3(0, 1.6f, -7.2f), rider + new Vector3(0, 0.66f, 0), 44, OfTheLand);
        var controller = new AnimatorController();
        var layer = controller.Layer();
        View("zoo", static rig => CameraTargetZoo.Existing?.ViewFrom(rig.Position) ?? ZooView.View, 1.2f, "transitionToZoo");
        View("run", static rig => rig.Get<RunFraming>()!.View, 0, "transitionToGame", "camReset");
        View("cannon", _ => cannon, 0, "launchGame", "launchSpaceGame");
        View("flight", Flight, 0, CannonShot.Bang);
        View("portrait", _ => Portrait, 0.5f, "animalCaptured");
        View("riderSelect", _ => riderSelect, 0.6f, "tut_characterSelect");
        View("riderSelectNear", _ => riderSelectNear, 0.6f, "tut_characterSelect2");
        return controller;

        void View(string name, Func<Animator, CameraView> view, float blend, params ReadOnlySpan<string> triggers)
        {
            layer.State(name, new(name, 1, true) { Pose = (animator, _, share) => animator.Get<CameraViews>()?.Add(view(animator), share) });
            foreach (string trigger in triggers) layer.On(trigger, name, blend);
        }
    }
}
