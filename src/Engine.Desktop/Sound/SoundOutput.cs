using System.Diagnostics;
using Engine.Sound;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Plays the game's sound on the loudspeaker, from a thread of its own. A device may take long to open or not exist at all. Neither holds up
/// the window, and without a device the game is silent.
/// </summary>
public sealed class SoundOutput
{
    const int Usual = 1024, Generous = 2048;

    /// <summary>How often both buffers may run empty before larger ones are used.</summary>
    const int Tolerated = 3;

    /// <summary>For how many seconds after its start a device may run empty without being counted.</summary>
    const int Settling = 2;

    /// <summary>The sound library plays a stream quieter than it should. This makes up for it.</summary>
    const float Makeup = 1 / .6875f;

    /// <summary>
    /// How many milliseconds a closing game waits for the device. If the system's sound server has ended first, as when the player logs out, the sound
    /// library would wait for ever, and the next start would find the saved game in use.
    /// </summary>
    const int LongestFarewell = 1000;

    readonly Thread thread;
    volatile Mixer? mixer;
    volatile bool running = true;
    bool hushed;

    SoundOutput()
    {
        thread = new Thread(Run) { IsBackground = true, Priority = ThreadPriority.Highest, Name = "sound" };
        thread.Start();
        Loop.Arriving += Connect;
    }

    public static SoundOutput Start() => new();

    public void Stop()
    {
        Loop.Arriving -= Connect;
        running = false;
        thread.Join(LongestFarewell);
        Sounds.Disconnect();
    }

    /// <summary>Connects the game once the device is open. What is playing then can be heard from now on.</summary>
    void Connect()
    {
        if (mixer is null) return;
        Loop.Arriving -= Connect;
        Sounds.Connect(mixer.Orders);
    }

    void Run()
    {
        var made = new Mixer(Sounds.Bank.Desk);
        if (!MayHaveDevice) return;
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return;
        mixer = made;
        if (!Feed(made, Usual)) Feed(made, Generous);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Whether there may be a sound card. Asked for one that does not exist, Linux would write a page of error messages.</summary>
    static bool MayHaveDevice =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") || System.Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || Directory.Exists(Path.Combine(System.Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run", "pulse"));

    /// <summary>Fills the stream until the game ends, or until its buffers prove too small for this machine. Returns true if the game has ended.</summary>
    unsafe bool Feed(Mixer mixer, int frames)
    {
        Raylib.SetAudioStreamBufferSizeDefault(frames);
        var stream = Raylib.LoadAudioStream(Signal.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, Makeup);
        Raylib.PlayAudioStream(stream);
        var samples = new float[frames * 2];
        var clock = Stopwatch.StartNew();
        int fed = 0, dry = 0, seconds = 0;
        while (running && (dry < Tolerated || frames == Generous))
        {
            int filled = 0;
            // Some devices without a real loudspeaker take sound as fast as they can get it, and would keep a whole core busy.
            while (Raylib.IsAudioStreamProcessed(stream) && fed < clock.Elapsed.TotalSeconds * Signal.Rate + 4 * frames)
            {
                Fill(mixer, samples);
                fixed (float* first = samples) Raylib.UpdateAudioStream(stream, first, frames);
                fed += frames;
                filled++;
            }
            if (filled > 1 && seconds > Settling) dry++;
            if (clock.ElapsedMilliseconds > 1000)
            {
                // An unplugged device takes no sound, and the game's orders would pile up. So one buffer is computed and thrown away.
                if (fed == 0) Fill(mixer, samples);
                clock.Restart();
                (fed, seconds) = (0, seconds + 1);
                // Not earlier, because the first pictures are more important by now, and reading all recipes takes longer than the buffers last.
                if (seconds == Settling) Task.Run(Sounds.Bank.WantInterface);
            }
            Thread.Sleep(2);
        }
        Raylib.UnloadAudioStream(stream);
        return !running;
    }

    /// <summary>Computes the next sound. While the game is paused it is silent, and it goes on where it was afterwards.</summary>
    void Fill(Mixer mixer, Span<float> samples)
    {
        bool hush = Loop.Paused;
        if (hush && hushed) samples.Clear();
        else mixer.Render(samples);
        if (hush == hushed) return;
        for (int i = 0; i < samples.Length; i++)
        {
            float way = i / (float)samples.Length;
            samples[i] *= hush ? 1 - way : way;
        }
        hushed = hush;
    }
}
