using Game.Tests.Run;

namespace Game.Tests.Animals;

public class MemoryTests : RunGame
{
    /// <summary>Pieces of track are added from time to time. Between that, a galloping herd must not allocate any memory.</summary>
    [Fact]
    public void A_steady_run_costs_no_memory()
    {
        const int warmUp = 3000, measured = 900;
        BeginRun();
        var steed = Rider.steed!;
        steed.runLength = 1000;
        steed.Reset();
        steed.frontCollider!.Enabled = false;
        // The herds change with every new species, and some include an alligator, which could eat the steed.
        steed.edible = false;
        int costly = 0;
        for (int i = 0; i < warmUp + measured; i++)
        {
            KeepToTheMiddle(steed);
            if (Garbage(static () => Loop.Frame()) > 0 && i >= warmUp) costly++;
        }
        Assert.Equal(PlayerState.riding, Rider.state);
        Assert.InRange(costly, 0, measured / 25);
    }

    /// <summary>
    /// Here the rider also jumps, lands and falls. Frames in which something is created may allocate memory, and so may a new piece of track or an
    /// animal that makes way. Nearly all others must not.
    /// </summary>
    [Fact]
    public void Riding_from_animal_to_animal_costs_next_to_none()
    {
        const int warmUp = 3600, measured = 5400;
        BeginRun();
        Release();
        CheatOptions.Current.IsInvincible = true;
        Bot.Start(3);
        var witness = Witness.Call();
        int steady = 0, costly = 0;
        for (int i = 0; i < warmUp + measured; i++)
        {
            long cost = Garbage(static () => Loop.Frame());
            if (i < warmUp || !witness.IsSteady) continue;
            steady++;
            if (cost > 0) costly++;
        }
        Assert.InRange(steady, measured / 10, measured);
        Assert.InRange(costly, 0, steady / 20);
    }

    [Fact]
    public void A_zoo_full_of_animals_costs_no_memory()
    {
        const int warmUp = 1800, measured = 1800;
        EnterTheZoo("late");
        Frames(warmUp);
        int costly = 0;
        for (int i = 0; i < measured; i++)
            if (Garbage(static () => Loop.Frame()) > 0) costly++;
        // The time played is saved from time to time, which allocates a little.
        Assert.InRange(costly, 0, measured / 100);
    }
}
