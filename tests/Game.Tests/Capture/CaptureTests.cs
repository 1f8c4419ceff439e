/*
 * Checks what happens from the moment a rider lands on a new animal until the run goes on or the
 * player goes home. Catch starts a run and mounts the animal, which puts the capture controller
 * into the capturing state; when its timer reaches the animal's capture length the state becomes
 * captured, the animal joins the zoo and the selfie camera takes over. The camera accepts input
 * once inputTimer is below zero, so most tests wait for both conditions. FinishCapture then leads
 * back to the ride and FinishCaptureZoo leads home. Some tests skip Catch and call Land on an
 * animal they have placed themselves.
 */
using Game.Tests.Run;

namespace Game.Tests.Capture;

public class CaptureTests : RunGame
{
    static AnimalCaptureController Capture => AnimalCaptureController.Instance;

    /// <summary>Puts the rider onto an animal of this variant, which the zoo does not have yet.</summary>
    static Animal Catch(string variant)
    {
        // The herd is sent away so that the placed animal is the one that is caught, and
        // invincibility keeps an obstacle from ending the run first. Tests about crashes switch it
        // off again. The rider has to leave his present steed before he can mount the new one, and
        // mounting starts the capture.
        BeginRun();
        SendHerdAway();
        CheatOptions.Current.IsInvincible = true;
        Play(1);
        var animal = Place(variant, ahead: 6);
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(animal, startingAnimal: false);
        return animal;
    }

    [Fact]
    public void A_crash_in_the_frame_of_the_catch_keeps_the_animal_and_asks_for_no_picture()
    {
        var skin = Catch("zebra0").animalVariantMeta!;
        PlayUntil(() => Capture.currentState == CaptureState.captured, atMost: 8);
        CheatOptions.Current.IsInvincible = false;
        // The wait above stops in the first frame in which the state is captured, so the crash
        // comes before the camera has settled. The animal must already be counted by then.
        Rider.MountedCrash(hitHighObstacle: false, "HIT_ANIMAL", withoutCrashAnim: false);
        Frames(150);
        Assert.Equal(1, ZooManager.Instance.AnimalCount(skin));
        Assert.NotEqual(CameraTargetState.selfie, CameraTarget.Instance.state);
        Assert.False(Capture.heartParticles!.On);
    }

    /// <summary>An animal that leaps can come down over a gap just then. The camera used to wait for ever.</summary>
    [Fact]
    public void A_fall_over_an_edge_in_the_frame_of_the_catch_leads_to_the_results_too()
    {
        var animal = Catch("zebra0");
        PlayUntil(() => Capture.currentState == CaptureState.captured, atMost: 8);
        animal.StartFall(isLeftSide: true, fromCollision: false, isFrontEdge: false);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Assert.Equal(1, ZooManager.Instance.AnimalCount(animal.animalVariantMeta!));
    }

    [Fact]
    public void A_caught_animal_is_in_the_zoo_once_with_a_name_and_a_picture_and_the_ride_goes_on_at_a_touch()
    {
        var zebra = Catch("zebra0");
        var skin = zebra.animalVariantMeta!;
        Assert.Equal(CaptureState.capturing, Capture.currentState);
        PlayUntil(() => Capture.currentState == CaptureState.captured, atMost: 8);
        Assert.Equal(1, ZooManager.Instance.AnimalCount(skin));
        Assert.NotEqual("", ZooManager.Instance.GetAnimalName(skin.id));
        Assert.True(TimeManager.Instance.Paused);

        // This press comes too early, while inputTimer is still running, and must change nothing.
        // The picture is stored by the second press.
        Capture.TakeSelfie();
        Assert.Equal(CaptureState.captured, Capture.currentState);
        PlayUntil(() => Capture.inputTimer < 0, atMost: 5);
        Capture.TakeSelfie();
        Frames(3);
        var photo = Texture.FromBytes(Files.Read($"Selfies/{skin.id}.jpg")!);
        Assert.Equal((512, 512), (photo.Width, photo.Height));

        Capture.FinishCapture();
        Release();
        // With no finger on the screen the game stays paused for a whole second. The next touch
        // must end the pause within a tenth of a second.
        for (int i = 0; i < 60; i++) Loop.Frame();
        Assert.True(TimeManager.Instance.Paused);
        Hold();
        PlayUntil(() => !TimeManager.Instance.Paused, atMost: 0.1f);
        Assert.Equal([skin], Capture.recentlyCapturedAnimals);
        NothingWentWrong();
    }

