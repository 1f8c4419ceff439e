/*
 * Covers babies as companions in a run and as residents of a pen. Born creates one directly for
 * the run tests, which switch the game state by hand and call Init_Game and OnUpdate themselves.
 * LookAtBaby instead lets the pen fill, selects it and opens the baby page, so the home tests
 * watch a baby that the ship made. There the baby alternates between following its parent and
 * resting, and most checks wait for one of the two.
 */
namespace Game.Tests.Breeding;

public sealed class BabyTests : BreedingGame
{
    static BabyAnimal Born(string skin)
    {
        // The variant is marked as bred before the baby is made from it.
        Skin(skin).hasBeenBred.Value = true;
        return AnimalSpawner.Instance.InstantiateBabyAnimal(Skin(skin))!;
    }

    [Fact]
    public void Whatever_it_does_for_ever_is_worth_telling()
    {
        foreach (string skin in AnimalLook.AllSkins)
            if (AnimalManager.Instance.GetAnimalVariant(skin) is { } variant)
                Assert.All(variant.babyPassiveUpgradeModifiers, skill => Assert.NotEqual(0, MathF.Round(skill.value * 100)));
    }

    [Fact]
    public void In_a_run_it_comes_from_far_behind_and_catches_up()
    {
        var baby = Born("zebra0");
        GM.Instance.SetGameState(GameState.Game);
        Player.Instance.state = PlayerState.riding;
        baby.Init_Game();
        var rider = Player.Instance.hipsTransform!;
        // The follow offset is subtracted, so the baby starts 100 behind its place beside the
        // rider, not behind the rider himself.
        Assert.Equal(-100, baby.Position.Z - rider.Position.Z - baby.followOffsetGame.Z, tolerance: 0.01);
        // The loop ends within 2 of that place. The limit of 600 updates keeps a baby that never
        // catches up from hanging the test.
        for (int i = 0; i < 600 && baby.Position.Z < rider.Position.Z + baby.followOffsetGame.Z - 2; i++) baby.OnUpdate();
        Assert.InRange(baby.Position.Z - rider.Position.Z, baby.followOffsetGame.Z - 2, baby.followOffsetGame.Z + 1);
    }

    /// <summary>The side of a wall tells in which direction the track is.</summary>
    [Theory, InlineData(1, 90), InlineData(-1, -90)]
    public void It_turns_away_from_walls_but_never_back(int side, float degrees)
    {
        Ships.UnloadAirship();
        var baby = Born("zebra0");
        GM.Instance.SetGameState(GameState.Game);
        Player.Instance.state = PlayerState.riding;
        baby.Init_Game();
        // A side of -1 mirrors the wall through its scale, and the expected turn changes from 90
        // to -90 degrees.
        var wall = Scene.Add(new GameObject("wall") { Layer = Layers.SideObstacle, LocalPosition = baby.Position, LocalScale = new(side, 1, 1) });
        // Walls on all sides, so that turning does not help.
        for (int i = 0; i < 12; i++)
        {
            // The twelve parts stand 30 degrees apart on a circle of radius 5. Neighbours are
            // about 2.6 apart and each is 4 wide, so the ring has no gaps.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            var part = wall.Add(new GameObject("part") { Layer = Layers.SideObstacle, LocalPosition = new(sin * 5, 0, cos * 5) });
            part.Add<Collider>(static c => c.Size = new(4));
        }
        Frames(1);
        // Starting again after the frame gives the single update below a fresh beginning.
        baby.Init_Game();
        baby.OnUpdate();
        Assert.Equal(degrees, Angles.Difference(0, baby.targetAngle), tolerance: 15);
    }

    BabyAnimal LookAtBaby()
    {
        Skin("zebra0").hasBeenBred.Value = true;
        var pen = Pen(GenusName.zebra);
        PlayUntil(() => pen.animalList.Count > 0, atMost: 15);
        Ship.SelectEnclosure(pen);
        Panel.OnTabPressed_BabyAnimal();
        return Ship.selectedBabyAnimal!;
    }

