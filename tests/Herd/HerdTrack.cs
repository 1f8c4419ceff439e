/*
 * Fills a scene with walls and jointed animals at random places, runs it long enough to settle,
 * and then times single frames in series. Each series is reduced to its median, and the lowest
 * median is printed along with what the runners counted in their shared totals.
 */
using System.Diagnostics;

/// <summary>
/// What a crowded track costs: 600 walls, 60 animals of 15 joints with triggers, 360 rays a frame. Prints the median frame
/// of the quietest of several series, since other programs use the machine too.
/// </summary>
static class HerdTrack
{
    const int Walls = 600, Animals = 60, Joints = 15, WarmUp = 20_000, Series = 20, Frames = 1_000;

    public static void Measure()
    {
        // The fixed seed keeps the layout the same from run to run, so that times can be compared.
        var dice = new Dice(1);

        for (int i = 0; i < Walls; i++)
        {
            var wall = new GameObject("wall") { Layer = Layers.Obstacle, Position = new(dice.Range(-30f, 30), 0, dice.Range(0f, 250)) };
            wall.Euler = new(15, dice.Range(0f, 360), 0);
            // Every other wall is mirrored, and every third is only 0.1 thick, so that the
            // colliders are not all of one simple kind.
            wall.LocalScale = new(i % 2 == 0 ? -1 : 1, 1, 1);
            wall.Add<Collider>(c => c.Size = new(dice.Range(1f, 5), 2, i % 3 == 0 ? 0.1f : dice.Range(1f, 4)));
            Scene.Add(wall);
        }

        for (int i = 0; i < Animals; i++)
        {
            var animal = new GameObject("animal") { Layer = Layers.Animal, Position = new(dice.Range(-28f, 28), 0, dice.Range(5f, 240)) };
            // The joints form a binary tree with the animal as its root: joint n hangs on joint (n
            // - 1) / 2, so 1 and 2 hang on 0, and 3 and 4 on 1. Fifteen fill four levels.
            var joints = new List<GameObject> { animal };
            while (joints.Count < Joints) joints.Add(joints[(joints.Count - 1) / 2].Add(new GameObject("joint") { LocalPosition = new(0, 0.2f, 0.1f) }));
            animal.Add<Runner>(r => r.Joints = [.. joints]);
            animal.Add<Collider>(c =>
            {
                c.Shape = Shape.Capsule;
                c.Size = new(1, 2, 1);
                c.IsTrigger = true;
            });
            Scene.Add(animal);
        }

        // These frames are not timed, but the runners' totals go on counting through them.
        for (int i = 0; i < WarmUp; i++) Loop.Frame();
        double best = double.MaxValue;
        var times = new double[Frames];
        for (int series = 0; series < Series; series++)
        {
            for (int i = 0; i < Frames; i++)
            {
                long start = Stopwatch.GetTimestamp();
                Loop.Frame();
                times[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            }
            Array.Sort(times);
            // After sorting, the element at 500 of 1000 is the median, which a few slow frames do
            // not shift.
            best = Math.Min(best, times[Frames / 2]);
        }
        // The hits are divided by all 40,000 frames, warm-up included, to give those of one frame.
        // The meetings are printed as a total.
        Console.WriteLine($"{best:0.0} µs a frame; {Runner.Seen / (WarmUp + Series * Frames)} rays of {Animals * Runner.Rays} hit, {Runner.Met} meetings");
    }
}