    /// <summary>Some animals are red with anger when they are caught.</summary>
    [Theory, InlineData(1), InlineData(2)]
    public void The_photo_shows_an_animal_in_its_own_colours(int anger)
    {
        var zebra = Catch("zebra0");
        // The anger is raised in the last half second of the capture, so that the animal is still
        // red when the picture begins. Each stage gets a frame of its own.
        PlayUntil(() => Capture.captureTimer > zebra.captureLengthFromArray - 0.5f, atMost: 8);
        for (int stage = 0; stage < anger; stage++)
        {
            Tire(zebra);
            Frames(1);
        }
        Assert.Equal(anger, zebra.angerStage);
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        Frames(30);
        var body = zebra.model!.GetInChildren<MeshRenderer>()!;
        // A model with an individual coat must show that colour, and one without must be plain
        // white, with none of the red left.
        Assert.Equal(body.Get<Individual>()?.Coat ?? Colour.White, body.Tint);
    }

    /// <summary>Beside a wall the camera has no room to move back, and half of the zebra's face used to be cut off.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Beside_a_wall_the_whole_animal_is_in_the_picture_too(bool isRight)
    {
        var zebra = Catch("zebra0");
        // The condition has a side effect: each time it is checked it puts the zebra back to 1.5
        // from the wall, so the animal cannot drift to the middle before the picture.
        PlayUntil(() =>
        {
            var path = Track.GetPathStateAt(zebra.Position.Z);
            zebra.Position = zebra.Position with { X = isRight ? path.rightWallX - 1.5f : path.leftWallX + 1.5f };
            return Capture.currentState == CaptureState.captured && Capture.inputTimer < 0;
        }, atMost: 12);
        Frames(60);
        // The zoom must equal the wanted one exactly. A camera pushed forward by the wall would
        // stand closer.
        Assert.Equal(Capture.desiredZoom, Capture.selfieZoomOffset!.LocalPosition.Z);
    }

    [Fact]
    public void Whoever_has_just_run_into_something_stands_free_in_the_picture()
    {
        var zebra = Catch("zebra0");
        PlayUntil(() => Capture.currentState == CaptureState.captured, atMost: 8);
        GameObject Put(string thing, float across) =>
            Resources.Template("Worlds/Savannah/" + thing)!.Copy(zebra.Position with { X = zebra.Position.X + across, Y = 0 });
        // The things are placed after the catch but before input is allowed. One unit to either
        // side is in the way and gets hidden, while a boulder 7 units off stays in view.
        var (rock, crate, beside) = (Put("Obstacles/boulder", 1), Put("Pickups/coinCrate", -1), Put("Obstacles/boulder", 7));
        PlayUntil(() => Capture.inputTimer < 0, atMost: 5);
        Assert.Equal((false, false, true), (rock.Shown, crate.Shown, beside.Shown));
        Capture.FinishCapture();
        Assert.True(crate.Shown);
        NothingWentWrong();
    }

    [Fact]
    public void The_flag_of_the_best_ride_hangs_before_nobody_in_the_picture()
    {
        Catch("zebra0");
        PlayUntil(() => Capture.currentState == CaptureState.captured, atMost: 8);
        // The best distance is set 5 ahead of the rider, so that the flag is moved into the
        // picture while the camera gets ready.
        Track.bestDistances[(int)Area.Savannah].Value = (int)Rider.Position.Z + 5;
        PlayUntil(() => Capture.inputTimer < 0, atMost: 5);
        var flag = Scene.Root.FindDescendant("FarthestDistenceFlag")!;
        Assert.False(flag.Shown);
        Capture.FinishCapture();
        Assert.True(flag.Shown);
        NothingWentWrong();
    }

