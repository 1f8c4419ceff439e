namespace Engine.Sound;

/// <summary>The current volume settings of the game.</summary>
sealed class Balance(Desk desk)
{
    /// <summary>From this many decibels down nothing can be heard.</summary>
    const float Silent = -80;

    /// <summary>The seconds that an immediate change takes. Any faster and it would click.</summary>
    const float AtOnce = .03f;

    /// <summary>The lowest cut-off in hertz: even a very muffled step keeps its thud.</summary>
    const float LowestCutOff = 450;

    readonly Dictionary<string, float> stands = Rest(desk);

    public float this[string name]
    {
        get => stands.GetValueOrDefault(name);
        set => stands[name] = value;
    }

    static Dictionary<string, float> Rest(Desk desk)
    {
        var rest = new Dictionary<string, float>();
        foreach (var fader in desk.Faders)
        {
            if (fader.Volume is { } volume) rest[volume] = fader.Rest;
            if (fader.CutOff is { } cutOff) rest[cutOff] = Heard.Clear;
        }
        return rest;
    }

    /// <summary>Tells the mixer about every bus that this name controls.</summary>
    public void Send(Orders orders, string? name = null)
    {
        for (int bus = 0; bus < desk.Faders.Count; bus++)
            if (name is null || Listens(bus, name)) orders.Add(new Order(OrderKind.Fader, Bus: bus, Heard: Hear(bus), Seconds: AtOnce));
    }

    public void SendScene(Orders orders, string scene, float seconds)
    {
        if (desk.Scene(scene) is not { } heard) return;
        for (int bus = 0; bus < heard.Length; bus++) orders.Add(new Order(OrderKind.Scene, Bus: bus, Heard: heard[bus], Seconds: seconds));
    }

    bool Listens(int bus, string name)
    {
        for (; bus >= 0; bus = desk.Faders[bus].Parent)
            if (desk.Faders[bus].Volume == name || desk.Faders[bus].CutOff == name) return true;
        return false;
    }

    public Heard Hear(int bus)
    {
        float level = 0, cutOff = Heard.Clear;
        bool silent = false;
        for (; bus >= 0; bus = desk.Faders[bus].Parent)
        {
            var fader = desk.Faders[bus];
            float stand = fader.Volume is null ? fader.Rest : this[fader.Volume];
            silent |= stand <= Silent;
            level += fader.Level + stand - fader.Rest;
            if (fader.CutOff is not null) cutOff = MathF.Min(cutOff, MathF.Max(LowestCutOff, this[fader.CutOff]));
        }
        return Heard.Everywhere with { Gain = silent ? 0 : Signal.Gain(level), CutOff = cutOff };
    }
}
