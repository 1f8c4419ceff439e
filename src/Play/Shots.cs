using Engine.Desktop;

namespace Trovano;

/// <summary>Takes pictures of all scenes and writes all sounds to files, or only those that were named.</summary>
static class Shots
{
    const int InARow = 6;

    public static int Take(string folder, string[] names, (int, int)? size)
    {
        var scenes = names.Length == 0 ? Gallery.All : [.. names.SelectMany(n => Gallery.Matching(n)).Distinct()];
        foreach (var scene in scenes)
        {
            string file = Path.Combine(folder, scene.Name.Replace('/', '-') + ".png");
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(file, PictureOf(scene, size).ToPng());
            Console.WriteLine(file);
        }
        string[]? sounds = names.Length == 0 ? null : [.. names.Where(Sounds.Has)];
        if (sounds is not []) Sounds.WriteWavs(Path.Combine(folder, "sounds"), sounds);
        if (scenes.Count > 0 || sounds is not []) return 0;
        Console.Error.WriteLine($"No scene and no sound is called {string.Join(" or ", names)}; ./play --scenes lists the scenes.");
        return 1;
    }

    /// <summary>The picture of a scene. If the scene shows something that happens, it is a row of several moments.</summary>
    public static Picture PictureOf(SceneEntry scene, (int Width, int Height)? size = null)
    {
        Offscreen.ServePhotos();
        var stage = scene.Open();
        var (width, height) = size ?? stage.Size;
        Screen.Resize(width, height);
        var (moments, apart) = stage.Moments;
        // The number of seconds is asked for again and again, because a ride decides on its way when the right moment has come.
        if (moments == 1) return PictureAfter(() => stage.Seconds);
        float First() => stage.Seconds - (moments - 1) * apart;
        var strip = new FilmStrip(Math.Min(moments, InARow), (moments + InARow - 1) / InARow);
        for (int moment = 0; moment < moments; moment++) strip.Add(PictureAfter(() => moment == 0 ? First() : apart));
        return strip.Finished;
    }

    static Picture PictureAfter(Func<float> seconds)
    {
        const float step = 1 / 60f;
        for (float time = 0; time < seconds(); time += step)
        {
            // Animals move their limbs only if they were seen in the frame before. So that one is drawn too, or the whole herd would stand stiff.
            if (time + step >= seconds()) Offscreen.Frame(Screen.Width, Screen.Height);
            Loop.Frame();
        }
        return Offscreen.Frame(Screen.Width, Screen.Height);
    }
}