    /// <summary>Half of it used to be seen before the animal. Such walls have no body of their own that could be hidden.</summary>
    [Fact]
    public void A_fallen_tree_on_the_track_lies_before_nobody_in_the_picture()
    {
        const float besideTheTree = 38;
        BeginRun(Area.jungle);
        CheatOptions.Current.IsInvincible = true;
        var zone = Track.currentWorld!.activeZones[0];
        // With a single piece left in the zone, the track has to build the fallen tree. The piece
        // chosen beforehand is dropped as well, and the rider is led 300 onwards so that the new
        // one is laid out.
        zone.levelChunks = [zone.levelChunks.Single(static piece => piece.Object.Name == "fallenGiant")];
        Track.nextChunk = null;
        LeadAlong(300, step: 8);
        var piece = Track.currentBlocks.FindLast(static block => block.combinedInstance?.Name == "fallenGiant [CMC]").combinedInstance!;
        var tree = piece.FindDescendant(SurfaceGround.WallsName)!;
        // The zebra is placed beside the trunk with a capture length of 0.1, so that it is caught
        // there before it runs on. Land starts the capture without a jump.
        var zebra = Mount("zebra0");
        (zebra.Position, zebra.captureLengthArray) = (piece.Position + new Vector3(-8, 0, besideTheTree), [0.1f]);
        Capture.Land(zebra);
        Frames(1);
        // The tree may not vanish when the capture begins, only once the picture is shown.
        Assert.True(tree.Shown);
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        Assert.False(tree.Shown);
        Capture.FinishCapture();
        Assert.True(tree.Shown);
        NothingWentWrong();
    }