    [Fact]
    public void At_home_it_hops_after_its_parent_and_comes_to_rest()
    {
        var baby = LookAtBaby();
        // It must first come to rest, so that the second wait proves it sets off again.
        PlayUntil(() => !baby.following, atMost: 15);
        PlayUntil(() => baby.following, atMost: 30);
        Assert.Equal(InfoViewType.BabyAnimal, Panel.infoViews.Single(static view => view.isShowing).viewType);
        Panel.TakeAlong();
        Assert.True(ZooManager.Instance.IsCompanionAnimal(baby));
        NothingWentWrong();
    }

    [Fact]
    public void Where_it_rests_nobody_stands_on_it()
    {
        const float body = 0.6f;
        var baby = LookAtBaby();
        var pen = baby.parentEnclosure!;
        Ship.DeselectAll();
        // Sometimes an animal gets up on it and takes two seconds to step aside, so this looks for three minutes.
        int inside = 0, frames = 10_800;
        for (int i = 0; i < frames; i++)
        {
            Loop.Frame();
            // A way out other than zero means a grown animal overlaps the resting baby. One frame
            // counts once, and 216 of 10,800 are allowed.
            if (!baby.following && pen.animalList.Exists(grown => grown.zooAnimal!.WayOut(baby.Position, body) != Vector3.Zero)) inside++;
        }
        Assert.InRange(inside, 0, frames / 50);
    }

    /// <summary>The parent may stand in front of the house, behind a tree, or beside the front fence.</summary>
    [Theory, InlineData(17, 1), InlineData(10, 8), InlineData(3, -8), InlineData(12, -8), InlineData(17, -8)]
    public void Whom_the_player_looks_at_comes_to_where_he_sees_it(float x, float z)
    {
        var baby = LookAtBaby();
        // The parent is held idle at the given spot by a long timer, so the baby has to find its
        // place around it.
        var parent = baby.followTarget!.Get<ZooAnimal>()!;
        (parent.currentState, parent.stateChangeTimer, parent.LocalPosition) = (ZooState.Idle, 100, new(x, parent.LocalPosition.Y, z));
        Frames(300);
        // An animal that comes out of the house pushes the parent aside, and then the baby moves too.
        PlayUntil(() => !baby.following, atMost: 5);
        Assert.Equal((true, true), (baby.LocalPosition.X is > 1 and < 19, baby.LocalPosition.Z is > -7 and < 9));
        // Three points along the baby, 0.4 of its length to either side of the middle and one unit
        // up, need a clear line to the camera. A hit on the baby itself does not count.
        foreach (int end in (int[])[-1, 0, 1])
        {
            var part = baby.Position + Vector3.UnitY + ZooView.Across * (end * 0.4f * baby.Stature.Length);
            Assert.Null(Physics.Ray(part, Camera.Main!.Object.Position - part, 30, Layers.Animal) is { } hit && hit.Object != baby.Object ? hit.Object : null);
        }
    }

    [Fact]
    public void Who_stands_in_front_of_it_is_not_drawn_until_its_page_closes()
    {
        var baby = LookAtBaby();
        PlayUntil(() => !baby.following, atMost: 10);
        var parent = baby.followTarget!.Get<Animal>()!;
        Assert.True(parent.skinnedMeshRenderer!.Visible);
        var toCamera = Vector3.Normalize((Camera.Main!.Object.Position - baby.Position) with { Y = 0 });
        // The parent is put 3 units from the baby towards the camera, level with the ground, where
        // it blocks the view.
        parent.Position = baby.Position + toCamera * 3;
        Frames(1);
        Assert.False(parent.skinnedMeshRenderer.Visible);
        ZooAirshipManager.Instance.GetAirship()!.DeselectAll();
        Frames(1);
        Assert.True(parent.skinnedMeshRenderer.Visible);
    }

    static AnimalInfoViewer Panel => UIController.Instance.zooAnimalInfoPanel!;
}
