/*
 * Opens a race in an unseen window and draws it with the rivals hidden and shown in turn, while
 * the race all but stands still. After each series of pictures it prints both costs and lets the
 * race run on to the next moment. At the end it destroys the rivals to compare the memory. The
 * picture counter steers all this: 0 moves the race on, odd pictures lack the rivals, even ones
 * have them.
 */
using Engine.Desktop;
using Trovano;

/// <summary>What three rivals add to the cost of a picture: the same moments of a race are measured with them and without.</summary>
static class GhostPicture
{
    const int Moments = 5, Pictures = 30;
    const float Apart = 0.8f;

    public static void Measure(QualityMode quality)
    {
        _ = typeof(Trovano.Game).Assembly; // Loads the game, since the gallery only finds scenes of loaded assemblies.
        (Quality.Mode, Window.RunsUnseen, FrameCost.IsTimed) = (quality, true, true);
        Window.Open("Ghosts", (720, 1280));
        Gallery.Matching("RaceScreen/Race Savannah").Single().Open();
        Time.TargetRate = int.MaxValue;
        // Index 0 holds the costs with ghosts, index 1 those without, to match picture % 2.
        List<(double Time, int Calls, int Triangles)>[] costs = [[], []];
        int picture = 0, moment = 0;
        List<MeshRenderer> hidden = [];
        Window.Run(_ =>
        {
            // The cost read here is that of the picture drawn in the previous call. The first two
            // of each moment are left out, so pictures 3 to 30 give 14 values for each list.
            if (picture > 2) costs[picture % 2].Add((FrameCost.Milliseconds, FrameCost.DrawCalls, FrameCost.Triangles));
            // Has to come before the next hiding, which only collects parts that are visible and
            // would miss those still hidden.
            foreach (var part in hidden) part.Visible = true;
            hidden.Clear();
            if (picture == Pictures)
            {
                var ghosts = PVPManager.Instance.playback!;
                float eye = Camera.Main!.Position.Z;
                string where = string.Join(", ", Enumerable.Range(0, ghosts.GetRecordsCount()).Select(i => $"{ghosts.GetPlayer(i)!.Position.Z - eye:0}"));
                Console.WriteLine($"Ghosts {where} m away: {Of(costs[0])}; without them {Of(costs[1])}");
                foreach (var cost in costs) cost.Clear();
                picture = 0;
                if (++moment == Moments)
                {
                    long with = Memory();
                    ghosts.Object.Destroy();
                    // One frame passes between the destruction and the second measurement.
                    Loop.Frame(1 / 60f);
                    Console.WriteLine($"Memory with them {with / 1e6:0.0} MB, without {Memory() / 1e6:0.0} MB");
                    Loop.Quit();
                    return;
                }
            }
            if (picture == 0)
            {
                double next = Apart;
                while (!(PVPManager.IsRacing && PVPManager.Instance.playback is { currentUpdateTime: > 500 })) Loop.Frame(1 / 60f);
                // Runs about 48 frames, 0.8 seconds of the race, so that each moment shows the
                // rivals elsewhere.
                for (; next > 0; next -= 1 / 60.0) Loop.Frame(1 / 60f);
            }
            if (++picture % 2 == 1)
                foreach (var part in PVPManager.Instance.playback!.Object.All<MeshRenderer>().Where(static part => part.Visible))
                {
                    part.Visible = false;
                    hidden.Add(part);
                }
            // So short a step hardly moves anything, which keeps the pictures with and without
            // ghosts comparable.
            Loop.Frame(1e-5f);
        });
    }

    static long Memory() => GC.GetTotalMemory(forceFullCollection: true);

    /// <summary>Only the quickest third counts, because other programs use the machine, too.</summary>
    static string Of(List<(double Time, int Calls, int Triangles)> cost) =>
        $"{cost.Select(static c => c.Time).Order().Take(cost.Count / 3).Average():0.0} ms, {cost[^1].Calls} calls, {cost[^1].Triangles} triangles";
}