    /// <summary>
    /// The first animal is often caught beside the lesson's gate, which fades before the rider: half of it was on the photo, or a tower before the
    /// lens.
    /// </summary>
    [Theory, InlineData(5), InlineData(10)]
    public void A_gate_is_whole_in_the_picture_or_absent(float ahead)
    {
        BeginRun(Area.Tutorial);
        CheatOptions.Current.IsInvincible = true;
        Track.ForceTransitionForTutorial(1);
        LeadAlong(140);
        var gate = Scene.First<ZoneTransition>()!;
        // The buffalo stands 5 or 10 before the gate and 7 to the left, with a capture length of
        // 0, so it is caught on the spot.
        var buffalo = Mount("buffalo0");
        (buffalo.Position, buffalo.captureLengthArray) = (gate.Position with { X = -7, Z = gate.Position.Z - ahead }, [0]);
        Capture.Land(buffalo);
        PlayUntil(static () => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        Frames(60);
        var towers = gate.Get<MeshRenderer>()!;
        Assert.False(towers.Visible);
        // From behind it is seen in the distance.
        Capture.selfieOffsetY!.LocalRotation = Quaternion.Identity;
        Frames(60);
        // At 10 the gate has to be visible and fully opaque, at 5 neither. A visible but half
        // faded gate fails in both rows.
        Assert.Equal((ahead > 9, ahead > 9), (towers.Visible, towers.Alpha == 1));
        Capture.FinishCapture();
        Frames(1);
        Assert.True(towers.Visible);
        NothingWentWrong();
    }

    /// <summary>A player who looks at the photo cannot see a rock coming.</summary>
    [Fact]
    public void After_the_picture_nothing_stands_in_the_way()
    {
        Catch("zebra0");
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        CheatOptions.Current.IsInvincible = false;
        var ground = Rider.Position with { Y = 0 };
        // Three boulders stand side by side, 12 ahead, with a zebra at 9 before them, and
        // invincibility is off. Ending up more than 15 further on and still riding means that the
        // rider went through where they stood.
        foreach (float across in (float[])[-3, 0, 3]) Resources.Template("Worlds/Savannah/Obstacles/boulder")!.Copy(ground + new Vector3(across, 0, 12));
        Place("zebra0", ahead: 9);
        Capture.FinishCapture();
        Release();
        for (int i = 0; i < 60; i++) Loop.Frame();
        Hold();
        PlayUntil(() => !TimeManager.Instance.Paused, atMost: 0.1f);
        Play(1);
        Assert.Equal(PlayerState.riding, Rider.state);
        Assert.True(Rider.Position.Z > ground.Z + 15);
        NothingWentWrong();
    }

    /// <summary>A text tells the player to hold on, but he may click anyway.</summary>
    [Fact]
    public void A_click_after_the_picture_is_no_jump()
    {
        Catch("zebra0");
        Rider.leftFirstAnimal = true;
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        Capture.FinishCapture();
        Release();
        Frames(60);
        // This short click of 9 frames ends the pause, and its release must not make the rider
        // jump. The longer hold that follows, 30 frames, must do so, which shows that jumping
        // works again.
        Hold();
        Frames(9);
        Release();
        Frames(60);
        Assert.Equal((PlayerState.riding, false), (Rider.state, TimeManager.Instance.Paused));
        Hold();
        Frames(30);
        Release();
        Frames(3);
        Assert.Equal(PlayerState.flying, Rider.state);
    }

    /// <summary>The animal was almost caught when it ran over an edge. On the next ride it may be part of the herd.</summary>
    [Fact]
    public void A_picture_in_the_middle_of_a_ride_is_of_the_steed()
    {
        var zebra = Catch("zebra0");
        // The zebra falls before its capture is complete, so it is still the controller's animal
        // when the rider crashes. After the restart the forced picture has to take the new steed
        // instead.
        zebra.StartFall(isLeftSide: true, fromCollision: false, isFrontEdge: false);
        PlayUntil(static () => Rider.state == PlayerState.crashed, atMost: 3);
        Rider.RestartPlayer(waitToStart: false);
        Capture.ForceSelfie();
        Assert.Same(Rider.steed, Capture.currentAnimal);
    }

    [Fact]
    public void The_player_can_write_the_name_himself()
    {
        string skin = Catch("zebra0").animalVariantMeta!.id;
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        // An empty name is not accepted: the field shows some other name after Enter, and the zoo
        // stores that same one.
        string given = Write("");
        Assert.Equal((false, given), (given == "", ZooManager.Instance.GetAnimalName(skin)));
        Assert.Equal("Stripes", Write("Stripes"));
        Assert.Equal("Stripes", ZooManager.Instance.GetAnimalName(skin));
        NothingWentWrong();
    }

    /// <summary>Writes a new name over the old one and presses Enter. Returns the name that is shown then.</summary>
    static string Write(string name)
    {
        var line = UIController.Instance.uiAnim!.Object.Find("SelfieMode/Plate/Name")!.Get<TextField>()!;
        UIEvents.Select(line.Object);
        // One backspace for each letter of the old name empties the field before the new letters
        // arrive. Enter needs a frame between press and release to be noticed.
        foreach (char letter in new string('\b', line.Value.Length) + name) Input.Feed(letter);
        Loop.Frame();
        Input.Feed(Key.Enter, down: true);
        Loop.Frame();
        Input.Feed(Key.Enter, down: false);
        return line.Value;
    }

    [Fact]
    public void A_finger_that_never_left_the_screen_is_no_touch_until_the_picture_is_gone()
    {
        Catch("zebra0");
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 8);
        // The finger is already down when the picture is closed. It counts as a touch only after
        // about half a second, which is measured in real time because the game is paused
        // meanwhile.
        Hold();
        Capture.FinishCapture();
        double left = Time.Real;
        PlayUntil(() => !TimeManager.Instance.Paused, atMost: 1);
        Assert.InRange(Time.Real - left, 0.45, 0.6);
    }

