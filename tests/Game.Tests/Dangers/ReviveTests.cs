/*
 * Follows a fallen rider back into the saddle. The order matters: after the crash,
 * FindSafeSpawnPlace looks for a free spot, its result is stored in safeRevivePoint,
 * SetupRevivePoint puts rider and steed there, and RevivePlayer lets them ride on. Between the
 * last two steps the game waits for the player. A zero vector from the search means that no spot
 * was found.
 */
using Game.Tests.Run;

namespace Game.Tests.Dangers;

public class ReviveTests : RunGame
{
    [Fact]
    public void A_saved_rider_comes_back_on_the_same_skin_where_nothing_is_in_his_way()
    {
        BeginRun();
        SendHerdAway();
        PlayUntil(() => Rider.state == PlayerState.crashed || Rider.Position.Z > 90, atMost: 10);
        var skin = Rider.steed!.animalVariantMeta;
        // The ride may already have ended by itself on the way to 90, so a crash is forced only if
        // none has happened.
        if (Rider.state != PlayerState.crashed) Rider.MountedCrash(false, "HIT_ANIMAL", false);
        // A raised speed before the return shows that it does not carry over: afterwards the scale
        // is back near 1.
        Rider._speedScale = 1.8f;
        Rider.safeRevivePoint = Rider.FindSafeSpawnPlace(0);
        Assert.NotEqual(Vector3.Zero, Rider.safeRevivePoint);
        Rider.SetupRevivePoint();
        Rider.RevivePlayer();
        PlayUntil(() => Rider.state == PlayerState.riding, atMost: 3);
        Assert.Same(skin, Rider.steed!.animalVariantMeta);
        Assert.InRange(Rider.speedScale, 0.99f, 1.05f);
        Play(0.5f);
        Assert.Equal(PlayerState.riding, Rider.state);
    }

    /// <summary>The player can take his time: nothing can hit him, and the bird that has saved him waits too.</summary>
    [Theory, InlineData("buffalo0"), InlineData("vulture0")]
    public void A_saved_rider_is_seen_in_the_saddle_until_he_rides_on(string skin)
    {
        EnterTheZoo();
        EconomyManager.Instance.reviveBirdPurchased.Value = true;
        SetOut();
        EconomyManager.Instance.economyData.ResetUseReviveBirdCount();
        Play(2);
        Mount(skin);
        Rider.MountedCrash(false, "HIT_ANIMAL", false);
        Play(1);
        Rider.safeRevivePoint = Rider.FindSafeSpawnPlace(0);
        Rider.SetupRevivePoint();
        // Five seconds of hesitation before RevivePlayer. Rider and steed must stay visible near
        // the chosen spot, with the bird 2 to 12 ahead of them.
        Play(5);
        var steed = Rider.steed!;
        Assert.Equal((skin, true, true), (steed.animalVariantMeta!.id, Rider.model!.Shown, steed.Object.Shown));
        Assert.InRange(Vector3.Distance(Rider.safeRevivePoint, Rider.Position), 0, 8);
        var bird = Herd().Single(static animal => animal.animalVariantMeta!.id == "reviveBird");
        Assert.InRange(bird.Position.Z - Rider.Position.Z, 2, 12);

        Rider.RevivePlayer();
        PlayUntil(() => Rider.state == PlayerState.riding, atMost: 3);
        Play(1);
        // The steed shown during the wait is the very one he rides afterwards, not a replacement.
        Assert.Equal((steed, AnimalState.ridden), (Rider.steed, steed.state));
        Assert.True(steed.Position.Z > Rider.safeRevivePoint.Z + 3);
        // The bird has to leave the herd within four seconds after he rides on.
        PlayUntil(() => !Herd().Contains(bird), atMost: 4);
        NothingWentWrong();
    }

    /// <summary>The way straight ahead is free, and there is room on both sides, so that his first touch does not lead into a rock.</summary>
    [Fact]
    public void Who_has_come_back_can_steer_to_both_sides()
    {
        BeginRun();
        SendHerdAway();
        Play(2);
        Rider.MountedCrash(false, "HIT_ANIMAL", false);
        Rider.safeRevivePoint = Rider.FindSafeSpawnPlace(0);
        // The rocks stand 4 to either side and 15 ahead of the spot, so they leave the straight
        // way free but catch whoever steers.
        List<Obstacle> rocks = [.. new float[] { -4, 4 }.Select(across =>
            Resources.Template("Worlds/Savannah/Obstacles/boulder")!.Copy(Rider.safeRevivePoint + new Vector3(across, 0, 15)).Get<Obstacle>()!)];
        Rider.SetupRevivePoint();
        // SetupRevivePoint clears the way by switching off the rocks' colliders.
        Assert.All(rocks, static rock => Assert.All(rock.colliders, static collider => Assert.False(collider.Enabled)));
    }

    [Fact]
    public void Where_everything_is_blocked_nobody_comes_back()
    {
        BeginRun();
        // The box is 200 wide and 400 long and centred on the rider, so the search finds no free
        // spot within its reach.
        var rock = Scene.Add<Collider>("a huge rock", static c => c.Size = new(200, 30, 400));
        (rock.Object.Layer, rock.Object.Position) = (Layers.Obstacle, Rider.Position);
        Assert.Equal(Vector3.Zero, Rider.FindSafeSpawnPlace(0));
    }
}
