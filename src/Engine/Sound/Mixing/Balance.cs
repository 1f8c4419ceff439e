namespace Engine.Sound;

/// <summary>Where the faders stand in this game.</summary>
sealed class Balance(Desk desk)
{
    /// <summary>At this many decibels nothing is heard.</summary>
    const float Silent = -80;

    /// <summary>Long enough not to click.</summary>
    const float AtOnce = .03f;

    /// <summary>Even the most muffled step keeps its thud.</summary>
    const float LowestCutOff = 450;

    readonly Dictionary<string, float> moved = [];

    public float this[string name]
    {
        get => moved.TryGetValue(name, out float value) ? value : desk.Faders.FirstOrDefault(f => f.Volume == name)?.Rest ?? Heard.Clear;
        set => moved[name] = value;
    }

    public bool Has(string name) => desk.Faders.Any(fader => fader.Volume == name || fader.CutOff == name);

    /// <summary>Tells the mixer about every bus that a name moves.</summary>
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

    Heard Hear(int bus)
    {
        float level = 0, cutOff = Heard.Clear;
        bool silent = false;
        for (; bus >= 0; bus = desk.Faders[bus].Parent)
        {
            var fader = desk.Faders[bus];
            float moved = fader.Volume is null ? 0 : this[fader.Volume];
            silent |= moved <= Silent;
            level += fader.Level + (fader.Volume is null ? 0 : moved - fader.Rest);
            if (fader.CutOff is not null) cutOff = MathF.Min(cutOff, MathF.Max(LowestCutOff, this[fader.CutOff]));
        }
        return Heard.Everywhere with { Gain = silent ? 0 : Signal.Gain(level), CutOff = cutOff };
    }
}