    [Fact]
    public void Who_goes_home_with_his_catch_sees_it_presented_there()
    {
        Catch("zebra0");
        // A timer far beyond the capture length completes the capture in the next frame, without
        // riding until the ring has closed.
        Capture.captureTimer = 1000;
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 5);
        Capture.FinishCaptureZoo();
        PlayUntil(() => GM.Instance.gameState == GameState.Zoo, atMost: 10);
        PlayUntil(() => Capture.recentlyCapturedPopupRoot is { Shown: true }, atMost: 15);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Neither_a_fall_nor_a_second_tap_on_the_way_home_leaves_anything_over_the_zoo(bool meantToRideOn)
    {
        Catch("zebra0");
        Capture.captureTimer = 1000;
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 5);
        Capture.FinishCaptureZoo();
        // In the second row the player also taps to ride on after choosing to go home. The choice
        // to go home must win.
        if (meantToRideOn) Capture.FinishCapture();
        PlayUntil(() => !TimeManager.Instance.Paused, atMost: 1);
        Frames(2);
        // A crash reported on the way home is ignored, so neither the results nor the hint to
        // touch may be left over the zoo three seconds later.
        GM.Instance.Crash(0.1f, "HIT_ANIMAL");
        Assert.NotEqual(PlayerState.crashed, Rider.state);
        PlayUntil(() => GM.Instance.gameState == GameState.Zoo, atMost: 10);
        Frames(3 * 60);
        Assert.Equal((false, false), (UIController.Instance.missionRewardScreen!.Object.Shown, Capture.touchStartText!.On));
        NothingWentWrong();
    }

    [Fact]
    public void The_ring_closes_by_game_time_and_only_while_somebody_rides()
    {
        var zebra = Catch("zebra0");
        zebra.captureLengthArray = [0.4f];
        // With the rider and the zebra switched off, the ring has to be moved by the controller
        // itself. Three frames of 0.1 make 0.3 of the 0.4 needed, the frame during the pause adds
        // nothing, and the next one completes it.
        zebra.Enabled = Rider.Enabled = false;
        for (int frame = 1; frame <= 3; frame++) Loop.Frame(0.1f);
        Assert.Equal(CaptureState.capturing, Capture.currentState);
        TimeManager.Instance.Pause();
        Loop.Frame(0.1f);
        Assert.Equal(CaptureState.capturing, Capture.currentState);
        TimeManager.Instance.Resume();
        Loop.Frame(0.1f);
        Assert.Equal(CaptureState.captured, Capture.currentState);
    }

    [Fact]
    public void An_animal_without_a_skin_is_given_up_once_and_the_run_can_be_paused_again()
    {
        var zebra = Catch("zebra0");
        // Neither the boss's own id nor its replacement id is a known animal, so there is nothing
        // to add to the zoo. The capture ends in the state none and the pause button comes back.
        zebra.animalVariantMeta = new BossAnimalVariantMeta
        {
            id = "nobody", captureReplacementId = "nobodyElse", baseAnimalMeta = zebra.animalVariantMeta!.baseAnimalMeta
        };
        Capture.captureTimer = 1000;
        Frames(1);
        Assert.Equal(CaptureState.none, Capture.currentState);
        Assert.True(UIController.Instance.pauseButton!.On);
        Assert.Empty(Capture.recentlyCapturedAnimals);
    }

    [Fact]
    public void An_epic_animal_gets_a_name_and_a_picture_but_no_pen()
    {
        var zebra = Catch("zebra0");
        // The epic genus has no place in the zoo. The name and the photo are still stored under
        // the animal's own id, but the list of recent catches stays empty.
        zebra.animalVariantMeta = new AnimalVariantMetaBase { id = "golden", baseAnimalMeta = new() { genusName = GenusName.epic } };
        Capture.captureTimer = 1000;
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 5);
        Capture.TakeSelfie();
        Frames(3);
        Assert.True(Files.Exists("Selfies/golden.jpg"));
        Capture.Rename("Goldie");
        Assert.Equal("Goldie", ZooManager.Instance.GetAnimalName("golden"));
        Assert.False(ZooManager.Instance.HasAnimalById("golden"));
        Assert.Empty(Capture.recentlyCapturedAnimals);
    }

    [Fact]
    public void A_caught_boss_comes_home_and_is_named_and_photographed_as_its_replacement()
    {
        var zebra = Catch("zebra0");
        // The replacement id, not the boss's own, is the key for the name, the photo and the list
        // of recent catches.
        zebra.animalVariantMeta = new BossAnimalVariantMeta
        {
            id = "zebraBoss", captureReplacementId = "zebra2", baseAnimalMeta = zebra.animalVariantMeta!.baseAnimalMeta
        };
        Capture.captureTimer = 1000;
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 5);
        Capture.Rename("Paula");
        Capture.TakeSelfie();
        Frames(3);
        Assert.Equal("Paula", ZooManager.Instance.GetAnimalName("zebra2"));
        Assert.True(Files.Exists("Selfies/zebra2.jpg"));
        Assert.False(Files.Exists("Selfies/zebraBoss.jpg"));
        Assert.Equal("zebra2", Assert.Single(Capture.recentlyCapturedAnimals).id);
    }

    [Fact]
    public void A_fling_goes_on_from_the_oldest_of_three_points_and_nothing_turns_before_the_camera_is_ready()
    {
        Catch("zebra0");
        Capture.captureTimer = 1000;
        // The camera is already turning here while inputTimer has not run out, so the drag that
        // follows must not turn it any further.
        PlayUntil(() => Capture.selfieOffsetY!.LocalEuler.Y != 0, atMost: 5);
        float before = Capture.selfieOffsetY!.LocalEuler.Y;
        Assert.True(Capture.inputTimer >= 0);
        Drag(0.7f);
        Assert.Equal(before, Capture.selfieOffsetY.LocalEuler.Y, 0.01f);
        Release();
        PlayUntil(() => Capture.inputTimer < 0, atMost: 2);

        // Without resistance the fling is not slowed down, so the expected angle can be worked out
        // exactly.
        Capture.rotationResistance = 0;
        foreach (float x in (float[])[0.2f, 0.3f, 0.4f, 0.5f, 0.6f]) Drag(x);
        before = Capture.selfieOffsetY.LocalEuler.Y;
        Input.Feed(0, new(Screen.Width * 0.6f, Screen.Height * 0.4f), down: false);
        Loop.Frame();
        // The last three points are 0.4, 0.5 and 0.6 of the width, so the finger covered 0.2 of
        // it. This is turned into inches, with 200 dots per inch where the screen reports none,
        // and a third of the resulting angle is expected in the frame of the release. The angle
        // before it is read after the last drag, so that the drags do not count.
        float inches = 0.2f * Screen.Width / (Screen.Dpi > 0 ? Screen.Dpi : 200);
        Assert.Equal(inches * Capture.orbitRotationScale / 3, Capture.selfieOffsetY.LocalEuler.Y - before, 0.2f);

        static void Drag(float x)
        {
            Hold(x);
            Loop.Frame();
        }
    }

    /// <summary>One photo used to show the buffalo from below, upside down.</summary>
    [Theory, InlineData("zebra0", 0.95f, 0.02f), InlineData("zebra0", 0.02f, 0.95f), InlineData("crane0", 0.95f, 0.02f), InlineData("crane0", 0.02f, 0.95f)]
    public void However_quick_a_finger_is_the_camera_stays_above_the_ground_and_upright(string animal, float from, float to)
    {
        Catch(animal);
        PlayUntil(() => Capture.currentState == CaptureState.captured && Capture.inputTimer < 0, atMost: 12);
        // So close that there is room below a flying animal.
        Input.Feed(wheel: 50);
        Frames(30);
        // The finger jumps over 93 percent of the screen's height from one frame to the next, in
        // both directions. Height and upright position are checked after each jump, so a camera
        // that tips over for a single frame is noticed too.
        for (int i = 0; i < 4; i++)
            foreach (float y in (float[])[from, to])
            {
                Input.Feed(0, new(Screen.Width * 0.5f, Screen.Height * y), down: true);
                Loop.Frame();
                var camera = Capture.cameraNode!;
                Assert.True(camera.Position.Y > 0.3f && Vector3.Transform(Vector3.UnitY, camera.Rotation).Y > 0, $"{camera.Position} {camera.Euler}");
            }
    }

    [Fact]
    public void A_shake_has_two_legs_and_ends_at_rest()
    {
        EnterTheZoo();
        // The dampening stays at 1 throughout, so it does not weaken the movement. After 60
        // frames, half of the two seconds, the offset is about as long as the amplitude; after 118
        // it is almost back, and at 122 the shake is over and exactly at zero.
        var shake = new ShakeEvent { duration = 2, frequency = 1, amplitude = Vector2.One, dampening = new((0, 1), (1, 1)) };
        shake.Start(null);
        for (int frame = 0; frame < 60; frame++) Step();
        float farthest = shake.offset.Length();
        for (int frame = 0; frame < 58; frame++) Step();
        Assert.InRange(farthest, 0.9f, 1.1f);
        Assert.InRange(shake.offset.Length(), 0, 0.05f);
        for (int frame = 0; frame < 4; frame++) Step();
        Assert.True(shake.shakeFinished);
        Assert.Equal(Vector2.Zero, shake.offset);

        void Step()
        {
            // The frame comes first, since it moves the time by which the shake advances.
            Loop.Frame();
            shake.Step();
        }
    }
}
