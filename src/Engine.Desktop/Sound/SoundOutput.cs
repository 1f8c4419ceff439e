using System.Diagnostics;
using Engine.Sound;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The loudspeaker: one stream, filled by a thread of its own. A device may take long to open or not be there at all;
/// neither holds up the window, and without one the game goes on in silence.
/// </summary>
public sealed class SoundOutput
{
    const int Usual = 1024, Generous = 2048;

    /// <summary>How often both buffers may be found empty before they are made larger.</summary>
    const int Tolerated = 3;

    /// <summary>Seconds in which a device may still stumble.</summary>
    const int Settling = 2;

    /// <summary>Raylib plays a stream in the middle quieter than it was given.</summary>
    const float Makeup = 1 / .6875f;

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
        thread.Join();
        Sounds.Disconnect();
    }

    /// <summary>What went on in the game before the device was open is heard from here on.</summary>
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

    /// <summary>Without a sound card Linux writes a page of complaints when it is asked for one.</summary>
    static bool MayHaveDevice =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") || System.Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || Directory.Exists(Path.Combine(System.Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run", "pulse"));

    /// <summary>Fills the stream until the game ends, or until its buffers prove too small for this machine.</summary>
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
            // Some silent devices take sound as fast as they can get it, and would keep a whole processor busy.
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
                // A device that was unplugged takes nothing, and all that the game asks for would pile up.
                if (fed == 0) Fill(mixer, samples);
                clock.Restart();
                (fed, seconds) = (0, seconds + 1);
                // By now the first pictures are on the screen. Reading all recipes takes longer than the buffers last.
                if (seconds == Settling) Task.Run(Sounds.Bank.WantInterface);
            }
            Thread.Sleep(2);
        }
        Raylib.UnloadAudioStream(stream);
        return !running;
    }

    /// <summary>While the window is in the background its sound stands still, and comes back where it was.</summary>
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
